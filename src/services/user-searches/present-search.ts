import { combineLatest, distinctUntilChanged, map } from 'rxjs';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';
import { mobileSearchQuery } from '../mobile-search/mobile-search-query';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { toWholeSearch } from '../mobile-search/whole-search';
import { userSearchesQuery } from './user-searches-query';

/** Whether what is searched for now is saved: a saved search was opened, and nothing of it has changed since. */
export const isPresentSearchSaved$ = combineLatest([
  userSearchesQuery.activeSearch$,
  mobileSearchQuery.filters$,
]).pipe(
  map(([active, filters]) => isSavedAs(active, filters)),
  distinctUntilChanged(),
);

export function isPresentSearchSaved(): boolean {
  return isSavedAs(userSearchesQuery.getActiveSearch(), mobileSearchStore.value.filters);
}

export function toQuery(filters: SearchFilters): SavedSearchQuery {
  return { ...searchFiltersToSearchQuery(filters), ...rentLimits(filters) };
}

/** The first search that asks for the same homes. */
export function findByQuery(
  searches: readonly UserSearch[],
  query: SavedSearchQuery,
): UserSearch | undefined {
  // The ground floor has the number 0, which the comparison takes for no floor at all.
  const onSameFloor = searches.filter((search) => search.query.floorMax === query.floorMax);
  return findUserSearchByQuery(onSameFloor, { query });
}

function isSavedAs(active: UserSearch | undefined, filters: SearchFilters): boolean {
  if (!active?.isSaved) return false;
  const { sortBy, sortAscending } = filters;
  // Sorted otherwise, they are the same homes.
  const saved = toQuery({ ...toWholeSearch(userSearchToSearchFilters(active)), sortBy, sortAscending });
  return findByQuery([{ ...active, query: saved }], toQuery(filters)) !== undefined;
}
