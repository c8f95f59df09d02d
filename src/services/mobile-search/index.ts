export {
  buildYearSteps,
  floorSteps,
  floorsMap,
  levelSteps,
  levelsMap,
  roomsSteps,
  roomsStepsHighest,
  soldYearSteps,
} from '@/legacy-ui/hooks/filter-hooks/filter-steps';
export { filterFormatter } from '@/legacy-ui/utils/filter-formatter';
export { buildMapTilesUrl } from './build-map-tiles-url';
export { addLocationsFilters, removeLocationsFilters } from './location-filters';
export { MobileSearchQuery, mobileSearchQuery } from './mobile-search-query';
export { MobileSearchService, mobileSearchService } from './mobile-search-service';
export {
  createMobileSearchInitialState,
  DEFAULT_PER_PAGE,
  type ListResults,
  type MapPinDetail,
  type MobileSearchLoading,
  type MobileSearchState,
  type MobileSearchUI,
} from './mobile-search-state';
export { getDefaultSortingFromScope, getViewFromScope } from './scope-defaults';
export { updateFilters } from './update-filters';
