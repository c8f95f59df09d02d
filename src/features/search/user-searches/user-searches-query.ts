import { map, type Observable } from 'rxjs';
import type { UserSearch } from '@/domain/search/user-search';
import {
  type UserSearchesState,
  type UserSearchesStore,
  type UserSearchesTab,
  userSearchesStore,
} from './user-searches-store';

export class UserSearchesQuery {
  readonly activeSearchId$: Observable<string | undefined>;
  readonly isActiveSearchSaved$: Observable<boolean>;
  /** Absent also when the active search has left its list. */
  readonly activeSearch$: Observable<UserSearch | undefined>;
  readonly unsavedSearches$: Observable<readonly UserSearch[]>;
  readonly savedSearches$: Observable<readonly UserSearch[]>;
  /** Recent searches, then saved ones: a search that moves from one list to the other is never in both. */
  readonly allSearches$: Observable<readonly UserSearch[]>;
  readonly ui: { activeTab$: Observable<UserSearchesTab> };

  constructor(private readonly store: UserSearchesStore) {
    this.activeSearchId$ = store.select(({ activeSearchId }) => activeSearchId);
    this.isActiveSearchSaved$ = store.select(({ isActiveSearchSaved }) => isActiveSearchSaved);
    this.activeSearch$ = store.select(findActiveSearch);
    this.unsavedSearches$ = store.select(({ unsavedSearches }) => unsavedSearches).pipe(map(withoutSaved));
    this.savedSearches$ = store.select(({ savedSearches }) => savedSearches);
    this.allSearches$ = store
      .selectProps('unsavedSearches', 'savedSearches')
      .pipe(
        map(({ unsavedSearches, savedSearches }) => [...withoutSaved(unsavedSearches), ...savedSearches]),
      );
    this.ui = { activeTab$: store.select(({ ui }) => ui.activeTab) };
  }

  getValue(): UserSearchesState {
    return this.store.value;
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

export const userSearchesQuery = new UserSearchesQuery(userSearchesStore);
