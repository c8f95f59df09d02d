import { type Observable, Subject } from 'rxjs';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { mapService } from '@/data-access/search/map-service';
import type { BoundingBox, SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import type { LocationAddition } from '@/domain/shared-utils/add-to-search-locations-filters';
import type { LocationRemoval } from '@/domain/shared-utils/remove-from-search-locations-filters';
import { groupPins } from '@/foundation/mobile-utils/group-pins';
import { boxInSight, mapRegionToBbox } from '@/foundation/mobile-utils/map-region';
import type { Position } from '@/platform/location/location';
import type { Region } from '@/platform/map/map-view.types';
import { setProp, setProps } from '@/state/entity-store';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { chooseMapResultsView } from './choose-map-results-view';
import { drawnArea } from './drawn-area';
import { isSameSearch } from './is-same-search';
import { addLocationsFilters, removeLocationsFilters } from './location-filters';
import {
  createMobileSearchInitialState,
  DEFAULT_PER_PAGE,
  type MobileSearchLoading,
  type MobileSearchState,
  type MobileSearchUI,
} from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { hasMapBesideList } from './scope-defaults';
import { hasArea, type SearchArea } from './search-area';
import { updateFilters } from './update-filters';
import { toWholeSearch } from './whole-search';

/** What screens ask of the search. Each command takes effect at once; the searches follow by themselves. */
export class MobileSearchCommands {
  private readonly filtersReset$ = new Subject<boolean>();
  /** Tells that the filters are about to be reset. */
  readonly filtersReset: Observable<boolean> = this.filtersReset$.asObservable();

  /** The area, such as that of a saved search, at the start of a drawing. */
  private polygonBefore: SearchFilters['polygon'];
  /** The search for sale at the start of a look at the homes that come soon. */
  private forSaleBefore?: MobileSearchState;
  /** What a drawing took the place of. */
  private replacedByDrawing?: { polygon: SearchFilters['polygon']; filters: SearchFilters };

  /** For the values of controls: what narrows nothing is unset. Places have commands of their own. */
  updateFilters(patch: Partial<SearchFilters>): void {
    mobileSearchStore.update(setProp('filters', (filters) => updateFilters(filters, patch)));
  }

  /** For a whole search, such as a saved one: all that it doesn't say is as at the start. */
  setFilters(filters: Partial<SearchFilters>): void {
    this.begin(toWholeSearch(filters));
    // The map goes to each new box. Whoever chooses the same search again wants to see its places, wherever they have been.
    mobileSearchStore.update(
      setProp('area', (area): SearchArea | undefined =>
        area?.box ? { of: area.of, box: [...area.box] } : area,
      ),
    );
  }

  /** Turns the search for homes for sale into that for those that come soon. */
  showComingSoon(): void {
    this.forSaleBefore = mobileSearchStore.value;
    this.updateFilters({ scope: 'preview', view: 'list' });
  }

  /**
   * Whoever has not changed the search meanwhile finds its list as long and sorted as it was, and the map beside it where it
   * was.
   */
  returnToOnMarket(): void {
    const before = this.forSaleBefore;
    this.forSaleBefore = undefined;
    mobileSearchStore.update(
      setProp('filters', (filters) => updateFilters(filters, { scope: 'on_market' })),
      setProps(({ filters, answered, area }) => {
        if (!before) return {};
        const { perPage, sortBy, sortAscending } = before.filters;
        const again = { ...filters, perPage, sortBy, sortAscending };
        if (!isSameSearch(before.filters, again)) return {};
        const { listResults, listTotalHits, hasMoreResults } = before;
        return {
          filters: again,
          answered: { ...answered, list: before.answered.list },
          listResults,
          listTotalHits,
          hasMoreResults,
          area: area && { ...area, isMapLeftThere: hasMapBesideList(filters.scope) },
        };
      }),
    );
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

  /** Begins a new search, unless some filters are to stay, such as the chosen places. */
  resetFilters(scope: SearchFiltersScope = 'on_market', kept?: Partial<SearchFilters>): void {
    this.filtersReset$.next(true);
    const { filters } = createMobileSearchInitialState(scope);
    if (kept) mobileSearchStore.update(setProp('filters', { ...filters, ...kept, scope }));
    else this.begin(filters);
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

  updateMapResultsView(hits: number, items: readonly (Case | Address)[]): void {
    const groups = groupPins(mapService.toEntities(items));
    this.updateUI({ mapResultsView: chooseMapResultsView(hits, groups.length) });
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
    this.polygonBefore = mobileSearchStore.value.filters.polygon;
    mobileSearchStore.update(
      setProps(forgetMap),
      setProp('filters', (filters) => ({ ...filters, polygon: undefined })),
      setProp('ui', (ui) => ({
        ...ui,
        isMapDrawing: true,
        showMapDrawGuide: true,
        isMapDrawingFinished: false,
        isMapMenuOpen: false,
        mapResultsView: 'tiles' as const,
      })),
      setProps(this.initialValues('mapResults', 'selectedMapPinIds', 'selectedMapPins', 'drawCoordinates')),
      // People draw around the homes that they see: those that the drawing will find.
      setProps(({ filters }) => ({ mapTilesUrl: buildMapTilesUrl({ ...filters, ...noPlaces() }) })),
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

  /** Brings back the area that was to be drawn anew, and leaves the map where people began to draw. */
  cancelMapDraw(): void {
    this.resetMapDraw(this.polygonBefore);
    mobileSearchStore.update(setProp('area', (area) => area && { ...area, isMapLeftThere: true }));
  }

  /** Unlike a reset, it brings back where the search was before. */
  deleteMapDraw(): void {
    const { polygon, filters } = this.replacedByDrawing ?? {};
    if (filters && polygon === mobileSearchStore.value.filters.polygon) {
      const { provinces, municipalities, cities, zipCodes, places, roads, customAreas, radius } = filters;
      const area = { provinces, municipalities, cities, zipCodes, places, roads, customAreas, radius };
      mobileSearchStore.update(
        setProp('filters', (present) => ({ ...present, ...area, polygon: undefined })),
      );
    }
    this.resetMapDraw();
  }

  /** Searches within the line that was drawn, in place of where the search was before. */
  protected searchDrawnArea(): void {
    const { filters, drawCoordinates, mapBbox } = mobileSearchStore.value;
    const polygon = drawnArea(drawCoordinates ?? [], boxInSight(mapBbox));
    if (!polygon) {
      // Whoever listens after the search service never hears that a drawing was finished.
      this.cancelMapDraw();
      return;
    }
    this.replacedByDrawing = { polygon, filters };
    this.resetSearchTags();
    this.updateFilters({ polygon });
  }

  /** Without places it is a search of the whole country, wherever the one before has left the map. */
  private begin(filters: SearchFilters) {
    mobileSearchStore.update(
      setProps({ filters, ...(!hasArea(filters) && { mapBbox: MAP_CONSTANTS.DEFAULT_BOUNDING_BOX }) }),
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
