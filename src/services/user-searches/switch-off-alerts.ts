import {
  catchError,
  combineLatest,
  concatMap,
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  merge,
  type Observable,
  switchMap,
  take,
  toArray,
} from 'rxjs';
import { userQuery } from '@/data-access/user/user-query';
import { whileSignedIn } from '@/data-access/user/user-session';
import { usersService } from '@/data-access/user/users-service';
import type { UserSearch } from '@/domain/search/user-search';
import { isNotNullOrUndefined } from '@/domain/shared-utils/is-not-null-or-undefined';
import { setProp } from '@/state/entity-store';
import { backendSearches } from './backend-searches';
import { SEARCH_WISHES } from './search-wishes';
import { updateSearches } from './user-search-lists';
import { userSearchesStore } from './user-searches-store';

/** Without consent there must be no news about saved searches. */
export function switchOffAlertsWithoutConsent() {
  const isAllowed$ = userQuery.consent$.pipe(
    isNotNullOrUndefined(),
    // An incomplete profile is no withdrawal.
    map(({ searches }) => searches !== false),
    distinctUntilChanged(),
  );
  // What was left on the device may be older than what the backend has, and would overwrite it. So would a search that
  // is being changed right now.
  const areKnown$ = combineLatest([backendSearches.areFetched$, hasNoWishes$]).pipe(
    filter(([areFetched, hasNoWishes]) => areFetched && hasNoWishes),
    take(1),
  );
  whileSignedIn(() =>
    isAllowed$.pipe(
      switchMap((isAllowed) => (isAllowed ? EMPTY : areKnown$)),
      concatMap(switchOffAlerts),
    ),
  ).subscribe((silenced) =>
    backendSearches.take(
      setProp('searchesBeingSilenced', []),
      setProp('savedSearches', (held) =>
        silenced.reduce((searches, search) => updateSearches(searches, search.searchID, () => search), held),
      ),
    ),
  );
}

const hasNoWishes$ = userSearchesStore.select((state) =>
  SEARCH_WISHES.every((kind) => state[kind].length === 0),
);

/** Gives those that the backend has taken. */
function switchOffAlerts(): Observable<UserSearch[]> {
  const silenced = userSearchesStore.value.savedSearches
    .filter(({ metadata: { subscribe } }) => subscribe?.email || subscribe?.pushNotification)
    .map((search) => ({
      ...search,
      metadata: { ...search.metadata, subscribe: { email: false, pushNotification: false } },
    }));
  userSearchesStore.update(setProp('searchesBeingSilenced', silenced));
  const requests = silenced.map((search) =>
    usersService.saveSearch(search).pipe(
      map(() => search),
      catchError(() => EMPTY),
    ),
  );
  return merge(...requests).pipe(toArray());
}
