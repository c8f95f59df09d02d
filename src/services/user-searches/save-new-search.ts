import { concat, filter, find, map, type Observable, of, switchMap, take, tap, timer } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { askAgain } from '@/data-access/utils/ask-again';
import type { UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { settings } from '@/settings';
import { backendSearches } from './backend-searches';
import { asWanted } from './search-wishes';
import { userSearchesStore } from './user-searches-store';

const STARTED_AT = new Date();

/** When the last attempt has failed, by the search's id on the device. */
const failedAttempts = new Map<string, Date>();

/** Gives the id at the backend. Nothing is saved twice because an answer was lost, or the app ended before it came. */
export function saveNewSearch(search: UserSearch): Observable<string> {
  const { searchID, ...content } = search;
  const attemptedUntil = failedAttempts.get(searchID) ?? endOfEarlierStart(search);
  const sent$ = attemptedUntil ? findSent(search, attemptedUntil) : of(undefined);
  return sent$.pipe(
    switchMap((sent) =>
      // People may have changed it since.
      sent
        ? usersService.saveSearch({ ...search, searchID: sent.searchID })
        : usersService.storeSearch(content as UserSearch),
    ),
    map((saved) => {
      if (!saved?.searchID) throw new Error('The answer holds no saved search');
      return saved.searchID;
    }),
    tap({ error: () => failedAttempts.set(searchID, new Date()) }),
  );
}

/** What people asked for before this start may have been on its way when the app ended, or is so in another tab. */
function endOfEarlierStart({ updatedAt }: UserSearch) {
  const askedAt = new Date(updatedAt ?? 0);
  return askedAt < STARTED_AT ? new Date(askedAt.getTime() + settings.requestTimeoutMs) : undefined;
}

/** As long as an earlier attempt lasts, the backend may still get the search by it. */
function findSent(search: UserSearch, attemptedUntil: Date): Observable<UserSearch | undefined> {
  const isFetched$ = backendSearches.areFetched$.pipe(filter(Boolean), take(1));
  const isFetchedAnew$ = timer(attemptedUntil).pipe(switchMap(() => askAgain(() => backendSearches.fetch())));
  return concat(isFetched$, isFetchedAnew$).pipe(
    map(() => findUserSearchByQuery(keptSearches(), search)),
    find(Boolean),
  );
}

/** One that is being deleted is not the one. */
function keptSearches() {
  const { savedSearches, ...wishes } = userSearchesStore.value;
  return asWanted(savedSearches, wishes);
}
