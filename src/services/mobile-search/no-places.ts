import type { SearchLocationsFilters } from '@/domain/search/search-filters';

/** Of a search in the whole country. */
export function noArea() {
  return { ...noPlaces(), polygon: undefined, radius: undefined };
}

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
