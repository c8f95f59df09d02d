import {
  catchError,
  defer,
  EMPTY,
  filter,
  from,
  merge,
  retry,
  type Subscription,
  skip,
  switchMap,
  timer,
} from 'rxjs';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { userTokensService } from '@/data-access/user/user-tokens-service';
import { push } from '@/platform/push/push';
import { writeLocalStorage } from '../../mobile-utils/local-storage';

const FIRST_PAUSE_MS = 1000;
const MOST_RETRIES = 7;

let registrations: Subscription | undefined;

/** Has the user's notifications sent to this device. */
export function registerDevice(): void {
  registrations?.unsubscribe();
  // The backend keeps a device for one user, so the next one who signs in has to be told to it, also while the
  // question for permission is still open.
  registrations = merge(from(askPermission()).pipe(filter(Boolean)), signIns$)
    .pipe(switchMap(() => token$))
    .subscribe((token) => {
      console.log('[useNotificationsHandler] Device token: ', `…${token.slice(-4)}`);
      userTokensService.store(token);
      // Signing out reads it, to have no more sent.
      writeLocalStorage('messaging', token);
    });
}

/** It is only about showing messages, and may be given later: any answer will do. */
async function askPermission() {
  try {
    await push.requestPermission();
    return true;
  } catch (error) {
    console.log('Permission denied!', error);
    return false;
  }
}

const signIns$ = userQuery.status$.pipe(
  skip(1),
  filter((status) => status === UserStatus.LoggedIn),
);

/** An iPhone has none to give until Apple has answered it, which may be a while after the start. */
const token$ = defer(() => push.getToken()).pipe(
  retry({ count: MOST_RETRIES, delay: (_error, count) => timer(FIRST_PAUSE_MS * 2 ** (count - 1)) }),
  catchError((error) => {
    console.log('[useNotificationsHandler] Failed to get the device token due to:', error);
    return EMPTY;
  }),
  filter((token) => token !== null),
);
