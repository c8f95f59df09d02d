import { useNavigation } from '@react-navigation/native';
import { userQuery } from '@/data-access/user/user-query';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { saveSearchQuery } from '@/services/save-search/save-search-query';
import { saveSearchService } from '@/services/save-search/save-search-service';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { ConfirmationModal } from '@/ui/ui-organisms/confirmation-modal/confirmation-modal';
import { SaveSearchEditorModal } from '@/ui/ui-organisms/save-search-editor-modal/save-search-editor-modal';
import { useClosedByScreen } from './use-closed-by-screen';

/** The one sheet in which searches are saved and edited, whatever screen asks for it. */
export function SaveSearch() {
  const { navigate } = useNavigation();
  const consent = useStored(userQuery.consent$);
  const consentsUnderWay = useStored(authQuery.consentsUnderWay$);
  const search = useStored(saveSearchQuery.search$);
  const isNew = useStored(saveSearchQuery.isNew$);
  const isSaved = useStored(saveSearchQuery.isSaved$);
  const typedName = useStored(saveSearchQuery.typedName$);
  const isModalOpen = useStored(saveSearchQuery.ui.isModalOpen$);
  const isDeleting = useStored(saveSearchQuery.ui.confirmDeleteModal$);
  useClosedByScreen(isModalOpen || isDeleting, interrupt);
  if (!search) return null;

  const wantsNews = consent?.searches ?? false;
  const { name, subscribe } = search.metadata;
  if (isModalOpen) {
    return (
      <SaveSearchEditorModal
        isVisible
        isNew={isNew}
        isSaved={isSaved}
        consented={wantsNews}
        isConsentUnderWay={consentsUnderWay.some(({ searches }) => searches !== undefined)}
        searchName={name}
        typedName={typedName}
        onNameTyped={(text) => saveSearchService.typeName(text)}
        pushNotification={subscribe?.pushNotification ?? wantsNews}
        emailNotification={subscribe?.email ?? wantsNews}
        onClose={closeSheet}
        onDelete={() => saveSearchService.openConfirmDeleteModal()}
        onSave={(newName) => saveSearchService.saveAgain(newName)}
        onUpdate={(newName) => saveSearchService.updateSearchName(newName)}
        onPushNotificationChange={(isOn) => saveSearchService.updatePushNotification(isOn)}
        onEmailNotificationChange={(isOn) => saveSearchService.updateEmailNotification(isOn)}
        onConsentChange={(isGiven) => saveSearchService.updateUserConsent(isGiven)}
        onGoToSearches={() => {
          closeSheet();
          navigate('favorites', { tab: 'searches' });
        }}
      />
    );
  }
  if (!isDeleting) return null;
  const keep = () => saveSearchService.closeConfirmDeleteModal();
  return (
    <ConfirmationModal
      isVisible
      title="Fjern søgning"
      body="Fjern søgningen fra dine gemte søgninger"
      confirmText="Fjern søgning"
      onCancel={keep}
      onClose={keep}
      onConfirm={() => {
        userSearchesService.delete(search);
        saveSearchService.closeConfirmDeleteModal();
      }}
    />
  );
}

const closeSheet = () => saveSearchService.closeModal();
const interrupt = () => saveSearchService.interrupt();
