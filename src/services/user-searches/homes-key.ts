import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import { boundsAtZero } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { queryText } from '@/domain/shared-utils/find-user-search-by-query';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';
import { toWholeSearch } from '../mobile-search/whole-search';

export function toQuery(filters: SearchFilters): SavedSearchQuery {
  return { ...searchFiltersToSearchQuery(filters), ...rentLimits(filters) };
}

/** The same for all searches that find the same homes, however these are sorted. */
export function homesKey(filters: SearchFilters): string {
  return keyOf({ ...toQuery(filters), sortBy: undefined, sortAscending: undefined });
}

/** Around people, a recent search means where they are, so none is another one for its place. */
export function recentKey({ radius, ...filters }: SearchFilters): string {
  const centerPoint = { latitude: 0, longitude: 0 };
  return homesKey({ ...filters, radius: radius && { ...radius, centerPoint } });
}

/** Whoever has written the search. */
export const homesKeyOf = rememberKeys(homesKey);
export const recentKeyOf = rememberKeys(recentKey);

/** There may be a thousand searches, and each filter that changes is compared with all. */
function rememberKeys(toKey: (filters: SearchFilters) => string) {
  const keys = new WeakMap<UserSearch, string>();
  return (search: UserSearch): string => {
    const key = keys.get(search) ?? toKey(toWholeSearch(userSearchToSearchFilters(search)));
    keys.set(search, key);
    return key;
  };
}

function keyOf(query: SavedSearchQuery) {
  return `${queryText(query)} ${boundsAtZero(query)}`;
}
