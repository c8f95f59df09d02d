import {
  catchError,
  concat,
  filter,
  map,
  merge,
  type Observable,
  of,
  race,
  skip,
  switchMap,
  take,
  timer,
} from 'rxjs';
import {
  type UserSearchStats,
  UserSearchStatsInterval,
  type UserSearchStatsMapper,
} from '@/data-access/user/user-search-stats';
import { usersService } from '@/data-access/user/users-service';
import { isFresh } from '@/data-access/utils/is-fresh';
import { whenConnected } from '@/data-access/utils/when-connected';
import type { UserSearch } from '@/domain/search/user-search';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { SEARCH_INDEX_SCREEN_NAME } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { seenScreen$ } from '@/foundation/mobile-app-state/seen-screen';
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

/** A search leads away from here. What it changes here can wait until its homes are drawn. */
const AFTER_OPENING_MS = 2000;
const isBack$ = appQuery.currentScreen$.pipe(
  // It may not have been told yet that another screen opens.
  skip(1),
  filter((name) => name === SEARCH_INDEX_SCREEN_NAME),
);
const leisure$ = timer(0).pipe(
  switchMap(() => (isHomeInFront() ? of(0) : race(timer(AFTER_OPENING_MS), isBack$))),
  take(1),
);

function isHomeInFront() {
  const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  return !name || name === SEARCH_INDEX_SCREEN_NAME;
}

/** Keeps the home screen's few searches up to date, with their numbers of new homes. */
export class HomeService {
  constructor() {
    this.doLatestSearches();
    this.doSavedSearches();
  }

  private doLatestSearches() {
    userSearchesQuery.allSearches$
      .pipe(
        switchMap((searches) => leisure$.pipe(map(() => searches))),
        switchMap((searches) => this.fetchSearchesStats(searches)),
      )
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
        switchMap(() => this.countHomes(newest)),
      ),
    );
  }

  private countHomes(searches: readonly UserSearch[]): Observable<UserSearchStats[]> {
    let countedAt = 0;
    const count = () => {
      countedAt = Date.now();
      return usersService.fetchSearchStats(INTERVALS, searches, userSearchStatsMapper).pipe(
        catchError((error) => {
          console.error('[fetchSearchesStats()]: Error fetching searches stats', error);
          return of([...searches]);
        }),
      );
    };
    // Phones keep the app for days, and by then other homes are new.
    const isBackLater$ = seenScreen$.pipe(
      filter((name) => name === SEARCH_INDEX_SCREEN_NAME && !isFresh(countedAt)),
      whenConnected,
    );
    // The numbers that are there can be read until the next ones come.
    return merge(count(), isBackLater$.pipe(switchMap(count), filter(areCounted)));
  }
}

function areCounted(searches: UserSearchStats[]) {
  return searches.every(({ newHits }) => newHits?.oneDay !== undefined);
}

/** The home screen shows one number, whatever time it stands for. */
export const userSearchStatsMapper: UserSearchStatsMapper = (search, newHits, priceDrop) => ({
  ...search,
  newHits: { oneDay: newHits },
  priceDrop: { oneDay: priceDrop },
});

export const homeService = new HomeService();
