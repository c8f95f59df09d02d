import { map, type Observable, of, switchMap, tap } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { askAgain } from '@/data-access/utils/ask-again';
import type { UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { backendSearches } from './backend-searches';
import { isWished, type SearchWish } from './search-wishes';
import { isIn } from './user-search-lists';
import { userSearchesStore } from './user-searches-store';

/** What was saved before an attempt that has failed, and cannot come of it, by the search's id on the device. */
const savedBefore = new Map<string, readonly UserSearch[]>();

/**
 * Gives the search as the backend has it. Nothing is saved twice because an answer was lost, or the app ended before it
 * came.
 */
export function saveNewSearch({ search, isTakenOver }: SearchWish): Observable<UserSearch> {
  const known = savedBefore.get(search.searchID) ?? (isTakenOver && []);
  const sent$ = known ? findSent(search, known) : of(undefined);
  const { savedSearches } = userSearchesStore.value;
  return sent$.pipe(
    switchMap((sent) => (sent ? of(sent) : store(search))),
    tap({ error: () => savedBefore.set(search.searchID, known || savedSearches) }),
  );
}

function store({ searchID, ...content }: UserSearch): Observable<UserSearch> {
  return usersService.storeSearch(content as UserSearch).pipe(
    map((saved) => {
      if (!saved?.searchID) throw new Error('The answer holds no saved search');
      return { ...content, searchID: saved.searchID, isSaved: true };
    }),
  );
}

/** An earlier attempt may have got it to the backend. */
function findSent(search: UserSearch, known: readonly UserSearch[]): Observable<UserSearch | undefined> {
  return askAgain(() => backendSearches.fetch()).pipe(
    map(() => {
      const { savedSearches, wishes } = userSearchesStore.value;
      // One that is being deleted is not the one.
      const candidates = savedSearches.filter(
        (saved) => !isIn(known, saved) && !isWished(wishes, 'delete', saved),
      );
      return findUserSearchByQuery(candidates, search);
    }),
  );
}
