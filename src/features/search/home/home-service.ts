import { catchError, concat, filter, type Observable, of, switchMap, take } from 'rxjs';
import {
  type UserSearchStats,
  UserSearchStatsInterval,
  type UserSearchStatsMapper,
} from '@/data-access/user/user-search-stats';
import { usersService } from '@/data-access/user/users-service';
import type { UserSearch } from '@/domain/search/user-search';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { SEARCH_INDEX_SCREEN_NAME } from '@/foundation/mobile-app-state/app-service';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { setProp } from '@/state/entity-store';
import { homeStore } from './home-store';

const SHOWN_SEARCHES = 4;
const INTERVALS = { newHits: UserSearchStatsInterval.ThreeDays };

/** Also before the app knows which screen it shows: that is the first one. */
const isHomeShown$ = appQuery.currentScreen$.pipe(
  filter((name = SEARCH_INDEX_SCREEN_NAME) => name === SEARCH_INDEX_SCREEN_NAME),
);

/** Keeps the home screen's few searches up to date, with their numbers of new homes. */
export class HomeService {
  constructor() {
    this.doLatestSearches();
    this.doSavedSearches();
  }

  private doLatestSearches() {
    userSearchesQuery.allSearches$
      .pipe(switchMap((searches) => this.fetchSearchesStats(searches)))
      .subscribe((searches) => homeStore.update(setProp('latestSearches', searches)));
  }

  private doSavedSearches() {
    userSearchesQuery.savedSearches$
      .pipe(switchMap((searches) => this.fetchSearchesStats(searches)))
      .subscribe((searches) => homeStore.update(setProp('savedSearches', searches)));
  }

  /** Gives the newest searches at once, and again when their homes are counted. */
  private fetchSearchesStats(searches: readonly UserSearch[]): Observable<UserSearchStats[]> {
    const newest = userSearchesService.sortSearches([...searches]).slice(0, SHOWN_SEARCHES);
    if (newest.length === 0) return of([]);
    // Elsewhere every change of a filter changes the latest search, and nobody sees its number.
    return concat(
      of(newest),
      isHomeShown$.pipe(
        take(1),
        switchMap(() => usersService.fetchSearchStats(INTERVALS, newest, userSearchStatsMapper)),
        catchError((error) => {
          console.error('[fetchSearchesStats()]: Error fetching searches stats', error);
          return of(newest);
        }),
      ),
    );
  }
}

/** The home screen shows one number, whatever time it stands for. */
export const userSearchStatsMapper: UserSearchStatsMapper = (search, newHits, priceDrop) => ({
  ...search,
  newHits: { oneDay: newHits },
  priceDrop: { oneDay: priceDrop },
});

export const homeService = new HomeService();
