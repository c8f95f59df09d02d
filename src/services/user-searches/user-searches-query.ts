import { map } from 'rxjs';
import type { UserSearch } from '@/domain/search/user-search';
import { type UserSearchesState, userSearchesStore } from './user-searches-store';

export class UserSearchesQuery {
  readonly activeSearchId$ = userSearchesStore.select(({ activeSearchId }) => activeSearchId);
  readonly isActiveSearchSaved$ = userSearchesStore.select(({ isActiveSearchSaved }) => isActiveSearchSaved);
  /** Absent also when the active search has left its list. */
  readonly activeSearch$ = userSearchesStore.select(findActiveSearch);
  readonly unsavedSearches$ = userSearchesStore
    .select(({ unsavedSearches }) => unsavedSearches)
    .pipe(map(withoutSaved));
  readonly savedSearches$ = userSearchesStore.select(({ savedSearches }) => savedSearches);
  /** Recent searches, then saved ones: a search that moves from one list to the other is never in both. */
  readonly allSearches$ = userSearchesStore
    .selectProps('unsavedSearches', 'savedSearches')
    .pipe(map(({ unsavedSearches, savedSearches }) => [...withoutSaved(unsavedSearches), ...savedSearches]));
  readonly ui = { activeTab$: userSearchesStore.select(({ ui }) => ui.activeTab) };

  getValue(): UserSearchesState {
    return userSearchesStore.value;
  }

  getActiveSearch(): UserSearch | undefined {
    return findActiveSearch(userSearchesStore.value);
  }
}

function withoutSaved(searches: readonly UserSearch[]) {
  return searches.filter(({ isSaved }) => !isSaved);
}

function findActiveSearch(state: UserSearchesState): UserSearch | undefined {
  const { activeSearchId, isActiveSearchSaved, savedSearches, unsavedSearches } = state;
  if (!activeSearchId) return undefined;
  const searches = isActiveSearchSaved ? savedSearches : unsavedSearches;
  return searches.find(({ searchID }) => searchID === activeSearchId);
}

export const userSearchesQuery = new UserSearchesQuery();
