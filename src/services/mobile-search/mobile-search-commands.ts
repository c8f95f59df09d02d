import { type Observable, Subject } from 'rxjs';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { mapService } from '@/data-access/search/map-service';
import type { BoundingBox, SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import type { LocationAddition } from '@/domain/shared-utils/add-to-search-locations-filters';
import type { LocationRemoval } from '@/domain/shared-utils/remove-from-search-locations-filters';
import { groupPins } from '@/foundation/mobile-utils/group-pins';
import { boxOfRegion } from '@/foundation/mobile-utils/map-region';
import type { Region } from '@/platform/map/map-view.types';
import { setProp, setProps } from '@/state/entity-store';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { chooseMapResultsView } from './choose-map-results-view';
import { forgetMap } from './forget-map';
import { addLocationsFilters, removeLocationsFilters } from './location-filters';
import {
  createMobileSearchInitialState,
  DEFAULT_PER_PAGE,
  type MobileSearchLoading,
  type MobileSearchState,
  type MobileSearchUI,
} from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { noArea, noPlaces } from './no-places';
import { restoreForSale } from './restore-for-sale';
import { hasArea, type SearchArea } from './search-area';
import { updateFilters } from './update-filters';
import { toWholeSearch } from './whole-search';

/** What screens ask of the search. Each command takes effect at once; the searches follow by themselves. */
export class MobileSearchCommands {
  private readonly filtersReset$ = new Subject<boolean>();
  /** Tells that the filters are about to be reset. */
  readonly filtersReset: Observable<boolean> = this.filtersReset$.asObservable();

  private readonly searchChosen$ = new Subject<void>();
  /** Tells that a whole search was chosen, be it the present one once more. */
  readonly searchChosen: Observable<void> = this.searchChosen$.asObservable();

  /** The search for sale at the start of a look at the homes that come soon. */
  private forSaleBefore?: MobileSearchState;

  /** For the values of controls: what narrows nothing is unset. Places have commands of their own. */
  updateFilters(patch: Partial<SearchFilters>): void {
    mobileSearchStore.update(setProp('filters', (filters) => updateFilters(filters, patch)));
  }

  /** For a whole search, such as a saved one: all that it doesn't say is as at the start. */
  setFilters(filters: Partial<SearchFilters>): void {
    this.begin(toWholeSearch(filters));
    this.searchChosen$.next();
    this.resetSelectedMapPins();
    // Whoever chooses the same search again wants to see its places, wherever they have been.
    this.showArea();
  }

  /** Takes the map to where homes are looked for: it goes to each new box. */
  showArea(): void {
    mobileSearchStore.update(
      setProps(({ filters }) => wholeCountryWithoutPlaces(filters)),
      setProp('area', (area): SearchArea | undefined =>
        area?.box ? { of: area.of, box: [...area.box] } : area,
      ),
    );
  }

  /** Brings back a search that another one has taken the place of. */
  returnToSearch({ filters, mapBbox }: Pick<MobileSearchState, 'filters' | 'mapBbox'>): void {
    this.setFilters(filters);
    // Its map opens where it was left. One that is open still has gone on to the other search.
    if (!mobileSearchStore.value.ui.isMapReady) mobileSearchStore.update(setProps({ mapBbox }));
  }

  /** Turns the search for homes for sale into that for those that come soon. */
  showComingSoon(): void {
    this.forSaleBefore = mobileSearchStore.value;
    this.updateFilters({ scope: 'preview', view: 'list' });
  }

  returnToOnMarket(): void {
    const before = this.forSaleBefore;
    this.forSaleBefore = undefined;
    mobileSearchStore.update(
      setProp('filters', (filters) => updateFilters(filters, { scope: 'on_market' })),
      setProps((state) => (before ? restoreForSale(before, state) : {})),
    );
  }

  addSearchTag(tag: LocationAddition): void {
    mobileSearchStore.update(setProp('filters', (filters) => addLocationsFilters(filters, tag)));
  }

  removeSearchTag(record: LocationRemoval): void {
    mobileSearchStore.update(
      setProp('filters', (filters) => removeLocationsFilters(filters, record)),
      // A map that is open stays where it is.
      setProps(({ filters, ui }) => (ui.isMapReady ? {} : wholeCountryWithoutPlaces(filters))),
    );
  }

  resetSearchTags(): void {
    mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, ...noArea() })));
  }

  /** Leaves a drawn area and a radius alone. */
  resetAreaFilters(): void {
    mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, ...noPlaces() })));
  }

  /** Begins a new search, unless some filters are to stay, such as the chosen places. */
  resetFilters(scope: SearchFiltersScope = 'on_market', kept?: Partial<SearchFilters>): void {
    this.filtersReset$.next(true);
    const { filters } = createMobileSearchInitialState(scope);
    if (!kept) {
      this.begin(filters);
      return;
    }
    const remaining = { ...filters, ...kept, scope };
    // The map of sold homes brings its own years here, too.
    mobileSearchStore.update(setProp('filters', updateFilters(remaining, { view: remaining.view })));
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

  /** Brings back what was typed before, with the suggestions for it as long as no newer ones are there. */
  returnToQuery({
    query,
    suggestions,
    lastSuggested,
  }: Pick<MobileSearchState, 'query' | 'suggestions' | 'lastSuggested'>): void {
    const isAnswered = lastSuggested.text === query;
    mobileSearchStore.update(setProps({ query, ...(isAnswered && { suggestions, lastSuggested }) }));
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

  updateMapBboxFromRegion(region: Region, isMapTurned = false): void {
    // A map without any width has left no place.
    if (region.longitudeDelta === 0) return;
    const box = boxOfRegion(region);
    // A map that comes back into sight reports where it is, which asks for no new search.
    mobileSearchStore.update(
      setProps(({ mapBbox }) => (isSameBox(mapBbox, box) ? {} : { mapBbox: box, isMapTurned })),
    );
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
      setProps(({ filters }) => {
        const { mapTilesUrl, mapBbox, mapTotalHits, filtersBbox, area } = createMobileSearchInitialState(
          filters.scope,
        );
        return { mapTilesUrl, mapBbox, mapTotalHits, filtersBbox, area };
      }),
    );
  }

  private begin(filters: SearchFilters) {
    mobileSearchStore.update(setProps({ filters, ...wholeCountryWithoutPlaces(filters) }));
  }
}

/** Without places it is a search of the whole country, wherever the one before has left the map. */
function wholeCountryWithoutPlaces(filters: SearchFilters): Partial<MobileSearchState> {
  return hasArea(filters) ? {} : { mapBbox: MAP_CONSTANTS.DEFAULT_BOUNDING_BOX };
}

/** Maps don't give the same numbers twice. */
function isSameBox(first: BoundingBox, second: BoundingBox) {
  const tolerance = (first[2] - first[0]) / 500;
  return first.every((edge, position) => Math.abs(edge - (second[position] ?? 0)) < tolerance);
}
