export { useObservable } from '@/state/use-observable';
export { addToSearchLocationsFilters } from './add-to-search-locations-filters';
export { buildDetailViewParams, type DetailViewParams, detailTypeMap } from './build-detail-view-params';
export { buildTileServerQuery } from './build-tile-server-query';
export { calcActiveFiltersCount } from './calc-active-filters-count';
export { compareSets } from './compare-sets';
export {
  buildEnergyTimeOnMarket,
  buildMetaData,
  buildMoreData1to5,
  buildMoreData6toEnd,
  objectToString,
} from './detail-view-facts';
export { ensurePolygonIsClosed } from './ensure-polygon-is-closed';
export {
  filtersToAddressType,
  filtersToAddressTypesCount,
  filtersToLocationsCount,
  hasMoreFilters,
} from './filter-counts';
export { findUserSearchByQuery } from './find-user-search-by-query';
export { hasLocationFilter } from './has-location-filter';
export { interpolateResultsHeadline } from './interpolate-results-headline';
export { isIntersecting } from './is-intersecting';
export { isNotNullOrUndefined } from './is-not-null-or-undefined';
export { recursivelySimplifyPolygon } from './recursively-simplify-polygon';
export { reduceAutocomplete } from './reduce-autocomplete';
export { reduceToValidAutocomplete } from './reduce-to-valid-autocomplete';
export { removeFromSearchLocationsFilters } from './remove-from-search-locations-filters';
export { searchFiltersComparator } from './search-filters-comparator';
export { type BboxRequest, searchFiltersToBboxRequest } from './search-filters-to-bbox-request';
export { searchFiltersToSearchQuery } from './search-filters-to-search-query';
export type { SearchTag } from './search-tag';
export { splitRoads } from './split-roads';
export {
  type AutocompleteGroup,
  type AutocompleteItem,
  toSearchAutocompleteGroups,
  toSearchCasesAutocompleteGroups,
  toSearchRentalsAutocompleteGroups,
  toSearchSoldAddressesAutocompleteGroups,
} from './to-search-autocomplete-groups';
export { toSearchLocationsFiltersRecord } from './to-search-locations-filters-record';
export { toSearchLocationsFiltersSearchTag } from './to-search-locations-filters-search-tag';
export { toSearchTags } from './to-search-tags';
export { deserializeUserSearches, serializeUserSearches } from './user-searches-text';
export { generateFingerprint } from './web-site/generate-fingerprint';
export { isValidPreviewFilters } from './web-site/is-valid-preview-filters';
