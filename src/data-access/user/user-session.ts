import { EMPTY, filter, type Observable, switchMap } from 'rxjs';
import { UserStatus } from './user';
import { userQuery } from './user-query';

/** Does the work anew for everyone who signs in, and leaves it when they sign out: a late answer reaches nobody. */
export function whileSignedIn<Result>(work: () => Observable<Result>): Observable<Result> {
  return userQuery.status$.pipe(switchMap((status) => (status === UserStatus.LoggedIn ? work() : EMPTY)));
}

/**
 * Tells each time that nobody is signed in any more, and when nobody was at start. Whoever keeps something of a
 * user lets go of it then: the next one who signs in must not see it.
 */
export const signedOut$ = userQuery.status$.pipe(filter((status) => status === UserStatus.Anonymous));
