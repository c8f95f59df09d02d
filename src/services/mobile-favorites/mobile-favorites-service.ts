import {
  defer,
  EMPTY,
  filter,
  finalize,
  first,
  mergeMap,
  type Observable,
  of,
  Subject,
  switchMap,
  takeUntil,
  tap,
} from 'rxjs';
import { InteractionType } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import type { SavedAddress } from '@/data-access/user/favorite';
import { favoritesService } from '@/data-access/user/favorites-service';
import { type HomeWish, keepWishes, leftWishes$, settleWishes } from '@/data-access/user/open-wishes';
import { UserStatus } from '@/data-access/user/user';
import { signedOut$ } from '@/data-access/user/user-session';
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

type HomeName = Pick<HomeWish, 'kind' | 'id'>;

const NOT_SAVED = { title: 'Boligen kunne ikke gemmes', message: 'Prøv igen senere' };
const KIND_IN_LOG = { address: 'address', preview: 'case preview' } satisfies Record<
  HomeWish['kind'],
  string
>;

/** Every heart of the app saves and removes homes through here. */
export class MobileFavoritesService {
  private readonly toggle$ = new Subject<SavableHome>();
  private readonly ended$ = new Subject<HomeWish>();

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
    if (isFull(nameOf(address))) {
      this.askToRemove(address);
      return;
    }
    this.toggle$.next(address);
    trackingService.trackFavorite(address.addressID, address.case ? 'for_sale' : 'not_for_sale');
  }

  toggleCasePreview(preview: CasePreview): void {
    if (isFull(nameOf(preview))) this.askToRemove(preview);
    else this.toggle$.next(preview);
  }

  confirmDelete(): void {
    const { toggled } = mobileFavoritesStore.value;
    if (!toggled) {
      console.error('[confirmDelete()] No address or case preview to delete!');
      return;
    }
    // It may have gone while the question was open, and must not be saved again.
    if (isSaved(nameOf(toggled))) this.toggle$.next(toggled);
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
    // An impatient second tap would undo the first one.
    if (mobileFavoritesStore.value.underWay.has(nameOf(toggled).id)) return;
    mobileFavoritesStore.update(
      setProp('toggled', toggled),
      setProp('ui', (ui) => ({ ...ui, confirmDeleteModal: true })),
    );
  }

  private doToggle() {
    // Side by side: a heart neither waits for the one before it nor takes its place.
    this.toggle$.pipe(mergeMap((home) => this.toggle(home))).subscribe();
    // Whoever had wished it in an earlier start or session finds it done, without a word.
    leftWishes$
      .pipe(
        filter((wish) => wish.kind !== 'consent'),
        mergeMap((wish) => this.fulfil(wish)),
      )
      .subscribe();
  }

  private toggle(home: SavableHome): Observable<unknown> {
    if (userStore.value.status !== UserStatus.LoggedIn) {
      appService.navigate('Login');
      return EMPTY;
    }
    checkSession();
    return isFull(nameOf(home)) ? this.remove(home) : this.save(home);
  }

  private save(home: SavableHome): Observable<unknown> {
    return this.fulfil({ ...nameOf(home), isWanted: true }).pipe(
      tap(() => {
        if (!userStore.value.consent?.favorites) this.updateUI({ showSaveModal: true });
        toastsService.showToast(savedHomeToast(isPreview(home) ? undefined : home.case));
      }),
    );
  }

  private remove(home: SavableHome): Observable<unknown> {
    return this.fulfil({ ...nameOf(home), isWanted: false }).pipe(
      tap(() => toastsService.showSuccess({ title: 'Boligen er ikke længere gemt', message: '' })),
    );
  }

  /** Gives something when the backend has taken it. */
  private fulfil(wish: HomeWish): Observable<unknown> {
    const { kind, id, isWanted } = wish;
    const before = mobileFavoritesStore.value.underWay.get(id);
    if (before === isWanted) return EMPTY;
    this.updateUnderWay((underWay) => underWay.set(id, isWanted));
    keepWishes([wish]);
    // Who thinks better of a removal gets the home back after it, or the backend might take the one for the other.
    const turn$ = before === undefined ? of(wish) : this.ended$.pipe(first((other) => other.id === id));
    return turn$.pipe(
      switchMap(() => this.send(wish)),
      tap(() => {
        if (!isWanted) mobileFavoritesStore.update(deleteEntities(id));
        else if (kind === 'preview') mobileCasePreviewService.trackFavoriteClick(id);
        favoritesPage.reload();
      }),
      toastsService.tellFailure(NOT_SAVED, id),
      logFailure('error', `Failed to toggle favorite on ${KIND_IN_LOG[kind]} "${id}" due to error:`),
      finalize(() => {
        settleWishes([wish]);
        this.updateUnderWay((underWay) => underWay.get(id) === isWanted && underWay.delete(id));
        this.ended$.next(wish);
      }),
    );
  }

  private send(wish: HomeWish): Observable<unknown> {
    return defer(() => favoritesService.fulfil(wish)).pipe(
      unlessDone(
        () => favoritesService.fetchAllIDs(),
        () => isSaved(wish) === wish.isWanted,
      ),
      // An answer that comes after its user has left would count for the next one.
      takeUntil(signedOut$),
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

function isSaved({ kind, id }: HomeName) {
  const { favoritesQuery } = favoritesService;
  return kind === 'preview' ? favoritesQuery.hasPreview(id) : favoritesQuery.hasAddress(id);
}

/** What its heart shows. */
function isFull(name: HomeName) {
  return mobileFavoritesStore.value.underWay.get(name.id) ?? isSaved(name);
}

function nameOf(home: SavableHome): HomeName {
  return isPreview(home) ? { kind: 'preview', id: home.previewID } : { kind: 'address', id: home.addressID };
}

export const mobileFavoritesService = new MobileFavoritesService();
