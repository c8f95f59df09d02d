import type { UserSearch } from '@/domain/search/user-search';
import { asyncStorageStrategy } from '@/foundation/mobile-utils/async-storage-strategy';
import { createStore } from '@/state/entity-store';
import { persistStore } from '@/state/persist-store';

export type UserSearchesTab = 'latest_searches' | 'saved_searches';

export type UserSearchesState = {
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

export const userSearchesStore = createStore<UserSearchesState>({
  name: 'userSearches',
  initialState: {
    savedSearches: [],
    unsavedSearches: [],
    activeSearchId: undefined,
    isActiveSearchSaved: false,
    ui: { activeTab: 'latest_searches' },
  },
});

/** After a restart no search is active. */
export const userSearchesPersist = persistStore(userSearchesStore, {
  key: 'userSearches@store',
  storage: asyncStorageStrategy,
  source: ({ savedSearches, unsavedSearches, ui }) => ({ savedSearches, unsavedSearches, ui }),
});
