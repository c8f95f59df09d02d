import type { SearchLocationsFilters } from '@/domain/search/search-filters';

/** In the order of the search tags. */
export function noPlaces() {
  return {
    provinces: [],
    municipalities: [],
    cities: [],
    zipCodes: [],
    places: [],
    roads: [],
    customAreas: [],
  } satisfies SearchLocationsFilters;
}
