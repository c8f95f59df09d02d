import { combineLatest, distinctUntilChanged, map } from 'rxjs';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import { boundsAtZero } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';
import { mobileSearchQuery } from '../mobile-search/mobile-search-query';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { toWholeSearch } from '../mobile-search/whole-search';
import { savedAsWanted } from './search-wishes';
import { userSearchesQuery } from './user-searches-query';
import { userSearchesStore } from './user-searches-store';

/** The saved search that asks for the same homes as the present one, whichever way people came to them. */
export function findPresentSavedSearch(): UserSearch | undefined {
  return findSaved(savedAsWanted(userSearchesStore.value), mobileSearchStore.value.filters);
}

export const isPresentSearchSaved$ = combineLatest([
  userSearchesQuery.savedSearches$,
  mobileSearchQuery.filters$,
]).pipe(
  map(([saved, filters]) => findSaved(saved, filters) !== undefined),
  distinctUntilChanged(),
);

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

function findSaved(saved: readonly UserSearch[], filters: SearchFilters): UserSearch | undefined {
  const found = findByQuery(saved.map(asAskedHere), toUnsorted(filters));
  return found && saved.find(({ searchID }) => searchID === found.searchID);
}

const askedHere = new WeakMap<UserSearch, UserSearch>();

/** Whoever has written it. There may be a thousand, and each filter that changes is compared with all. */
function asAskedHere(search: UserSearch): UserSearch {
  const known = askedHere.get(search);
  if (known) return known;
  const asked = { ...search, query: toUnsorted(toWholeSearch(userSearchToSearchFilters(search))) };
  askedHere.set(search, asked);
  return asked;
}

/** Sorted otherwise, they are the same homes. */
function toUnsorted(filters: SearchFilters): SavedSearchQuery {
  return { ...toQuery(filters), sortBy: undefined, sortAscending: undefined };
}
