import { filter, map, type Observable, tap } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { addOnce } from '@/data-access/utils/add-once';
import { askAgain } from '@/data-access/utils/ask-again';
import type { UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { backendSearches } from './backend-searches';
import { isWished, type SearchWish } from './search-wishes';
import { isIn } from './user-search-lists';
import { userSearchesStore } from './user-searches-store';

/** What was saved before an attempt that has failed, and cannot come of it, by the search's id on the device. */
const savedBefore = new Map<string, readonly UserSearch[]>();

/** Gives the search as the backend has it. */
export function saveNewSearch({ search, isTakenOver }: SearchWish): Observable<UserSearch> {
  const earlier = savedBefore.get(search.searchID) ?? (isTakenOver && []);
  const known = earlier || userSearchesStore.value.savedSearches;
  return addOnce({
    send: () => store(search),
    findSent: () => findUnknown(search, known),
    wasSent: Boolean(earlier),
  }).pipe(
    tap({
      next: () => savedBefore.delete(search.searchID),
      error: () => savedBefore.set(search.searchID, known),
    }),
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
