import { readUserSearches } from '@/data-access/user/conversions/read-user-searches';
import type { UserSearch } from '@/domain/search/user-search';
import { asyncStorageStrategy } from '@/foundation/mobile-utils/async-storage-strategy';
import { createStore } from '@/state/entity-store';
import { persistStore } from '@/state/persist-store';
import { mergeWishes, type SearchWish } from './search-wishes';
import { mergeSearches } from './user-search-lists';

export type UserSearchesTab = 'latest_searches' | 'saved_searches';

export type UserSearchesState = {
  /** Those of the signed-in user, as the backend has them. */
  savedSearches: readonly UserSearch[];
  /** What people want of them and the backend has not taken yet, oldest first. */
  wishes: readonly SearchWish[];
  /** Recent searches, which never leave the device. */
  unsavedSearches: readonly UserSearch[];
  /** The search that the user is running now; its entry may have been deleted since. */
  activeSearchId?: string;
  /** In which of the two lists the active search is. */
  isActiveSearchSaved: boolean;
  ui: { activeTab: UserSearchesTab };
};

const initialState: UserSearchesState = {
  savedSearches: [],
  wishes: [],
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
  source: ({ savedSearches, wishes, unsavedSearches, ui }) => ({
    savedSearches,
    wishes,
    unsavedSearches,
    ui,
  }),
  takeOver: ({ savedSearches = [], wishes = [], unsavedSearches = [], ui }, held, known) => ({
    unsavedSearches: mergeSearches(
      held.unsavedSearches,
      known.unsavedSearches ?? [],
      readUserSearches(unsavedSearches),
    ),
    wishes: mergeWishes(held.wishes, known.wishes ?? [], readWishes(wishes)),
    // The backend tells of these, and until it does those of the last time are shown.
    ...(held.savedSearches === initialState.savedSearches && {
      savedSearches: readUserSearches(savedSearches),
    }),
    ...(held.ui === initialState.ui && ui && { ui }),
  }),
});

function readWishes(wishes: readonly SearchWish[]): SearchWish[] {
  return wishes.flatMap((wish) => readUserSearches([wish?.search]).map((search) => ({ ...wish, search })));
}
