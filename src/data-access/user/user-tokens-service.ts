import { of, Subject, switchMap } from 'rxjs';
import { createUsersApi } from '@/api-client/setup/factories';
import { ifGone } from '@/data-access/utils/if-gone';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest } from '@/data-access/utils/sent-request';
import { setProp } from '@/state/entity-store';
import { userTokensStore } from './user-tokens-store';

const DELETED = 204;

/**
 * Tells the backend which devices get the signed-in user's push messages. Of several tokens in a row
 * only the answer to the last one counts.
 */
export class UserTokensService {
  private readonly usersApi = createUsersApi();

  private readonly store$ = new Subject<string>();
  private readonly delete$ = new Subject<string>();

  constructor() {
    this.doStore();
    this.doDelete();
  }

  store(token: string): void {
    this.store$.next(token);
  }

  delete(token: string): void {
    // Removing a second token must be heard as well, though its outcome may be the same.
    this.setDeleted(undefined);
    this.delete$.next(token);
  }

  private doStore() {
    this.store$
      .pipe(
        switchMap((token) =>
          sentRequest(this.usersApi.putUserToken({ userTokenBody: { token } })).pipe(
            logFailure('log', 'Failed to store user token due to:'),
          ),
        ),
      )
      .subscribe((answer) => {
        if (answer.status === 200) console.log('Device token stored successfully.');
        else console.log('Failed to store user token due to:', answer);
      });
  }

  private doDelete() {
    this.delete$
      .pipe(
        switchMap((token) =>
          sentRequest(this.usersApi.deleteUserToken({ userTokenBody1: { token } })).pipe(
            // A device that the backend does not know gets no messages either, and its user has to get out.
            ifGone(() => of({ status: DELETED })),
            logFailure('log', 'Failed to delete user token due to:', undefined),
          ),
        ),
      )
      .subscribe((answer) => {
        const isDeleted = answer?.status === DELETED;
        if (isDeleted) console.log('Device token deleted successfully.');
        else if (answer) console.log('Failed to delete user token due to:', answer);
        this.setDeleted(isDeleted);
      });
  }

  private setDeleted(deleted?: boolean) {
    userTokensStore.update(setProp('deleted', deleted));
  }
}

export const userTokensService = new UserTokensService();
