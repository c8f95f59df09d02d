import { combineLatest, distinctUntilChanged, map, type Observable } from 'rxjs';
import type { Favorite } from '@/data-access/user/favorite';
import { favoritesQuery } from '@/data-access/user/favorites-query';
import { groupFavorites, offMarketFavorites, onMarketFavorites } from './group-favorites';
import { mobileFavoritesStore } from './mobile-favorites-store';

export class MobileFavoritesQuery {
  /** The page of saved homes that is on screen. */
  readonly favorites$ = mobileFavoritesStore
    .selectProps('entities', 'underWay')
    .pipe(map(shownFavorites), distinctUntilChanged(areSame));
  /** Also while a home is being saved: the page is to show it, and must not say that there are none. */
  readonly isLoading$ = mobileFavoritesStore.select(
    ({ isLoading, underWay }) => isLoading || [...underWay.values()].includes(true),
  );
  /** The homes of the page that are for sale or for rent. */
  readonly onMarketFavorites$ = this.favorites$.pipe(map(onMarketFavorites));
  readonly offMarketFavorites$ = this.favorites$.pipe(map(offMarketFavorites));
  readonly previewFavorites$ = this.favorites$.pipe(map((favorites) => groupFavorites(favorites).previews));
  readonly underWay$ = mobileFavoritesStore.select(({ underWay }) => underWay);
  readonly toggled$ = mobileFavoritesStore.select(({ toggled }) => toggled);
  readonly filters$ = mobileFavoritesStore.select(({ filters }) => filters);
  readonly ui = {
    /** Only the list tells why there are no homes. The map stays while they are being loaded. */
    showMap$: mobileFavoritesStore.select(
      (state) => state.ui.showMap && (state.isLoading || shownFavorites(state).length > 0),
    ),
    showMapButton$: mobileFavoritesStore.select((state) => shownFavorites(state).length > 0),
    showSaveModal$: mobileFavoritesStore.select(({ ui }) => ui.showSaveModal),
    confirmDeleteModal$: mobileFavoritesStore.select(({ ui }) => ui.confirmDeleteModal),
  };
  readonly map = {
    bbox$: mobileFavoritesStore.select((state) => state.map.bbox),
    selectedMapPinIds$: mobileFavoritesStore.select((state) => state.map.selectedPinIds),
  };
  readonly selectedOnMarketMapPins$ = this.map.selectedMapPinIds$.pipe(
    map((ids) => onMarketFavorites(this.favorites()).filter(({ caseID }) => ids.includes(caseID))),
  );
  readonly selectedOffMarketMapPins$ = this.map.selectedMapPinIds$.pipe(
    map((ids) => offMarketFavorites(this.favorites()).filter(({ addressID }) => ids.includes(addressID))),
  );

  /** Of all saved homes, not only those of the page. */
  readonly totalHits$ = favoritesQuery.totalHits$;
  /** Stays as it is while a home is removed from the page. */
  readonly countElsewhere$ = mobileFavoritesStore.select(({ countElsewhere }) => countElsewhere);
  readonly addressIDs$ = withUnderWay(favoritesQuery.addressIDs$);
  readonly previewIDs$ = withUnderWay(favoritesQuery.previewIDs$);

  getValue() {
    return mobileFavoritesStore.value;
  }

  private favorites(): readonly Favorite[] {
    return shownFavorites(mobileFavoritesStore.value);
  }
}

/** A home leaves the page at once, as its heart empties at once, and is back in its place if the backend keeps it. */
function shownFavorites({
  entities,
  underWay,
}: Pick<typeof mobileFavoritesStore.value, 'entities' | 'underWay'>) {
  return [...entities.values()].filter(({ id }) => underWay.get(id) !== false);
}

/** Hearts of other homes leave the page as it is. */
function areSame(one: readonly Favorite[], other: readonly Favorite[]) {
  return one.length === other.length && one.every((favorite, place) => favorite === other[place]);
}

/** A heart shows at once what it was tapped for, however slow the connection is. */
function withUnderWay(savedIDs$: Observable<readonly string[]>): Observable<readonly string[]> {
  const underWay$ = mobileFavoritesStore.select(({ underWay }) => underWay);
  return combineLatest([savedIDs$, underWay$]).pipe(
    map(([savedIDs, underWay]) => {
      if (underWay.size === 0) return savedIDs;
      const toSave = [...underWay.keys()].filter((id) => underWay.get(id));
      // Homes of the other kind do no harm here: nobody asks for them.
      return [...savedIDs.filter((id) => !underWay.has(id)), ...toSave];
    }),
  );
}

export const mobileFavoritesQuery = new MobileFavoritesQuery();
