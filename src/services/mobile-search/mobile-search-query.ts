import { distinctUntilChanged, map, type Observable } from 'rxjs';
import type { SearchFilters, SearchLocationsFilters } from '@/domain/search/search-filters';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toCoordinates } from '@/foundation/mobile-utils/to-coordinates';
import { toPickedTags } from '@/foundation/mobile-utils/to-picked-tags';
import { rememberLast } from '@/state/remember-last';
import { isAreaOutOfSight } from './is-area-out-of-sight';
import type { MobileSearchLoading, MobileSearchState, MobileSearchUI } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';

class MobileSearchSlices {
  protected select<Key extends keyof MobileSearchState>(key: Key): Observable<MobileSearchState[Key]> {
    return mobileSearchStore.select((state) => state[key]);
  }

  selectFilter<Key extends keyof SearchFilters>(key: Key): Observable<SearchFilters[Key]> {
    return mobileSearchStore.select(({ filters }) => filters[key]);
  }

  protected selectUI<Key extends keyof MobileSearchUI>(key: Key): Observable<MobileSearchUI[Key]> {
    return mobileSearchStore.select(({ ui }) => ui[key]);
  }

  protected selectLoading(key: keyof MobileSearchLoading): Observable<boolean> {
    return mobileSearchStore.select(({ loading }) => loading[key]);
  }
}

/** Each stream gives its value on subscribing and then each other one that it takes. */
export class MobileSearchQuery extends MobileSearchSlices {
  readonly filters$ = this.select('filters');
  readonly scope$ = this.selectFilter('scope');
  readonly view$ = this.selectFilter('view');
  readonly radiusFilter$ = this.selectFilter('radius');
  readonly polygonFilter$ = this.selectFilter('polygon');
  readonly polygonCoordinates$ = this.polygonFilter$.pipe(map((polygon) => toCoordinates(polygon) ?? null));
  readonly activeLocationFilters$ = this.filters$.pipe(map(toLocationsFilters));
  readonly tags$ = this.filters$.pipe(map(rememberLast(toPickedTags)), distinctUntilChanged(areSameTags));
  readonly activeFiltersCount$ = this.select('activeFiltersCount');
  readonly query$ = this.select('query');
  readonly hasMoreResults$ = this.select('hasMoreResults');

  readonly ui = {
    showFilters$: this.selectUI('showFilters'),
    showSorting$: this.selectUI('showSorting'),
    isMapReady$: this.selectUI('isMapReady'),
    mapResultsView$: this.selectUI('mapResultsView'),
    mapType$: this.selectUI('mapType'),
    isMapMenuOpen$: this.selectUI('isMapMenuOpen'),
    isMapDrawing$: this.selectUI('isMapDrawing'),
    showMapDrawGuide$: this.selectUI('showMapDrawGuide'),
    isMapDrawingFinished$: this.selectUI('isMapDrawingFinished'),
    filtersOpener$: this.selectUI('filtersOpener'),
  };

  readonly loading = {
    results$: this.selectLoading('results'),
    suggestions$: this.selectLoading('suggestions'),
    pins$: this.selectLoading('pins'),
    userCoordinates$: this.selectLoading('userCoordinates'),
    highlightedCases$: this.selectLoading('highlightedCases'),
  };

  readonly hasSearchFailed$ = this.select('hasSearchFailed');
  readonly isListElsewhere$ = this.select('isListElsewhere');
  readonly isListPartial$ = this.select('isListPartial');
  readonly isMapEmpty$ = this.select('isMapEmpty');
  readonly isMapPartial$ = this.select('isMapPartial');
  readonly isAreaOutOfSight$ = mobileSearchStore.select(isAreaOutOfSight);
  readonly listResults$ = this.select('listResults');
  readonly listHighlightedCases$ = mobileSearchStore.select(
    ({ listHighlighted }) => listHighlighted.on_market,
  );
  readonly listTotalHits$ = this.select('listTotalHits');
  readonly mapResults$ = this.select('mapResults');
  readonly mapTotalHits$ = this.select('mapTotalHits');
  /** The hits of what is on screen: of the map, or of the list. */
  readonly totalHits$ = mobileSearchStore.select(
    ({ filters: { scope, view }, mapTotalHits, listTotalHits }) =>
      view === 'map' ? mapTotalHits[scope] : listTotalHits[scope],
  );

  readonly suggestions$ = this.select('suggestions');
  readonly lastSuggested$ = this.select('lastSuggested');
  readonly mapTilesUrl$ = this.select('mapTilesUrl');
  readonly mapBbox$ = this.select('mapBbox');
  readonly filtersBbox$ = this.select('filtersBbox');
  readonly selectedMapPinIds$ = this.select('selectedMapPinIds');
  readonly selectedMapPins$ = this.select('selectedMapPins');
  readonly drawCoordinates$ = this.select('drawCoordinates');
}

function toLocationsFilters(filters: SearchFilters): SearchLocationsFilters {
  const { provinces, municipalities, cities, zipCodes, roads, places, customAreas } = filters;
  return { provinces, municipalities, cities, zipCodes, roads, places, customAreas };
}

/** Most changes of the filters leave the places alone, and what shows them. */
function areSameTags(before: readonly SearchTag[], now: readonly SearchTag[]) {
  return JSON.stringify(before) === JSON.stringify(now);
}

export const mobileSearchQuery = new MobileSearchQuery();
