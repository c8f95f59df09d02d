import type { Observable } from 'rxjs';
import type { UserConsent } from '@/api-client/records/user';
import type { User, UserStatus } from './user';
import type { UserSearchStats } from './user-search-stats';
import { type UserStore, userStore } from './user-store';

export class UserQuery {
  readonly user$: Observable<User | undefined>;
  readonly status$: Observable<UserStatus>;
  readonly isLoading$: Observable<boolean>;
  readonly consent$: Observable<UserConsent | undefined>;
  readonly error$: Observable<string | undefined>;
  readonly errorCode$: Observable<string | undefined>;
  readonly searches$: Observable<Readonly<Record<string, UserSearchStats>>>;

  constructor(store: UserStore) {
    this.user$ = store.select(({ user }) => user);
    this.status$ = store.select(({ status }) => status);
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.consent$ = store.select(({ consent }) => consent);
    this.error$ = store.select(({ error }) => error);
    this.errorCode$ = store.select(({ errorCode }) => errorCode);
    this.searches$ = store.select(({ searches }) => searches);
  }
}

export const userQuery = new UserQuery(userStore);
