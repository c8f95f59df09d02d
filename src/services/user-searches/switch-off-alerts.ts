import { distinctUntilChanged, EMPTY, filter, map, switchMap, take } from 'rxjs';
import { userQuery } from '@/data-access/user/user-query';
import { whileSignedIn } from '@/data-access/user/user-session';
import { isNotNullOrUndefined } from '@/domain/shared-utils/is-not-null-or-undefined';
import { backendSearches } from './backend-searches';
import { savedSearches } from './saved-searches';

/** Without consent there must be no news about saved searches. */
export function switchOffAlertsWithoutConsent() {
  const isAllowed$ = userQuery.consent$.pipe(
    isNotNullOrUndefined(),
    // An incomplete profile is no withdrawal.
    map(({ searches }) => searches !== false),
    distinctUntilChanged(),
  );
  // What was left on the device may be older than what the backend has, and would overwrite it.
  const areKnown$ = backendSearches.areFetched$.pipe(filter(Boolean), take(1));
  whileSignedIn(() => isAllowed$.pipe(switchMap((isAllowed) => (isAllowed ? EMPTY : areKnown$)))).subscribe(
    () => savedSearches.silence(),
  );
}
