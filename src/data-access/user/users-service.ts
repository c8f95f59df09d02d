import { concat, forkJoin, map, type Observable, of, Subject, tap } from 'rxjs';
import { SearchScope } from '@/api-client/enums';
import type { UserProfile, UserUpdate } from '@/api-client/records/user';
import { createUsersApi } from '@/api-client/setup/factories';
import { searchService } from '@/data-access/search/search-service';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest } from '@/data-access/utils/sent-request';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import type { HttpResponse } from '@/platform/http/http-client';
import { createBackendCopy } from '@/state/backend-copy';
import { reset, setProp } from '@/state/entity-store';
import { readUserSearches } from './conversions/read-user-searches';
import { userSearchToSearchFilters } from './conversions/user-search-to-search-filters';
import { sendSearch } from './send-search';
import { UserAuthentication } from './user-authentication';
import { userQuery } from './user-query';
import {
  hasCountsFor,
  mergeCounts,
  type UserSearchStats,
  type UserSearchStatsIntervals,
  type UserSearchStatsMapper,
} from './user-search-stats';
import { userStore } from './user-store';

/** Both absent when the backend could not be asked. */
type SubscriptionStatus = { status?: number; data?: unknown };

const SAVED_SEARCHES_PER_PAGE = 1000;

/**
 * The user's account: signing in and out, the profile, and the saved searches with their hits.
 *
 * Every operation starts its call at once. Its stream gives one value and completes, or fails as the
 * call did.
 */
export class UsersService extends UserAuthentication {
  private readonly usersApi = createUsersApi();
  readonly userQuery = userQuery;

  private readonly copy = createBackendCopy(userStore);
  private readonly deletedAccount$ = new Subject<void>();
  /** Tells while its user is still known, for whoever keeps something on the device until they are back. */
  readonly accountDeleted$ = this.deletedAccount$.asObservable();

  /** Deletes the account at the backend. The identity service still has to be told to sign out. */
  deleteUser(): Observable<unknown> {
    return sentRequest(this.usersApi.deleteUser()).pipe(
      tap(() => {
        this.deletedAccount$.next();
        this.forgetUser();
        userStore.update(reset());
      }),
      map(({ data }) => data),
    );
  }

  /** Reads the profile and keeps its consent. */
  getUser(): Observable<UserProfile> {
    return sentRequest(this.usersApi.userProfile()).pipe(
      map(({ data }) => data),
      this.copy.fill(({ consent = {} }) => setProp('consent', consent)),
    );
  }

  updateUser(userUpdate: UserUpdate): Observable<unknown> {
    return sentRequest(this.usersApi.updateUser({ userUpdate })).pipe(
      tap(() => this.copy.take(setProp('consent', (held) => userUpdate.consent ?? held))),
      map(({ data }) => data),
    );
  }

  fetchSavedSearches(): Observable<UserSearch[]> {
    return sentRequest(this.usersApi.userSearches({ perPage: SAVED_SEARCHES_PER_PAGE })).pipe(
      map(({ data }) => readUserSearches((data?.searches ?? []).map(withScope))),
    );
  }

  storeSearch(userSearch: UserSearch): Observable<UserSearch> {
    return sendSearch(userSearch, (search) => this.usersApi.userSearchesPost({ search })).pipe(
      map(({ data }) => data),
    );
  }

  saveSearch(userSearch: UserSearch): Observable<UserSearch> {
    const { searchID } = userSearch;
    return sendSearch(userSearch, (search) => this.usersApi.userSearchesPut({ searchID, search })).pipe(
      map(readSavedSearch),
    );
  }

  deleteSearch({ searchID }: UserSearch): Observable<unknown> {
    return sentRequest(this.usersApi.userSearchesDelete({ searchID })).pipe(map(({ data }) => data));
  }

  getSavedSearchSubscriptionStatus(userHash: string, searchID: string): Observable<SubscriptionStatus> {
    return answerOrNothing(
      this.usersApi.getSubscribeStatusSavedSearch({ userHash, searchID }),
      'Error fetching user saved search status:',
    ).pipe(map(toSubscriptionStatus));
  }

  getUserFavoritesSubscriptionStatus(userHash: string): Observable<SubscriptionStatus> {
    return answerOrNothing(
      this.usersApi.getSubscribeStatusUserFavorite({ userHash }),
      'Error fetching user favorite status:',
    ).pipe(map(toSubscriptionStatus));
  }

  unsubscribeSavedSearch(userHash: string, searchID: string): Observable<number | undefined> {
    return answerOrNothing(
      this.usersApi.unsubscribeSavedSearch({ userHash, searchID }),
      'Error unsubscribing user saved search:',
    ).pipe(map((answer) => answer?.status));
  }

