import { defer, EMPTY, finalize, first, type Observable, of, Subject, switchMap, takeUntil, tap } from 'rxjs';
import { favoritesQuery } from '@/data-access/user/favorites-query';
import { favoritesService } from '@/data-access/user/favorites-service';
import { type HomeWish, keepWishes, settleWishes } from '@/data-access/user/open-wishes';
import { signedOut$ } from '@/data-access/user/user-session';
import { logFailure } from '@/data-access/utils/log-failure';
import { unlessDone } from '@/data-access/utils/unless-done';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { deleteEntities, setProp } from '@/state/entity-store';
import { favoritesPage } from './favorites-page';
import { mobileFavoritesStore } from './mobile-favorites-store';

export type HomeKey = Pick<HomeWish, 'kind' | 'id'>;

const NOT_SAVED = { title: 'Boligen kunne ikke gemmes', message: 'Prøv igen senere' };

const ended$ = new Subject<HomeKey>();

/** Has the backend save a home or remove it, while hearts show it at once. Gives something when the backend has done it. */
export function fulfilHomeWish(wish: HomeWish): Observable<unknown> {
  const { kind, id, isWanted } = wish;
  const before = mobileFavoritesStore.value.underWay.get(id);
  if (before === isWanted) return EMPTY;
  updateUnderWay((underWay) => underWay.set(id, isWanted));
  keepWishes([wish]);
  // Who thinks better of a removal gets the home back after it, or the backend might take the one for the other.
  const turn$ = before === undefined ? of(wish) : ended$.pipe(first((other) => other.id === id));
  return turn$.pipe(
    switchMap(() => send(wish)),
    tap(() => {
      if (isWanted) {
        if (kind === 'preview') mobileCasePreviewService.trackFavoriteClick(id);
        favoritesPage.loadNewest();
      } else {
        mobileFavoritesStore.update(deleteEntities(id));
        favoritesPage.reload();
      }
    }),
    toastsService.tellFailure(NOT_SAVED, id),
    logFailure(
      'error',
      `Failed to toggle favorite on ${kind === 'preview' ? 'case preview' : 'address'} "${id}" due to error:`,
    ),
    finalize(() => {
      settleWishes([wish]);
      updateUnderWay((underWay) => underWay.get(id) === isWanted && underWay.delete(id));
      ended$.next(wish);
    }),
  );
}

/** As its heart shows it: what people want counts before the backend has taken it. */
export function isWantedHome(home: HomeKey): boolean {
  return mobileFavoritesStore.value.underWay.get(home.id) ?? isSavedHome(home);
}

/** As far as the backend has told. */
export function isSavedHome({ kind, id }: HomeKey): boolean {
  return kind === 'preview' ? favoritesQuery.hasPreview(id) : favoritesQuery.hasAddress(id);
}

function send(wish: HomeWish): Observable<unknown> {
  return defer(() => favoritesService.fulfil(wish)).pipe(
    unlessDone(
      () => favoritesService.fetchAllIDs(),
      () => isSavedHome(wish) === wish.isWanted,
    ),
    // An answer that comes after its user has left would count for the next one.
    takeUntil(signedOut$),
  );
}

function updateUnderWay(change: (underWay: Map<string, boolean>) => void) {
  mobileFavoritesStore.update(
    setProp('underWay', (before) => {
      const underWay = new Map(before);
      change(underWay);
      return underWay;
    }),
  );
}
