import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import { boundsAtZero } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery, queryText } from '@/domain/shared-utils/find-user-search-by-query';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';
import { toWholeSearch } from '../mobile-search/whole-search';

export function toQuery(filters: SearchFilters): SavedSearchQuery {
  return { ...searchFiltersToSearchQuery(filters), ...rentLimits(filters) };
}

/** The first search that asks for the same homes. */
export function findByQuery(
  searches: readonly UserSearch[],
  query: SavedSearchQuery,
): UserSearch | undefined {
  const alike = searches.filter((search) => boundsAtZero(search.query) === boundsAtZero(query));
  return findUserSearchByQuery(alike, { query });
}

/** The same for all searches that find the same homes, however these are sorted. */
export function homesKey(filters: SearchFilters): string {
  const query = { ...toQuery(filters), sortBy: undefined, sortAscending: undefined };
  return `${queryText(query)} ${boundsAtZero(query)}`;
}

const keys = new WeakMap<UserSearch, string>();

/** Whoever has written it. There may be a thousand, and each filter that changes is compared with all. */
export function homesKeyOf(search: UserSearch): string {
  const known = keys.get(search);
  if (known) return known;
  const key = homesKey(toWholeSearch(userSearchToSearchFilters(search)));
  keys.set(search, key);
  return key;
}
