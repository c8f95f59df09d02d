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
    // The comparison knows places by their names, and many zip codes share one.
    zipCodesOf(first) === zipCodesOf(second) &&
    searchFiltersComparator(first, second)
  );
}

function zipCodesOf({ zipCodes = [] }: Partial<SearchFilters>) {
  return zipCodes.map(({ zipCode }) => zipCode).join();
}
