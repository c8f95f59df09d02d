import { combineLatest, distinctUntilChanged, map } from 'rxjs';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { mobileSearchQuery } from '../mobile-search/mobile-search-query';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { homesKey, homesKeyOf } from './homes-key';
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

function findSaved(saved: readonly UserSearch[], filters: SearchFilters): UserSearch | undefined {
  const wanted = homesKey(filters);
  return saved.find((search) => homesKeyOf(search) === wanted);
}
