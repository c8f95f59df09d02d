import type { KnownConsent } from '@/api-client/records/user';
import { createStore } from '@/state/entity-store';
import { type User, UserStatus } from './user';
import type { UserSearchStats } from './user-search-stats';

export type UserState = {
  user?: User;
  status: UserStatus;
  /** Shared by all operations with the identity service: the latest one to write wins. */
  isLoading: boolean;
  error?: string;
  errorCode?: string;
  /** Absent until the profile has been read. */
  consent?: KnownConsent;
  /** By the id of the search. */
  searches: Readonly<Record<string, UserSearchStats>>;
};

/** Who is signed in. Only the users service writes it. */
export const userStore = createStore<UserState>({
  name: 'user',
  initialState: {
    user: undefined,
    searches: {},
    status: UserStatus.Pending,
    isLoading: false,
    error: '',
    errorCode: '',
  },
});
