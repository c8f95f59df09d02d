import { distinctUntilChanged, map } from 'rxjs';
import type { UserSearch } from '@/domain/search/user-search';
import { homesKeyOf } from './homes-key';
import { dueWishes, isWished, savedAsWanted } from './search-wishes';
import { sortSearches } from './user-search-lists';
import { type UserSearchesState, userSearchesStore } from './user-searches-store';

export class UserSearchesQuery {
  readonly activeSearchId$ = userSearchesStore.select(({ activeSearchId }) => activeSearchId);
  readonly isActiveSearchSaved$ = userSearchesStore.select(({ isActiveSearchSaved }) => isActiveSearchSaved);
  /** Absent also when the active search has left its list. */
  readonly activeSearch$ = userSearchesStore.select(findActiveSearch);
  readonly unsavedSearches$ = userSearchesStore
    .selectProps('unsavedSearches', 'wishes')
    .pipe(map(recentSearches));
  /** As people want them, whatever the backend has taken of it yet. */
  readonly savedSearches$ = userSearchesStore
    .selectProps('savedSearches', 'wishes')
    .pipe(map(savedAsWanted), distinctUntilChanged());
  /** Recent searches, then saved ones: none is listed twice, though people may have come to a saved one by another road. */
  readonly allSearches$ = userSearchesStore.selectProps('unsavedSearches', 'savedSearches', 'wishes').pipe(
    map((state) => {
      const saved = savedAsWanted(state);
      const savedKeys = new Set(saved.map(homesKeyOf));
      const recent = recentSearches(state);
      const recentByKey = new Map(recent.map((search) => [homesKeyOf(search), search]));
      return [
        ...recent.filter((search) => !savedKeys.has(homesKeyOf(search))),
        ...saved.map((search) => withLatestUse(search, recentByKey.get(homesKeyOf(search)))),
      ];
    }),
  );
  /** What the backend is being asked for. */
  readonly dueWishes$ = userSearchesStore.select(({ wishes }) => wishes).pipe(map(dueWishes));
  readonly ui = { activeTab$: userSearchesStore.select(({ ui }) => ui.activeTab) };

  getValue(): UserSearchesState {
    return userSearchesStore.value;
  }

  getActiveSearch(): UserSearch | undefined {
    return findActiveSearch(userSearchesStore.value);
  }
}

/** Until they signed in, people may have used a saved search as a recent one. */
function withLatestUse(saved: UserSearch, recent: UserSearch | undefined): UserSearch {
  const [latest] = recent ? sortSearches([saved, recent]) : [saved];
  return latest === recent ? { ...saved, updatedAt: recent?.updatedAt } : saved;
}

function recentSearches({ unsavedSearches, wishes }: Pick<UserSearchesState, 'unsavedSearches' | 'wishes'>) {
  return unsavedSearches.filter((search) => !search.isSaved && !isWished(wishes, 'save', search));
}

function findActiveSearch(state: UserSearchesState): UserSearch | undefined {
  const { activeSearchId, isActiveSearchSaved, savedSearches, unsavedSearches } = state;
  if (!activeSearchId) return undefined;
  const searches = isActiveSearchSaved ? savedSearches : unsavedSearches;
  return searches.find(({ searchID }) => searchID === activeSearchId);
}

export const userSearchesQuery = new UserSearchesQuery();
