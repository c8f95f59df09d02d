import { concat, EMPTY, filter, find, map, type Observable, of, switchMap, take, tap, timer } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { askAgain } from '@/data-access/utils/ask-again';
import type { UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { settings } from '@/settings';
import { backendSearches } from './backend-searches';
import { asWanted } from './search-wishes';
import { isIn } from './user-search-lists';
import { userSearchesStore } from './user-searches-store';

const STARTED_AT = new Date();

type Attempt = {
  /** When it has ended. */
  until: Date;
  /** What was saved before, and cannot come of it. */
  known: readonly UserSearch[];
};

/** The last one that has failed, by the search's id on the device. */
const failedAttempts = new Map<string, Attempt>();

/** Gives the id at the backend. Nothing is saved twice because an answer was lost, or the app ended before it came. */
export function saveNewSearch(search: UserSearch): Observable<string> {
  const { searchID, ...content } = search;
  const attempt = failedAttempts.get(searchID) ?? attemptOfEarlierStart(search);
  const { savedSearches: known } = userSearchesStore.value;
  const sent$ = attempt ? findSent(search, attempt) : of(undefined);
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
    tap({ error: () => failedAttempts.set(searchID, { until: new Date(), known: attempt?.known ?? known }) }),
  );
}

/** What people asked for before this start may have been on its way when the app ended, or is so in another tab. */
function attemptOfEarlierStart({ updatedAt }: UserSearch): Attempt | undefined {
  const askedAt = new Date(updatedAt ?? 0);
  if (askedAt >= STARTED_AT) return undefined;
  return {
    until: new Date(askedAt.getTime() + settings.requestTimeoutMs),
    known: [],
  };
}

/** As long as an earlier attempt lasts, the backend may still get the search by it. */
function findSent(search: UserSearch, { until, known }: Attempt): Observable<UserSearch | undefined> {
  // What failed since the start is not in the list of the start, which may never have come either.
  const isFetched$ = failedAttempts.has(search.searchID)
    ? EMPTY
    : backendSearches.areFetched$.pipe(filter(Boolean), take(1));
  const isFetchedAnew$ = timer(until).pipe(switchMap(() => askAgain(() => backendSearches.fetch())));
  return concat(isFetched$, isFetchedAnew$).pipe(
    map(() =>
      findUserSearchByQuery(
        keptSearches().filter((kept) => !isIn(known, kept)),
        search,
      ),
    ),
    find(Boolean),
  );
}

/** One that is being deleted is not the one. */
function keptSearches() {
  const { savedSearches, ...wishes } = userSearchesStore.value;
  return asWanted(savedSearches, wishes);
}
