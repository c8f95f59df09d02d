import { boundsAtZero } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import { searchFiltersComparator } from '@/domain/shared-utils/search-filters-comparator';

/** Whether both ask for the same homes, as many of them and in the same order, be it on the map or in the list. */
export function isSameSearch(
  { view: _, ...first }: Partial<SearchFilters>,
  { view: __, ...second }: Partial<SearchFilters>,
): boolean {
  return (
    boundsAtZero(first) === boundsAtZero(second) &&
    placesInOrder(first) === placesInOrder(second) &&
    searchFiltersComparator(first, second)
  );
}

/**
 * The comparison knows places by their names, in any order. But many zip codes share one, as do roads of two towns, and each
 * road lies in the zip code at its place.
 */
function placesInOrder({
  roads = [],
  zipCodes = [],
  places = [],
  municipalities = [],
}: Partial<SearchFilters>) {
  const names = [...places, ...municipalities].map(({ name }) => name);
  return [...roads, ...zipCodes.map(({ zipCode }) => zipCode), ...names].join();
}
