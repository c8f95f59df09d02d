import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { BoundingBox, SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import type { Position } from '@/platform/location/location';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { noPlaces } from './no-places';
import { getDefaultSortingFromScope, getViewFromScope } from './scope-defaults';
import type { SearchArea } from './search-area';
import type { ResultsKind, SearchQuestion } from './search-question';

/** How many results a list asks for at first, and how many more each time it grows. */
export const DEFAULT_PER_PAGE = 24;

/** Each search replaces the whole record: a scope that it did not search is absent, and has no results. */
export type PerScope<Value> = { readonly [scope in SearchFiltersScope]?: Value };

export type ListResults = {
  readonly on_market?: readonly Case[];
  readonly rent?: readonly CaseModel[];
  readonly sold?: readonly AddressModel[];
  readonly preview?: readonly CasePreview[];
};

/** What is shown of a pressed pin: only its id when its address could not be had. */
export type MapPinDetail = { id: string } | (CaseModel & { id: string }) | (AddressModel & { id: string });

export type MobileSearchUI = {
  /** The filter sheet is open. */
  showFilters: boolean;
  /** The sorting sheet is open. */
  showSorting: boolean;
  isMapReady: boolean;
  mapResultsView: 'tiles' | 'pins';
  mapType: 'standard' | 'hybrid';
  isMapMenuOpen: boolean;
  /** The user is drawing an area. */
  isMapDrawing: boolean;
  showMapDrawGuide: boolean;
  /** Stays on until the next drawing starts or this one is removed. */
  isMapDrawingFinished: boolean;
  /** The screen that the filter sheet was opened from. */
  filtersOpener: 'other' | 'search';
};

export type MobileSearchLoading = {
  results: boolean;
  suggestions: boolean;
  pins: boolean;
  userCoordinates: boolean;
  highlightedCases: boolean;
};

type SearchQuestions = { readonly [kind in ResultsKind]?: SearchQuestion };

export type SuggestionSearch = { text: string; scope: SearchFiltersScope };

export type MobileSearchState = {
  filters: SearchFilters;
  /** How many filters the user would say are on. */
  activeFiltersCount: number;
  /** The text in the search field. */
  query: string;
  ui: MobileSearchUI;
  /** What the results in the list and on the map are about. */
  answered: SearchQuestions;
  /** What could not be searched for. */
  failed: SearchQuestions;
  /** Its flag for results follows from the questions, as do the four below. */
  loading: MobileSearchLoading;
  /** The last search could not be done: the results are those of the one before. */
  hasSearchFailed: boolean;
  /** The results are those of other places or another kind of home: the search still runs, or has failed. */
  isListElsewhere: boolean;
  /** The results are only those on the map beside them, which shows a part of the search. */
  isListPartial: boolean;
  /** The search is known to find no home on the visible map. */
  isMapEmpty: boolean;
  /** The search may have homes beyond what the map was last searched for. */
  isMapPartial: boolean;
  listResults: ListResults;
  /** With the search that they belong to. */
  listHighlighted: { readonly on_market: readonly Case[]; readonly of?: SearchFilters };
  listTotalHits: PerScope<number>;
  hasMoreResults: PerScope<boolean>;
  mapResults: PerScope<readonly PinGroup[]>;
  mapTotalHits: PerScope<number>;
  suggestions: PerScope<LocationSearchResult>;
  /** The last search for suggestions that has ended. */
  lastSuggested: SuggestionSearch & { hasFailed: boolean };
  mapTilesUrl: string;
  /** The visible map and no more, or the whole country for a search that no map has shown yet. */
  mapBbox: BoundingBox;
  /** Nobody has moved the map there: it only got another shape with the device. */
  isMapTurned: boolean;
  /** Where the places lie that were looked up last. */
  filtersBbox: BoundingBox;
  /** The area of the search, as far as the map knows it. */
  area: SearchArea | undefined;
  selectedMapPinIds: readonly string[];
  selectedMapPins: readonly MapPinDetail[];
  /** The line that a finger is drawing. */
  drawCoordinates: readonly Position[] | null;
};

export function createMobileSearchInitialState(scope: SearchFiltersScope = 'on_market'): MobileSearchState {
  const filters: SearchFilters = {
    scope,
    ...noPlaces(),
    addressTypes: [],
    perPage: DEFAULT_PER_PAGE,
    ...getDefaultSortingFromScope(scope),
    view: getViewFromScope(scope),
  };
  return {
    filters,
    activeFiltersCount: 0,
    query: '',
    ui: {
      showFilters: false,
      showSorting: false,
      isMapReady: false,
      mapResultsView: 'tiles',
      mapType: 'standard',
      isMapMenuOpen: false,
      isMapDrawing: false,
      showMapDrawGuide: false,
      isMapDrawingFinished: false,
      filtersOpener: 'other',
    },
    loading: {
      results: false,
      suggestions: false,
      pins: false,
      userCoordinates: false,
      highlightedCases: false,
    },
    answered: {},
    failed: {},
    hasSearchFailed: false,
    isListElsewhere: false,
    isListPartial: false,
    isMapEmpty: false,
    isMapPartial: false,
    listResults: { on_market: [], rent: [], sold: [], preview: [] },
    listHighlighted: { on_market: [] },
    listTotalHits: { on_market: 0, rent: 0, sold: 0, preview: 0 },
    hasMoreResults: { on_market: true, rent: true, sold: true, preview: true },
    mapResults: { on_market: [], rent: [], sold: [] },
    mapTotalHits: { on_market: 0, rent: 0, sold: 0 },
    suggestions: {},
    lastSuggested: { text: '', scope, hasFailed: false },
    mapTilesUrl: buildMapTilesUrl(filters),
    mapBbox: MAP_CONSTANTS.DEFAULT_BOUNDING_BOX,
    isMapTurned: false,
    filtersBbox: MAP_CONSTANTS.DEFAULT_BOUNDING_BOX,
    area: undefined,
    selectedMapPinIds: [],
    selectedMapPins: [],
    drawCoordinates: null,
  };
}
