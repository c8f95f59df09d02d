import type { UserSearch } from '@/domain/search/user-search';
import { createStore } from '@/state/entity-store';

export type SaveSearchState = {
  /** The sheet's own copy of what is being saved or edited. */
  search: UserSearch | undefined;
  /** Opened for a search that is being saved now. */
  isNew: boolean;
  /** Opened for a search that was saved before. */
  isSaved: boolean;
  /** The name in the sheet as long as it is not confirmed. */
  typedName: string | undefined;
  ui: {
    isModalOpen: boolean;
    /** The button above the results has its label. */
    isLargeHeaderButton: boolean;
    confirmDeleteModal: boolean;
  };
};

export const saveSearchInitialState: SaveSearchState = {
  search: undefined,
  isNew: false,
  isSaved: false,
  typedName: undefined,
  ui: { isModalOpen: false, isLargeHeaderButton: false, confirmDeleteModal: false },
};

export const saveSearchStore = createStore<SaveSearchState>({
  name: 'saveSearchMobile',
  initialState: saveSearchInitialState,
});
