import {
  catchError,
  delay,
  filter,
  map,
  merge,
  type Observable,
  of,
  Subject,
  skip,
  startWith,
  switchMap,
  tap,
} from 'rxjs';
import type { Favorite } from '@/data-access/user/favorite';
import { favoritesService } from '@/data-access/user/favorites-service';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { whileSignedIn } from '@/data-access/user/user-session';
import { isFresh } from '@/data-access/utils/is-fresh';
import { keepEqual } from '@/data-access/utils/keep-equal';
import { whenConnected } from '@/data-access/utils/when-connected';
import { compareSets } from '@/domain/shared-utils/compare-sets';
import { seenScreen$ } from '@/foundation/mobile-app-state/seen-screen';
import { boxAround } from '@/foundation/mobile-utils/box-around';
import type { RouteName } from '@/foundation/routes';
import { setEntities, setProp, setProps } from '@/state/entity-store';
import { offMarketFavorites, onMarketFavorites } from './group-favorites';
import { mobileFavoritesQuery } from './mobile-favorites-query';
import { mobileFavoritesStore } from './mobile-favorites-store';

const SAVED_TAB: RouteName = 'favorites';

/** Keeps the page of saved homes, and the part of the map that shows it, in step with the backend. */
class FavoritesPage {
  private readonly reload$ = new Subject<void>();
  private askedAt = 0;

  constructor() {
    this.doLoad();
    this.doUpdateMap();
  }

  reload(): void {
    this.reload$.next();
  }

  /** Whoever has just saved a home looks for it at the top of the first page. */
  loadNewest(): void {
    if (mobileFavoritesStore.value.filters.page === 1) this.reload();
    else mobileFavoritesStore.update(setProp('filters', (filters) => ({ ...filters, page: 1 })));
  }

  private doLoad() {
    const pageChange$ = mobileFavoritesQuery.filters$.pipe(skip(1), delay(0));
    const returnToOutdated$ = seenScreen$.pipe(
      filter((screen) => screen === SAVED_TAB),
      whenConnected,
      switchMap(() => this.isOutdated()),
      filter(Boolean),
    );
    const isRefresh$ = merge(
      merge(this.reload$, pageChange$).pipe(
        startWith(undefined),
        map(() => false),
      ),
      returnToOutdated$,
    );
    whileSignedIn(() => isRefresh$.pipe(switchMap((isRefresh) => this.load(isRefresh)))).subscribe();
  }

  private load(isRefresh: boolean): Observable<unknown> {
    this.askedAt = Date.now();
    mobileFavoritesStore.update(setProp('isLoading', true));
    return favoritesService.fetchFavorites(mobileFavoritesStore.value.filters).pipe(
      tap((favorites) => {
        const { hasLoadFailed, totalHits } = favoritesStore.value;
        // Whoever comes back reads on in what is there, whether or not there is anything newer.
        if (isRefresh && hasLoadFailed) mobileFavoritesStore.update(setProp('isLoading', false));
        else this.show(favorites, totalHits);
      }),
    );
  }

  private isOutdated(): Observable<boolean> {
    // Or a short loss of network would read "no saved homes" until the app is started anew.
    if (favoritesStore.value.hasLoadFailed) return of(true);
    const before = savedIDs();
    // Another device may have saved and removed homes since, and after a while some have a new price, or are sold.
    return favoritesService.fetchAllIDs().pipe(
      map(() => !isFresh(this.askedAt) || !compareSets(before, savedIDs())),
      catchError(() => of(false)),
    );
  }

  private show(favorites: readonly Favorite[], totalHits: number) {
    const { page, perPage } = mobileFavoritesStore.value.filters;
    const lastPage = Math.ceil(totalHits / perPage);
    // The last home of the last page was removed: the page before it is loaded next.
    const isPastEnd = totalHits > 0 && page > lastPage;
    const held = [...mobileFavoritesStore.value.entities.values()];
    // The backend may send an item without a home.
    const shown = favorites.filter(({ id }) => id);
    mobileFavoritesStore.update(
      // The same homes as before leave the map and its open pin alone.
      setEntities(keepEqual(held, shown, ({ id }) => id)),
      setProp('countElsewhere', totalHits - favorites.length),
      setProps(({ filters }) =>
        isPastEnd ? { filters: { ...filters, page: lastPage } } : { isLoading: false },
      ),
    );
  }

  private doUpdateMap() {
    mobileFavoritesQuery.favorites$
      .pipe(
        delay(0),
        map((favorites) => boxAround([...onMarketFavorites(favorites), ...offMarketFavorites(favorites)])),
      )
      .subscribe((bbox) =>
        mobileFavoritesStore.update(setProp('map', (held) => ({ ...held, bbox, selectedPinIds: [] }))),
      );
  }
}

function savedIDs() {
  const { addressIDs, previewIDs } = favoritesStore.value;
  return new Set([...addressIDs, ...previewIDs]);
}

export const favoritesPage = new FavoritesPage();
