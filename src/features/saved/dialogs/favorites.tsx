import { userQuery } from '@/data-access/user/user-query';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { CaseSavedModal } from '@/ui/ui-organisms/case-saved-modal/case-saved-modal';
import { ConfirmationModal } from '@/ui/ui-organisms/confirmation-modal/confirmation-modal';
import { useClosedByScreen } from './use-closed-by-screen';

/** The dialogs of saving and removing a home, for all hearts of the app. */
export function Favorites() {
  const isJustSaved = useStored(mobileFavoritesQuery.ui.showSaveModal$);
  const isRemovalAsked = useStored(mobileFavoritesQuery.ui.confirmDeleteModal$);
  const consent = useStored(userQuery.consent$);
  const consentsUnderWay = useStored(authQuery.consentsUnderWay$);
  useClosedByScreen(isJustSaved, closeSaveModal);
  useClosedByScreen(isRemovalAsked, cancelRemoval);

  return (
    <>
      <CaseSavedModal
        visible={isJustSaved}
        userHasPushConsent={consent?.favorites}
        isConsentUnderWay={consentsUnderWay.some(({ favorites }) => favorites !== undefined)}
        onClose={closeSaveModal}
        onToggleConsent={updateConsent}
        navigateToFavorites={openFavorites}
      />
      <ConfirmationModal
        isVisible={isRemovalAsked}
        title="Fjern boligen"
        body="Fjern boligen fra dine gemte boliger"
        confirmText="Fjern bolig"
        onConfirm={confirmRemoval}
        onCancel={cancelRemoval}
        onClose={cancelRemoval}
      />
    </>
  );
}

const closeSaveModal = () => mobileFavoritesService.closeSaveModal();
const updateConsent = (isGiven: boolean) => mobileFavoritesService.updateUserConsent(isGiven);
const openFavorites = () => appService.navigate('favorites', { tab: 'addresses' });
const confirmRemoval = () => mobileFavoritesService.confirmDelete();
const cancelRemoval = () => mobileFavoritesService.cancelDelete();
