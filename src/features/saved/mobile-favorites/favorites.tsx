import { userQuery } from '@/data-access/user/user-query';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { CaseSavedModal } from '@/legacy-ui/molecules/case-saved-modal/case-saved-modal';
import { useObservable } from '@/state/use-observable';
import { ConfirmationModal } from '@/ui/ui-organisms/confirmation-modal/confirmation-modal';
import { mobileFavoritesQuery } from './mobile-favorites-query';
import { mobileFavoritesService } from './mobile-favorites-service';

/** The dialogs of saving and removing a home, for all hearts of the app. */
export function Favorites() {
  const [isJustSaved] = useObservable(mobileFavoritesQuery.ui.showSaveModal$, false);
  const [isRemovalAsked] = useObservable(mobileFavoritesQuery.ui.confirmDeleteModal$, false);
  const [consent] = useObservable(userQuery.consent$);

  return (
    <>
      <CaseSavedModal
        visible={isJustSaved}
        userHasPushConsent={consent?.favorites}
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
