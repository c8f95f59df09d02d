import { firstValueFrom, type Observable } from 'rxjs';
import { readUserSearches } from '@/data-access/user/conversions/read-user-searches';
import type { UserSearchStats } from '@/data-access/user/user-search-stats';
import type { UserSearch } from '@/domain/search/user-search';
import { setProp } from '@/state/entity-store';
import { backendSearches } from './backend-searches';
import { savedSearches } from './saved-searches';
import { searchRecording } from './search-recording';
import { switchOffAlertsWithoutConsent } from './switch-off-alerts';
import { takeOverLeftWishes } from './take-over-left-wishes';
import { mergeSearches, sortSearches } from './user-search-lists';
import { type UserSearchesState, userSearchesPersist, userSearchesStore } from './user-searches-store';

/**
 * What people do with their recent and saved searches. Every command returns at once; what came of it shows in the lists
 * and in toasts.
 */
export class UserSearchesService {
  readonly sortSearches = sortSearches;

  /** Whether the saved searches are those of the present sign-in, and not what was left on the device. */
  readonly areSavedSearchesFetched$: Observable<boolean> = backendSearches.areFetched$;

  constructor() {
    switchOffAlertsWithoutConsent();
    takeOverLeftWishes();
  }

  /**
   * Records the present search as a recent one. Sold and coming homes are never recorded: the next search of
   * another kind is then, unless the filters are reset before.
   */
  store(): void {
    searchRecording.store();
  }

  /** Runs a recent or saved search. */
  search(userSearch: UserSearch): void {
    searchRecording.search(userSearch);
  }

  clearActiveSearch(): void {
    searchRecording.clearActiveSearch();
  }

  /** Saves a recent search at the backend, once however often it is asked to meanwhile. */
  create(userSearch: UserSearch): void {
    savedSearches.save(withoutStats(userSearch));
  }

  /** A search that is still being saved is changed at the backend too, as soon as it is there. */
  update(userSearch: UserSearch): void {
    savedSearches.change(withoutStats(userSearch));
  }

  /** What was changed about it a moment ago no longer matters. */
  delete(userSearch: UserSearch): void {
    savedSearches.delete(withoutStats(userSearch));
  }

  /** Every sign-in does this by itself, and tries again with the next screen. */
  fetchSavedSearches(): Observable<unknown> {
    return backendSearches.fetch();
  }

  updateUIState(change: Partial<UserSearchesState['ui']>): void {
    userSearchesStore.update(setProp('ui', (ui) => ({ ...ui, ...change })));
  }

  /** Takes over the recent searches of an earlier version of the app. Ends when they are on the device. */
  async migrateFromLegacyStore(searches: readonly UserSearch[]): Promise<void> {
    await firstValueFrom(userSearchesPersist.initialized$);
    userSearchesStore.update(
      setProp('unsavedSearches', (held) => mergeSearches(held, [], readUserSearches(searches))),
    );
    await userSearchesPersist.whenStored();
  }
}

/** The home screen's searches carry their numbers of hits, which are no part of the search. */
function withoutStats(search: UserSearchStats): UserSearch {
  const { newHits, priceDrop, pendingStats, ...userSearch } = search;
  return userSearch;
}

export const userSearchesService = new UserSearchesService();
