import type { UserSearchStats } from '@/data-access/user/user-search-stats';
import { createStore } from '@/state/entity-store';

export type HomeState = {
  /** The newest few of all searches, recent and saved. */
  latestSearches: readonly UserSearchStats[];
  /** The newest few of the saved searches. */
  savedSearches: readonly UserSearchStats[];
};

export const homeStore = createStore<HomeState>({
  name: 'appHome',
  initialState: { latestSearches: [], savedSearches: [] },
});
