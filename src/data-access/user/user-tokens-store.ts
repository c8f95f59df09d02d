import { createStore } from '@/state/entity-store';

type UserTokensState = {
  /** Whether the last removal was confirmed; false also for a lost request. Absent before the first one, and while one is under way. */
  deleted?: boolean;
};

export const userTokensStore = createStore<UserTokensState>({
  name: 'userTokens',
  initialState: { deleted: undefined },
});
