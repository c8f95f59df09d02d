import { concat, defer, EMPTY, filter, map, type Observable, take, tap } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { askAgain } from '@/data-access/utils/ask-again';
import { unlessDone } from '@/data-access/utils/unless-done';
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
  const earlier = savedBefore.get(search.searchID) ?? (isTakenOver && []);
  const known = earlier || userSearchesStore.value.savedSearches;
  const findSent = () => findUnknown(search, known);
  return concat(
    earlier ? findSent() : EMPTY,
    defer(() => store(search)).pipe(unlessDone(findSent, () => true)),
  ).pipe(take(1), tap({ error: () => savedBefore.set(search.searchID, known) }));
}

function store({ searchID, ...content }: UserSearch): Observable<UserSearch> {
  return usersService.storeSearch(content as UserSearch).pipe(
    map((saved) => {
      if (!saved?.searchID) throw new Error('The answer holds no saved search');
      return { ...content, searchID: saved.searchID, isSaved: true };
    }),
  );
}

/** Gives nothing if no attempt has got it to the backend. */
function findUnknown(search: UserSearch, known: readonly UserSearch[]): Observable<UserSearch> {
  return askAgain(() => backendSearches.fetch()).pipe(
    map(() => {
      const { savedSearches, wishes } = userSearchesStore.value;
      // One that is being deleted is not the one.
      const candidates = savedSearches.filter(
        (saved) => !isIn(known, saved) && !isWished(wishes, 'delete', saved),
      );
      return findUserSearchByQuery(candidates, search);
    }),
    filter((found) => found !== undefined),
  );
}
