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
  withLatestFrom,
} from 'rxjs';
import type { Favorite } from '@/data-access/user/favorite';
import { favoritesQuery } from '@/data-access/user/favorites-query';
import { favoritesService } from '@/data-access/user/favorites-service';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { whileSignedIn } from '@/data-access/user/user-session';
import { whenConnected } from '@/data-access/utils/when-connected';
import { compareSets } from '@/domain/shared-utils/compare-sets';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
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
    const returnToOutdated$ = appQuery.currentScreen$.pipe(
      filter((screen) => screen === SAVED_TAB),
      whenConnected,
      switchMap(() => this.isOutdated()),
      filter(Boolean),
    );
    whileSignedIn(() =>
      merge(this.reload$, pageChange$, returnToOutdated$).pipe(
        startWith(undefined),
        switchMap(() => {
          mobileFavoritesStore.update(setProp('isLoading', true));
          return favoritesService.fetchFavorites(mobileFavoritesStore.value.filters);
        }),
      ),
    )
      .pipe(withLatestFrom(favoritesQuery.totalHits$))
      .subscribe(([favorites, totalHits]) => this.show(favorites, totalHits));
  }

  private isOutdated(): Observable<boolean> {
    // Or a short loss of network would read "no saved homes" until the app is started anew.
    if (favoritesStore.value.hasLoadFailed) return of(true);
    const before = savedIDs();
    // Another device may have saved and removed homes since.
    return favoritesService.fetchAllIDs().pipe(
      map(() => !compareSets(before, savedIDs())),
      catchError(() => of(false)),
    );
  }

  private show(favorites: readonly Favorite[], totalHits: number) {
    const { page, perPage } = mobileFavoritesStore.value.filters;
    const lastPage = Math.ceil(totalHits / perPage);
    // The last home of the last page was removed: the page before it is loaded next.
    const isPastEnd = totalHits > 0 && page > lastPage;
    mobileFavoritesStore.update(
      // The backend may send an item without a home.
      setEntities(favorites.filter(({ id }) => id)),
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
