import { userStore } from './user-store';

export class UserQuery {
  readonly user$ = userStore.select(({ user }) => user);
  readonly status$ = userStore.select(({ status }) => status);
  readonly isLoading$ = userStore.select(({ isLoading }) => isLoading);
  readonly consent$ = userStore.select(({ consent }) => consent);
  readonly error$ = userStore.select(({ error }) => error);
  readonly errorCode$ = userStore.select(({ errorCode }) => errorCode);
  readonly searches$ = userStore.select(({ searches }) => searches);
}

export const userQuery = new UserQuery();
