import { readUserSearches } from '@/data-access/user/conversions/read-user-searches';
import type { UserSearch } from '@/domain/search/user-search';
import { asyncStorageStrategy } from '@/foundation/mobile-utils/async-storage-strategy';
import { createStore } from '@/state/entity-store';
import { persistStore } from '@/state/persist-store';
import { asWanted, NO_WISHES, type SearchWishes } from './search-wishes';
import { mergeSearches } from './user-search-lists';

export type UserSearchesTab = 'latest_searches' | 'saved_searches';

export type UserSearchesState = SearchWishes & {
  /** Those of the signed-in user, as the backend has them. */
  savedSearches: readonly UserSearch[];
  /** Recent searches, which never leave the device. */
  unsavedSearches: readonly UserSearch[];
  /** The search that the user is running now; its entry may have been deleted since. */
  activeSearchId?: string;
  /** In which of the two lists the active search is. */
  isActiveSearchSaved: boolean;
  ui: { activeTab: UserSearchesTab };
};

const initialState: UserSearchesState = {
  ...NO_WISHES,
  savedSearches: [],
  unsavedSearches: [],
  activeSearchId: undefined,
  isActiveSearchSaved: false,
  ui: { activeTab: 'latest_searches' },
};

export const userSearchesStore = createStore({ name: 'userSearches', initialState });

/** After a restart no search is active. Tabs of a browser share the recent searches. */
export const userSearchesPersist = persistStore(userSearchesStore, {
  key: 'userSearches@store',
  storage: asyncStorageStrategy,
  source: ({
    savedSearches,
    unsavedSearches,
    searchesBeingSaved,
    searchesBeingChanged,
    searchesBeingDeleted,
    ui,
  }) => ({
    savedSearches,
    unsavedSearches,
    searchesBeingSaved,
    searchesBeingChanged,
    searchesBeingDeleted,
    ui,
  }),
  takeOver: ({ savedSearches = [], unsavedSearches = [], ui, ...wishes }, held, known) => ({
    unsavedSearches: mergeSearches(
      held.unsavedSearches,
      known.unsavedSearches ?? [],
      readUserSearches(unsavedSearches),
    ),
    // What another tab begins to save later on is its own matter.
    ...(!known.searchesBeingSaved && {
      searchesBeingSaved: [...readUserSearches(leftToSave(wishes)), ...held.searchesBeingSaved],
    }),
    // The backend tells of these, and until it does those of the last time are shown.
    ...(held.savedSearches === initialState.savedSearches && {
      savedSearches: readUserSearches(savedSearches),
    }),
    ...(held.ui === initialState.ui && ui && { ui }),
  }),
});

/** "Din søgning er gemt" was said at once. What the app could not do before it ended is done at its next start. */
function leftToSave(wishes: Partial<SearchWishes>) {
  const { searchesBeingSaved, ...changes } = { ...NO_WISHES, ...wishes };
  return asWanted(searchesBeingSaved, changes);
}
