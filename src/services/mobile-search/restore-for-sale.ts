import { isSameSearch } from './is-same-search';
import type { MobileSearchState } from './mobile-search-state';

/**
 * What comes back to people who have looked at other homes and not changed the search there: the list as long and sorted as
 * it was.
 */
export function restoreForSale(
  before: MobileSearchState,
  { filters, answered }: MobileSearchState,
): Partial<MobileSearchState> {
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
  };
}
