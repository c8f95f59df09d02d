import { EMPTY, filter, mergeMap, type Observable, Subject, tap } from 'rxjs';
import { InteractionType } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import type { SavedAddress } from '@/data-access/user/favorite';
import { favoritesService } from '@/data-access/user/favorites-service';
import { leftWishes$ } from '@/data-access/user/open-wishes';
import { UserStatus } from '@/data-access/user/user';
import { signedOut$ } from '@/data-access/user/user-session';
import { userStore } from '@/data-access/user/user-store';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { resolveInteractionSource } from '@/foundation/mobile-utils/interaction-source';
import { authService } from '@/services/mobile-auth/auth-service';
import { checkSession } from '@/services/mobile-auth/check-session';
import { reset, setEntities, setProp } from '@/state/entity-store';
import { fulfilHomeWish, type HomeKey, isSavedHome, isWantedHome } from './home-wishes';
import { type MobileFavoritesState, mobileFavoritesStore, type SavableHome } from './mobile-favorites-store';
import { savedHomeToast } from './saved-home-toast';

/** Every heart of the app saves and removes homes through here. */
export class MobileFavoritesService {
  private readonly toggle$ = new Subject<SavableHome>();

  constructor() {
    this.doToggle();
    this.doForgetUser();
    this.doCompleteHearts();
  }

  /** Reports the tap on the heart, whatever comes of it. */
  toggleCase(listing?: Case, highlighted = false): void {
    if (!listing) return;
    if (listing.address) this.toggleAddress({ ...listing.address, case: listing });
    interactionsService.register({
      caseID: listing.caseID,
      source: resolveInteractionSource(false),
      type: highlighted ? InteractionType.ClickHighlightFavorite : InteractionType.ClickFavorite,
    });
  }

  toggleAddress(address: SavedAddress): void {
    if (isWantedHome(keyOf(address))) {
      this.askToRemove(address);
      return;
    }
    this.toggle$.next(address);
    trackingService.trackFavorite(address.addressID, address.case ? 'for_sale' : 'not_for_sale');
  }

  toggleCasePreview(preview: CasePreview): void {
    if (isWantedHome(keyOf(preview))) this.askToRemove(preview);
    else this.toggle$.next(preview);
  }

  confirmDelete(): void {
    const { toggled } = mobileFavoritesStore.value;
    if (!toggled) {
      console.error('[confirmDelete()] No address or case preview to delete!');
      return;
    }
    // It may have gone while the question was open, and must not be saved again.
    if (isSavedHome(keyOf(toggled))) this.toggle$.next(toggled);
    this.cancelDelete();
  }

  cancelDelete(): void {
    mobileFavoritesStore.update(
      setProp('toggled', null),
      setProp('ui', (ui) => ({ ...ui, confirmDeleteModal: false })),
    );
  }

  closeSaveModal(): void {
    this.updateUI({ showSaveModal: false });
  }

  /** Whether the user wants news about saved homes. */
  updateUserConsent(favorites: boolean): void {
    // The switch that was moved shows the success itself.
    authService.updateUserConsent({ favorites }, { isSuccessTold: false });
  }

  updateSelectedMapPinIds(selectedPinIds: readonly string[]): void {
    mobileFavoritesStore.update(setProp('map', (map) => ({ ...map, selectedPinIds })));
  }

  toggleMapView(): void {
    this.updateUI({ showMap: !mobileFavoritesStore.value.ui.showMap });
  }

  prevPage(): void {
    this.turnPage(-1);
  }

  nextPage(): void {
    this.turnPage(1);
  }

  isCaseFavorite(savedIDs: readonly string[] | undefined, { address }: Pick<Case, 'address'>): boolean {
    return address !== undefined && this.isAddressFavorite(savedIDs, address);
  }

  isCasePreviewFavorite(
    savedIDs: readonly string[] | undefined,
    { previewID }: Pick<CasePreview, 'previewID'>,
  ): boolean {
    return savedIDs?.includes(previewID) ?? false;
  }

  isAddressFavorite(
    savedIDs: readonly string[] | undefined,
    { addressID }: Pick<Address, 'addressID'>,
  ): boolean {
    return savedIDs?.includes(addressID) ?? false;
  }

  private turnPage(step: number) {
    mobileFavoritesStore.update(
      setProp('filters', (filters) => ({ ...filters, page: Math.max(1, filters.page + step) })),
    );
  }

  private updateUI(change: Partial<MobileFavoritesState['ui']>) {
    mobileFavoritesStore.update(setProp('ui', (ui) => ({ ...ui, ...change })));
  }

  private askToRemove(toggled: SavableHome) {
    // An impatient second tap would undo the first one.
    if (mobileFavoritesStore.value.underWay.has(keyOf(toggled).id)) return;
    mobileFavoritesStore.update(
      setProp('toggled', toggled),
      setProp('ui', (ui) => ({ ...ui, confirmDeleteModal: true })),
    );
  }

  private doToggle() {
    // Side by side: a heart neither waits for the one before it nor takes its place.
    this.toggle$.pipe(mergeMap((home) => this.toggle(home))).subscribe();
    leftWishes$
      .pipe(
        filter((wish) => wish.kind !== 'consent'),
        mergeMap((wish) => fulfilHomeWish(wish)),
      )
      .subscribe();
  }

  private toggle(home: SavableHome): Observable<unknown> {
    if (userStore.value.status !== UserStatus.LoggedIn) {
      appService.navigate('Login');
      return EMPTY;
    }
    checkSession();
    return isWantedHome(keyOf(home)) ? this.remove(home) : this.save(home);
  }

  private save(home: SavableHome): Observable<unknown> {
    return fulfilHomeWish({ ...keyOf(home), isWanted: true }).pipe(
      tap(() => {
        if (!userStore.value.consent?.favorites) this.updateUI({ showSaveModal: true });
        toastsService.showToast(savedHomeToast(isPreview(home) ? undefined : home.case));
      }),
    );
  }

  private remove(home: SavableHome): Observable<unknown> {
    return fulfilHomeWish({ ...keyOf(home), isWanted: false }).pipe(
      tap(() => toastsService.showSuccess({ title: 'Boligen er ikke længere gemt', message: '' })),
    );
  }

  /** After a short loss of network, hearts would stay empty until the app is started anew. */
  private doCompleteHearts() {
    appQuery.currentScreen$.subscribe(() => favoritesService.fetchMissingIDs());
  }

  private doForgetUser() {
    signedOut$.subscribe(() => {
      // New entities, though there are none, bring the map back to the whole country.
      mobileFavoritesStore.update(reset(), setEntities([]));
    });
  }
}

function isPreview(home: SavableHome): home is CasePreview {
  return 'previewID' in home;
}

function keyOf(home: SavableHome): HomeKey {
  return isPreview(home) ? { kind: 'preview', id: home.previewID } : { kind: 'address', id: home.addressID };
}

export const mobileFavoritesService = new MobileFavoritesService();
