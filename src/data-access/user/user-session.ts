import { EMPTY, exhaustMap, filter, type Observable, startWith, switchMap, take } from 'rxjs';
import { whenConnected } from '@/data-access/utils/when-connected';
import { UserStatus } from './user';
import { userQuery } from './user-query';

/** Does the work anew for everyone who signs in, and leaves it when they sign out: a late answer reaches nobody. */
export function whileSignedIn<Result>(work: () => Observable<Result>): Observable<Result> {
  return userQuery.status$.pipe(switchMap((status) => (status === UserStatus.LoggedIn ? work() : EMPTY)));
}

/** Does the work once for everyone who signs in. If it gives nothing, it is done again at each sign of `retry$`. */
export function oncePerSignIn(
  work: () => Observable<unknown>,
  retry$: Observable<void>,
): Observable<unknown> {
  return whileSignedIn(() => retry$.pipe(whenConnected, startWith(undefined), exhaustMap(work), take(1)));
}

/**
 * Tells each time that nobody is signed in any more, and when nobody was at start. Whoever keeps something of a
 * user lets go of it then: the next one who signs in must not see it.
 */
export const signedOut$ = userQuery.status$.pipe(filter((status) => status === UserStatus.Anonymous));
