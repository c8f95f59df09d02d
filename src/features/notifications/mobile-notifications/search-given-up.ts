import { filter, merge, type Observable, pairwise } from 'rxjs';
import { userQuery } from '@/data-access/user/user-query';
import type { UserSearch } from '@/domain/search/user-search';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { notificationsStore } from './notifications-store';

const consentTakenBack$ = userQuery.consent$.pipe(
  pairwise(),
  filter(([before, now]) => before?.searches === true && now?.searches === false),
);

const openSearchDeleted$ = userSearchesStore
  .select(({ savedSearches }) => savedSearches)
  .pipe(
    pairwise(),
    filter(([before, now]) => {
      const { searchID, isSearchGone } = notificationsStore.value.search;
      const isOpen = (search: UserSearch) => search.searchID === searchID;
      // If the page has found out by itself, it says so.
      return !isSearchGone && before.some(isOpen) && !now.some(isOpen);
    }),
  );

/** Tells when people no longer want to hear of the search whose news are open. */
export const openSearchGivenUp$: Observable<unknown> = merge(consentTakenBack$, openSearchDeleted$);
