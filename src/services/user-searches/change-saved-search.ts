import { type Observable, of } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { ifGone } from '@/data-access/utils/if-gone';
import { unlessDone } from '@/data-access/utils/unless-done';
import type { UserSearch } from '@/domain/search/user-search';
import { backendSearches } from './backend-searches';
import { isIn } from './user-search-lists';

/** Gives its new name and alerts to a saved search. */
export function changeSearch(search: UserSearch): Observable<unknown> {
  return usersService.saveSearch(search).pipe(
    unlessDone(
      () => backendSearches.fetch(),
      (saved) => saved.some((other) => other.searchID === search.searchID && hasSameMetadata(other, search)),
    ),
  );
}

export function deleteUnlessGone(search: UserSearch): Observable<unknown> {
  return usersService.deleteSearch(search).pipe(
    ifGone(() => of(undefined)),
    unlessDone(
      () => backendSearches.fetch(),
      (saved) => !isIn(saved, search),
    ),
  );
}

function hasSameMetadata({ metadata: one }: UserSearch, { metadata: other }: UserSearch) {
  return (
    one.name === other.name &&
    one.subscribe?.email === other.subscribe?.email &&
    one.subscribe?.pushNotification === other.subscribe?.pushNotification
  );
}
