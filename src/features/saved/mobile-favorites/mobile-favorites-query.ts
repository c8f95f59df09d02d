import { map, type Observable } from 'rxjs';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { Favorite, SavedAddress } from '@/data-access/user/favorite';
import { type FavoritesQuery, favoritesQuery } from '@/data-access/user/favorites-query';
import type { SavedCase } from '@/data-access/user/saved-home-lists';
import type { BoundingBox } from '@/domain/search/search-filters';
import { groupFavorites, offMarketFavorites, onMarketFavorites } from './group-favorites';
import {
  type MobileFavoritesState,
  type MobileFavoritesStore,
  mobileFavoritesStore,
} from './mobile-favorites-store';

export class MobileFavoritesQuery {
  /** The page of saved homes that is on screen. */
  readonly favorites$: Observable<readonly Favorite[]>;
  readonly isLoading$: Observable<boolean>;
  /** The homes of the page that are for sale or for rent. */
  readonly onMarketFavorites$: Observable<readonly SavedCase[]>;
  readonly offMarketFavorites$: Observable<readonly SavedAddress[]>;
  readonly previewFavorites$: Observable<readonly CasePreview[]>;
  readonly toggled$: Observable<MobileFavoritesState['toggled']>;
  readonly filters$: Observable<MobileFavoritesState['filters']>;
  readonly ui: {
    showMap$: Observable<boolean>;
    /** The map must be left even after its last home has gone. */
    showMapButton$: Observable<boolean>;
    showSaveModal$: Observable<boolean>;
    confirmDeleteModal$: Observable<boolean>;
  };
  readonly map: {
    bbox$: Observable<BoundingBox | null>;
    selectedMapPinIds$: Observable<readonly string[]>;
  };
  readonly selectedOnMarketMapPins$: Observable<readonly SavedCase[]>;
  readonly selectedOffMarketMapPins$: Observable<readonly SavedAddress[]>;

  /** Of all saved homes, not only those of the page. */
  readonly totalHits$: Observable<number>;
  readonly addressIDs$: Observable<readonly string[]>;
  readonly previewIDs$: Observable<readonly string[]>;

  constructor(
    private readonly store: MobileFavoritesStore,
    favoritesQuery: FavoritesQuery,
  ) {
    this.favorites$ = store.entities$;
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.onMarketFavorites$ = this.favorites$.pipe(map(onMarketFavorites));
    this.offMarketFavorites$ = this.favorites$.pipe(map(offMarketFavorites));
    this.previewFavorites$ = this.favorites$.pipe(map((favorites) => groupFavorites(favorites).previews));
    this.toggled$ = store.select(({ toggled }) => toggled);
    this.filters$ = store.select(({ filters }) => filters);
    this.ui = {
      showMap$: store.select(({ ui }) => ui.showMap),
      showMapButton$: store.select(({ ui, entities }) => ui.showMap || entities.size > 0),
      showSaveModal$: store.select(({ ui }) => ui.showSaveModal),
      confirmDeleteModal$: store.select(({ ui }) => ui.confirmDeleteModal),
    };
    this.map = {
      bbox$: store.select((state) => state.map.bbox),
      selectedMapPinIds$: store.select((state) => state.map.selectedPinIds),
    };
    this.selectedOnMarketMapPins$ = this.map.selectedMapPinIds$.pipe(
      map((ids) => onMarketFavorites(this.favorites()).filter(({ caseID }) => ids.includes(caseID))),
    );
    this.selectedOffMarketMapPins$ = this.map.selectedMapPinIds$.pipe(
      map((ids) => offMarketFavorites(this.favorites()).filter(({ addressID }) => ids.includes(addressID))),
    );

    this.totalHits$ = favoritesQuery.totalHits$;
    this.addressIDs$ = favoritesQuery.addressIDs$;
    this.previewIDs$ = favoritesQuery.previewIDs$;
  }

  getValue() {
    return this.store.value;
  }

  private favorites(): readonly Favorite[] {
    return [...this.store.value.entities.values()];
  }
}

export const mobileFavoritesQuery = new MobileFavoritesQuery(mobileFavoritesStore, favoritesQuery);
