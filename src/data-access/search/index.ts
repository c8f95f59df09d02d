export { BboxService, bboxService } from './bbox-service';
export { searchCases, searchPreviews, searchRentals } from './logged-searches';
export { MapQuery, mapQuery } from './map-query';
export { MapService, mapService } from './map-service';
export { type MapPinRecord, mapStore } from './map-store';
export { searchLocations } from './search-locations';
export { SearchQuery, searchQuery } from './search-query';
export type { SearchRealtorsFilters } from './search-realtors-request';
export type {
  SearchAddressesResult,
  SearchCasesResult,
  SearchPreviewsResult,
  SearchRealtorsResults,
  SearchRentalsResult,
} from './search-results';
export { SearchResultsView } from './search-results-view';
export { SearchService, searchService } from './search-service';
export {
  defaultSearchCasesSorting,
  defaultSearchPreviewsSorting,
  defaultSearchRentalsSorting,
  defaultSearchSoldAddressesSorting,
  type SearchSorting,
} from './search-sorting';
export { type SearchEntity, searchStore } from './search-store';
export { toAddressTypesParam } from './to-address-types-param';
export { toSearchGeoLocationsRequest } from './to-search-geo-locations-request';
