import { type Observable, Subject } from 'rxjs';
import type { BoundingBox, SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import type { LocationAddition } from '@/domain/shared-utils/add-to-search-locations-filters';
import type { LocationRemoval } from '@/domain/shared-utils/remove-from-search-locations-filters';
import { mapRegionToBbox } from '@/foundation/mobile-utils/map-region';
import type { Position } from '@/platform/location/location';
import type { Region } from '@/platform/map/map-view.types';
import { setProp, setProps } from '@/state/entity-store';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { addLocationsFilters, removeLocationsFilters } from './location-filters';
import {
  createMobileSearchInitialState,
  DEFAULT_PER_PAGE,
  type MobileSearchLoading,
  type MobileSearchState,
  type MobileSearchUI,
} from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { updateFilters } from './update-filters';
import { toWholeSearch } from './whole-search';

/** What screens ask of the search. Each command takes effect at once; the searches follow by themselves. */
export class MobileSearchCommands {
  private readonly filtersReset$ = new Subject<boolean>();
  /** Tells that the filters are about to be reset. */
  readonly filtersReset: Observable<boolean> = this.filtersReset$.asObservable();

  /** For the values of controls: what narrows nothing is unset. Places have commands of their own. */
  updateFilters(patch: Partial<SearchFilters>): void {
    mobileSearchStore.update(setProp('filters', (filters) => updateFilters(filters, patch)));
  }

  /** For a whole search, such as a saved one: all that it doesn't say is as at the start. */
  setFilters(filters: Partial<SearchFilters>): void {
    mobileSearchStore.update(setProp('filters', toWholeSearch(filters)));
  }

  addSearchTag(tag: LocationAddition): void {
    mobileSearchStore.update(setProp('filters', (filters) => addLocationsFilters(filters, tag)));
  }

  removeSearchTag(record: LocationRemoval): void {
    mobileSearchStore.update(setProp('filters', (filters) => removeLocationsFilters(filters, record)));
  }

  resetSearchTags(): void {
    mobileSearchStore.update(
      setProp('filters', (filters) => ({
        ...filters,
        ...noPlaces(),
        polygon: undefined,
        radius: undefined,
      })),
    );
  }

  /** Leaves a drawn area and a radius alone. */
  resetAreaFilters(): void {
    mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, ...noPlaces() })));
  }

  /** The filters of the given record stay, such as the chosen places. */
  resetFilters(scope: SearchFiltersScope = 'on_market', kept: Partial<SearchFilters> = {}): void {
    this.filtersReset$.next(true);
    const { filters } = createMobileSearchInitialState(scope);
    mobileSearchStore.update(setProp('filters', { ...filters, ...kept, scope }));
  }

  /** Does nothing while a search runs or when all results are there. */
  fetchMoreResults(): void {
    const { filters, hasMoreResults, loading } = mobileSearchStore.value;
    if (loading.results || !hasMoreResults[filters.scope]) return;
    mobileSearchStore.update(
      setProp('filters', { ...filters, perPage: (filters.perPage ?? 0) + DEFAULT_PER_PAGE }),
    );
  }

  /** For a search that has failed. */
  searchAgain(): void {
    mobileSearchStore.update(setProp('failed', {}));
  }

  /** For a search that has found nothing, of which the backend may know more by now. */
  searchAnew(): void {
    mobileSearchStore.update(setProp('answered', {}));
  }

  updateQuery(text: string): void {
    mobileSearchStore.update(setProp('query', text));
  }

  updateUI(flags: Partial<MobileSearchUI>): void {
    mobileSearchStore.update(setProp('ui', (ui) => ({ ...ui, ...flags })));
  }

  resetUI(): void {
    mobileSearchStore.update(setProp('ui', createMobileSearchInitialState().ui));
  }

  updateLoading(flags: Partial<MobileSearchLoading>): void {
    mobileSearchStore.update(setProp('loading', (loading) => ({ ...loading, ...flags })));
  }

  updateMapBboxFromRegion(region: Region): void {
    const box = mapRegionToBbox(region);
    // A map that comes back into sight reports where it is, which asks for no new search.
    mobileSearchStore.update(setProp('mapBbox', (held) => (isSameBox(held, box) ? held : box)));
  }

  updateMapTilesUrl(filters: SearchFilters): void {
    mobileSearchStore.update(setProp('mapTilesUrl', buildMapTilesUrl(filters)));
  }

  /** Their details follow. */
  updateSelectedMapPinIds(ids: readonly string[]): void {
    mobileSearchStore.update(setProp('selectedMapPinIds', ids));
  }

  resetSelectedMapPins(): void {
    mobileSearchStore.update(setProps({ selectedMapPinIds: [], selectedMapPins: [] }));
  }

  toggleMapMenu(): void {
    this.updateUI({ isMapMenuOpen: !mobileSearchStore.value.ui.isMapMenuOpen });
  }

  toggleMapType(): void {
    this.updateUI({ mapType: mobileSearchStore.value.ui.mapType === 'standard' ? 'hybrid' : 'standard' });
  }

  /** Opens a fresh map: of the whole country, without results. It has to find the area of the search again. */
  resetMap(): void {
    mobileSearchStore.update(
      setProps(forgetMap),
      setProps(
        this.initialValues(
          'mapTilesUrl',
          'mapResults',
          'selectedMapPinIds',
          'selectedMapPins',
          'mapBbox',
          'mapTotalHits',
          'filtersBbox',
          'area',
        ),
      ),
    );
  }

  startMapDraw(): void {
    mobileSearchStore.update(
      setProps(forgetMap),
      setProp('filters', (filters) => ({ ...filters, polygon: undefined })),
      setProp('ui', (ui) => ({
        ...ui,
        isMapDrawing: true,
        showMapDrawGuide: true,
        isMapDrawingFinished: false,
        isMapMenuOpen: false,
      })),
      setProps(
        this.initialValues(
          'mapTilesUrl',
          'mapResults',
          'selectedMapPinIds',
          'selectedMapPins',
          'drawCoordinates',
        ),
      ),
    );
  }

  addMapDrawCoordinate(point: Position): void {
    mobileSearchStore.update(setProp('drawCoordinates', (points) => [...(points ?? []), point]));
  }

  setMapDrawCoordinates(points: readonly Position[]): void {
    mobileSearchStore.update(setProp('drawCoordinates', points));
  }

  resetMapDraw(polygon?: SearchFilters['polygon']): void {
    mobileSearchStore.update(
      setProp('filters', (filters) => updateFilters(filters, { polygon })),
      setProp('ui', (ui) => ({
        ...ui,
        isMapDrawing: false,
        showMapDrawGuide: false,
        isMapDrawingFinished: false,
      })),
      setProp('drawCoordinates', null),
    );
  }

  private initialValues(...keys: readonly (keyof MobileSearchState)[]): Partial<MobileSearchState> {
    const initial = createMobileSearchInitialState(mobileSearchStore.value.filters.scope);
    return Object.fromEntries(keys.map((key) => [key, initial[key]]));
  }
}

function forgetMap({ answered, failed }: MobileSearchState): Partial<MobileSearchState> {
  return { answered: { list: answered.list }, failed: { list: failed.list } };
}

/** Maps don't give the same numbers twice. */
function isSameBox(first: BoundingBox, second: BoundingBox) {
  const tolerance = (first[2] - first[0]) / 1000;
  return first.every((edge, position) => Math.abs(edge - (second[position] ?? 0)) < tolerance);
}

function noPlaces() {
  return {
    provinces: [],
    municipalities: [],
    cities: [],
    zipCodes: [],
    places: [],
    customAreas: [],
    roads: [],
  };
}
