import {
  BehaviorSubject,
  exhaustMap,
  filter,
  type Observable,
  startWith,
  switchMap,
  takeUntil,
  tap,
} from 'rxjs';
import { signedOut$, whileSignedIn } from '@/data-access/user/user-session';
import { usersService } from '@/data-access/user/users-service';
import { whenConnected } from '@/data-access/utils/when-connected';
import type { UserSearch } from '@/domain/search/user-search';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { deserializeUserSearches, serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { seenScreen$ } from '@/foundation/mobile-app-state/seen-screen';
import { untilAnswered } from '@/foundation/mobile-app-state/until-answered';
import type { RouteName } from '@/foundation/routes';
import { createBackendCopy } from '@/state/backend-copy';
import { setProp, setProps } from '@/state/entity-store';
import { userSearchesPersist, userSearchesStore } from './user-searches-store';

const { initialized$ } = userSearchesPersist;
const SAVED_TAB: RouteName = 'favorites';

/** Knows the saved searches as the backend has them. */
class BackendSearches {
  private readonly copy = createBackendCopy(userSearchesStore);
  /** For what the backend has taken. */
  readonly take = this.copy.take;

  private readonly fetched$ = new BehaviorSubject(false);
  /** Whether the saved searches are those of the present sign-in, and not what was left on the device. */
  readonly areFetched$: Observable<boolean> = this.fetched$.asObservable();

  constructor() {
    this.doFetch();
    this.doForgetUser();
  }

  /** Every sign-in does this by itself, and tries again with the next screen. */
  fetch(): Observable<UserSearch[]> {
    return usersService.fetchSavedSearches().pipe(
      this.copy.fill((fetched) =>
        setProp('savedSearches', (held) => fetched.map((search) => toSavedSearch(search, held))),
      ),
      tap({
        next: () => this.fetched$.next(true),
        error: (error) => console.error('[doFetchSavedSearches()] Error fetching user saved searches', error),
      }),
    );
  }

  /** For when the backend may have others by now. If it does not tell, those that are held stay. */
  fetchAnew(): void {
    this.fetch()
      .pipe(takeUntil(signedOut$))
      .subscribe({ error: () => {} });
  }

  private doFetch() {
    // Another device may have changed them since.
    const back$ = seenScreen$.pipe(
      filter((screen) => screen === SAVED_TAB),
      whenConnected,
    );
    whileSignedIn(() => {
      this.fetched$.next(false);
      return initialized$.pipe(
        switchMap(() => back$.pipe(startWith(undefined))),
        exhaustMap(() => untilAnswered(() => this.fetch())),
      );
    }).subscribe();
  }

  /** What they wished stays for when they are back. */
  private doForgetUser() {
    signedOut$.pipe(switchMap(() => initialized$)).subscribe(() => {
      console.log('[doCleanupOnLogout()] Cleaning up user searches on logout');
      const isActiveGone = { activeSearchId: undefined, isActiveSearchSaved: false };
      userSearchesStore.update(setProps({ ...isActiveGone, savedSearches: [] }));
    });
  }
}

/** Completes a search that the backend answered with what the device alone knows about it. */
function toSavedSearch(answer: UserSearch, held: readonly UserSearch[]): UserSearch {
  // Its places and types are lists; the app's own searches hold sets.
  const search: UserSearch = deserializeUserSearches(serializeUserSearches(answer));
  const local = held.find(({ searchID }) => searchID === search.searchID);
  const createdAt = search.createdAt ? new Date(search.createdAt) : undefined;
  return {
    ...search,
    query: { ...rentLimits(local?.query), ...search.query },
    isSaved: true,
    updatedAt: local?.updatedAt ?? createdAt ?? search.updatedAt,
  };
}

export const backendSearches = new BackendSearches();
