import { filter, type Subscription, skip } from 'rxjs';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { userTokensService } from '@/data-access/user/user-tokens-service';
import { push } from '@/platform/push/push';
import { writeLocalStorage } from '../local-storage';

/** Has the user's notifications sent to this device. */
export async function registerDevice(): Promise<void> {
  try {
    await push.requestPermission();
  } catch (error) {
    console.log('Permission denied!', error);
    return;
  }
  try {
    // The permission is only about showing messages, and may be given later.
    const token = await push.getToken();
    if (!token) return;
    console.log('[useNotificationsHandler] Device token: ', `…${token.slice(-4)}`);
    userTokensService.store(token);
    // Signing out reads it, to have no more sent.
    await writeLocalStorage('messaging', token);
    registerAtSignIn(token);
  } catch (error) {
    console.log('[useNotificationsHandler] Failed to get the device token due to:', error);
  }
}

let signIns: Subscription | undefined;

/** The backend keeps a device for one user, so the next one who signs in has to be told to it. */
function registerAtSignIn(token: string) {
  signIns?.unsubscribe();
  signIns = userQuery.status$
    .pipe(
      skip(1),
      filter((status) => status === UserStatus.LoggedIn),
    )
    .subscribe(() => userTokensService.store(token));
}