  unsubscribeUserFavorite(userHash: string): Observable<number | undefined> {
    return answerOrNothing(
      this.usersApi.unsubscribeUserFavorite({ userHash }),
      'Error unsubscribing user favorite:',
    ).pipe(map((answer) => answer?.status));
  }

  /** Gives the searches as they are, then once more with the numbers of their hits. */
  fetchSearchStats(
    intervals: UserSearchStatsIntervals,
    searches: readonly UserSearch[],
    mapper: UserSearchStatsMapper,
  ): Observable<UserSearchStats[]> {
    const counted = searches.map((search) => {
      if (!this.hasSearchStats(search, intervals)) return this.countHits(search, intervals, mapper);
      this.updateExistingSearch(search);
      return of(this.getSearchStats(search) ?? search);
    });
    return concat(
      of(searches.map((search) => ({ ...search, pendingStats: true }))),
      forkJoin(counted).pipe(
        tap((stats) => {
          for (const stat of stats) this.upsertUserSearchStat(stat);
        }),
      ),
    );
  }

  /** Gives the number of hits; none when it cannot be had, which is not the same as 0. */
  fetchSearchStat(filters: Partial<SearchFilters>): Observable<number | undefined> {
    return this.searchForTotal(filters).pipe(
      map(({ totalHits = 0 }) => totalHits),
      logFailure('error', 'Failed to fetch search stat due to:', undefined),
    );
  }

  hasSearchStats(search: UserSearch, intervals: UserSearchStatsIntervals): boolean {
    const held = this.getSearchStats(search);
    return held !== undefined && hasCountsFor(held, intervals);
  }

  getSearchStats({ searchID }: UserSearch): UserSearchStats | undefined {
    return userStore.value.searches[searchID];
  }

  /** Takes over the name and the query of a search whose hits may be counted already. */
  updateExistingSearch(search: UserSearch): void {
    const { metadata, query } = search;
    this.keepSearchStats({ ...(this.getSearchStats(search) ?? search), metadata, query });
  }

  upsertUserSearchStat(stat: UserSearchStats): void {
    this.keepSearchStats(mergeCounts(this.getSearchStats(stat) ?? stat, stat));
  }

  private keepSearchStats(stats: UserSearchStats) {
    userStore.update(setProp('searches', (held) => ({ ...held, [stats.searchID]: stats })));
  }

  private countHits(
    search: UserSearch,
    intervals: UserSearchStatsIntervals,
    mapper: UserSearchStatsMapper,
  ): Observable<UserSearchStats> {
    const filters: Partial<SearchFilters> = {
      ...userSearchToSearchFilters(search),
      perPage: 1,
      page: 1,
      timeOnMarketMax: undefined,
      lastPriceDropAtMax: undefined,
    };
    return forkJoin([
      this.fetchSearchStat({ ...filters, timeOnMarketMax: intervals.newHits }),
      // Nobody records the price drops of rentals.
      filters.scope === 'rent'
        ? of(0)
        : this.fetchSearchStat({ ...filters, lastPriceDropAtMax: intervals.priceDrop }),
    ]).pipe(map(([newHits, priceDrop]) => mapper(search, newHits, priceDrop, intervals)));
  }

  private searchForTotal(filters: Partial<SearchFilters>): Observable<{ totalHits?: number }> {
    if (filters.scope === 'rent') return searchService.searchListRentals(filters);
    if (filters.scope === 'on_market') return searchService.searchListCases(filters);
    return of({ totalHits: 0 });
  }
}

/** Searches of long ago have none. */
function withScope(userSearch: UserSearch): UserSearch {
  const { query } = userSearch;
  return { ...userSearch, query: { ...query, scope: query.scope ?? SearchScope.OnMarket } };
}

/** A failure that a response interceptor has turned into an answer must not pass for a saved search. */
function readSavedSearch(
  answer: Partial<HttpResponse<UserSearch>> & { response?: SubscriptionStatus; message?: string },
) {
  if (answer.data?.searchID && !(answer instanceof Error)) return answer.data;
  const { response, message } = answer;
  const details = JSON.stringify({ status: response?.status, data: response?.data, message });
  throw new Error(`Failed to save search due to: ${details}`);
}

/** For links in e-mails, which work without sign-in. */
function answerOrNothing(
  request: Promise<HttpResponse>,
  message: string,
): Observable<HttpResponse | undefined> {
  return sentRequest(request).pipe(logFailure('log', message, undefined));
}

function toSubscriptionStatus(answer?: HttpResponse): SubscriptionStatus {
  return { status: answer?.status, data: answer?.data };
}

export const usersService = new UsersService();
