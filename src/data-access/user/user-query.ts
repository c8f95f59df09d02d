import { distinctUntilChanged } from 'rxjs';
import type { KnownConsent } from '@/api-client/records/user';
import { userStore } from './user-store';

export class UserQuery {
  readonly user$ = userStore.select(({ user }) => user);
  readonly status$ = userStore.select(({ status }) => status);
  readonly isLoading$ = userStore.select(({ isLoading }) => isLoading);
  /** It is read again and again, mostly without a change. */
  readonly consent$ = userStore.select(({ consent }) => consent).pipe(distinctUntilChanged(isSameConsent));
  readonly error$ = userStore.select(({ error }) => error);
  readonly errorCode$ = userStore.select(({ errorCode }) => errorCode);
  readonly searches$ = userStore.select(({ searches }) => searches);
}

function isSameConsent(one?: KnownConsent, other?: KnownConsent) {
  return !one === !other && one?.searches === other?.searches && one?.favorites === other?.favorites;
}

export const userQuery = new UserQuery();
