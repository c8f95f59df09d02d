import { catchError, type Observable, of, switchMap } from 'rxjs';
import {
  type UserSearchStats,
  UserSearchStatsInterval,
  type UserSearchStatsMapper,
} from '@/data-access/user/user-search-stats';
import { type UsersService, usersService } from '@/data-access/user/users-service';
import type { UserSearch } from '@/domain/search/user-search';
import { setProp } from '@/state/entity-store';
import { type UserSearchesQuery, userSearchesQuery } from '../user-searches/user-searches-query';
import { type UserSearchesService, userSearchesService } from '../user-searches/user-searches-service';
import { type HomeStore, homeStore } from './home-store';

const SHOWN_SEARCHES = 4;
const INTERVALS = { newHits: UserSearchStatsInterval.ThreeDays };

/** Keeps the home screen's few searches up to date, with their numbers of new homes. */
export class HomeService {
  constructor(
    private readonly store: HomeStore,
    private readonly searchesQuery: UserSearchesQuery,
    private readonly searchesService: UserSearchesService,
    private readonly usersService: UsersService,
  ) {
    this.doLatestSearches();
    this.doSavedSearches();
  }

  private doLatestSearches() {
    this.searchesQuery.allSearches$
      .pipe(switchMap((searches) => this.fetchSearchesStats(searches)))
      .subscribe((searches) => this.store.update(setProp('latestSearches', searches)));
  }

  private doSavedSearches() {
    this.searchesQuery.savedSearches$
      .pipe(switchMap((searches) => this.fetchSearchesStats(searches)))
      .subscribe((searches) => this.store.update(setProp('savedSearches', searches)));
  }

  /** Gives the newest searches at once, and again when their homes are counted. */
  private fetchSearchesStats(searches: readonly UserSearch[]): Observable<UserSearchStats[]> {
    const newest = this.searchesService.sortSearches([...searches]).slice(0, SHOWN_SEARCHES);
    if (newest.length === 0) return of([]);
    return this.usersService.fetchSearchStats(INTERVALS, newest, userSearchStatsMapper).pipe(
      catchError((error) => {
        console.error('[fetchSearchesStats()]: Error fetching searches stats', error);
        return of(newest);
      }),
    );
  }
}

/** The home screen shows one number, whatever time it stands for. */
export const userSearchStatsMapper: UserSearchStatsMapper = (search, newHits, priceDrop) => ({
  ...search,
  newHits: { oneDay: newHits },
  priceDrop: { oneDay: priceDrop },
});

export const homeService = new HomeService(homeStore, userSearchesQuery, userSearchesService, usersService);
