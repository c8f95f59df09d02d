import { EMPTY, finalize, map, mergeMap, type Observable, Subject, tap } from 'rxjs';
import { InteractionType } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import type { SavedAddress } from '@/data-access/user/favorite';
import { favoritesService } from '@/data-access/user/favorites-service';
import { UserStatus } from '@/data-access/user/user';
import { failAtSignOut, signedOut$ } from '@/data-access/user/user-session';
import { userStore } from '@/data-access/user/user-store';
import { logFailure } from '@/data-access/utils/log-failure';
import { unlessDone } from '@/data-access/utils/unless-done';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { resolveInteractionSource } from '@/foundation/mobile-utils/interaction-source';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { authService } from '@/services/mobile-auth/auth-service';
import { checkSession } from '@/services/mobile-auth/check-session';
import { deleteEntities, reset, setEntities, setProp } from '@/state/entity-store';
import { favoritesPage } from './favorites-page';
import { type MobileFavoritesState, mobileFavoritesStore, type SavableHome } from './mobile-favorites-store';
import { savedHomeToast } from './saved-home-toast';

const NOT_SAVED = { title: 'Boligen kunne ikke gemmes', message: 'Prøv igen senere' };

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
    if (this.isSaved(address)) {
      this.askToRemove(address);
      return;
    }
    this.toggle$.next(address);
    trackingService.trackFavorite(address.addressID, address.case ? 'for_sale' : 'not_for_sale');
  }

  toggleCasePreview(preview: CasePreview): void {
    if (this.isSaved(preview)) this.askToRemove(preview);
    else this.toggle$.next(preview);
  }

  confirmDelete(): void {
    const { toggled } = mobileFavoritesStore.value;
    if (!toggled) {
      console.error('[confirmDelete()] No address or case preview to delete!');
      return;
    }
    // It may have gone while the question was open, and must not be saved again.
    if (this.isSaved(toggled)) this.toggle$.next(toggled);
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

  private updateUnderWay(change: (underWay: Map<string, boolean>) => void) {
    mobileFavoritesStore.update(
      setProp('underWay', (before) => {
        const underWay = new Map(before);
        change(underWay);
        return underWay;
      }),
    );
  }

  private askToRemove(toggled: SavableHome) {
    mobileFavoritesStore.update(
      setProp('toggled', toggled),
      setProp('ui', (ui) => ({ ...ui, confirmDeleteModal: true })),
    );
  }

  private isSaved(home: SavableHome) {
    const { favoritesQuery } = favoritesService;
    return isPreview(home)
      ? favoritesQuery.hasPreview(home.previewID)
      : favoritesQuery.hasAddress(home.addressID);
  }

  private doToggle() {
    // Side by side: a heart neither waits for the one before it nor takes its place.
    this.toggle$.pipe(mergeMap((home) => this.toggle(home))).subscribe();
  }

  private toggle(home: SavableHome): Observable<boolean> {
    if (userStore.value.status !== UserStatus.LoggedIn) {
      appService.navigate('Login');
      return EMPTY;
    }
    // An impatient second tap would undo the first one, or repeat it.
    if (mobileFavoritesStore.value.underWay.has(idOf(home))) return EMPTY;
    checkSession();
    return this.isSaved(home) ? this.remove(home) : this.save(home);
  }

  private save(home: SavableHome): Observable<boolean> {
    return this.send(home).pipe(
      tap((isSaved) => {
        if (!isSaved) return;
        if (!userStore.value.consent?.favorites) this.updateUI({ showSaveModal: true });
        if (isPreview(home)) mobileCasePreviewService.trackFavoriteClick(home.previewID);
        toastsService.showToast(savedHomeToast(isPreview(home) ? undefined : home.case));
      }),
    );
  }

  private remove(home: SavableHome): Observable<boolean> {
    return this.send(home).pipe(
      tap((isRemoved) => {
        if (!isRemoved) return;
        mobileFavoritesStore.update(deleteEntities(idOf(home)));
        toastsService.showSuccess({ title: 'Boligen er ikke længere gemt', message: '' });
      }),
    );
  }

  /** Tells whether the backend has taken it. */
  private send(home: SavableHome): Observable<boolean> {
    const id = idOf(home);
    const kind = isPreview(home) ? 'case preview' : 'address';
    const isToBeSaved = !this.isSaved(home);
    this.updateUnderWay((underWay) => underWay.set(id, isToBeSaved));
    const answer$: Observable<unknown> = isPreview(home)
      ? favoritesService.toggleFavoriteCasePreview(home)
      : favoritesService.toggleFavorite(home);
    return answer$.pipe(
      unlessDone(
        () => favoritesService.fetchAllIDs(),
        () => this.isSaved(home) === isToBeSaved,
      ),
      // An answer that comes after its user has left would count for the next one.
      failAtSignOut(),
      tap(() => favoritesPage.reload()),
      map(() => true),
      toastsService.tellFailure(NOT_SAVED, id),
      logFailure('error', `Failed to toggle favorite on ${kind} "${id}" due to error:`, false),
      finalize(() => this.updateUnderWay((underWay) => underWay.delete(id))),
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

function idOf(home: SavableHome) {
  return isPreview(home) ? home.previewID : home.addressID;
}

export const mobileFavoritesService = new MobileFavoritesService();
