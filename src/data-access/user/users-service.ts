import {
  catchError,
  concat,
  EMPTY,
  exhaustMap,
  filter,
  finalize,
  forkJoin,
  map,
  type Observable,
  of,
  Subject,
  switchMap,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { SearchScope } from '@/api-client/enums';
import type { UserConsent, UserProfile, UserUpdate } from '@/api-client/records/user';
import { createUsersApi } from '@/api-client/setup/factories';
import { searchService } from '@/data-access/search/search-service';
import { keepAsking } from '@/data-access/utils/keep-asking';
import { logFailure } from '@/data-access/utils/log-failure';
import { makeSetSerializable } from '@/data-access/utils/make-set-serializable';
import { mapApiSearch } from '@/data-access/utils/map-api-search';
import { sentRequest } from '@/data-access/utils/sent-request';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { authConfig } from '@/domain/shared-constants/auth-config';
import { type HttpResponse, httpClient } from '@/platform/http/http-client';
import { HttpError } from '@/platform/http/http-error';
import {
  type AuthEvent,
  type AuthSession,
  type AuthUser,
  type IdentityProvider,
  identity,
  isEndOfSession,
  type UserAttributes,
} from '@/platform/identity/identity';
import { reset, setProp, setProps } from '@/state/entity-store';
import { readUserSearches } from './conversions/read-user-searches';
import { userSearchToSearchFilters } from './conversions/user-search-to-search-filters';
import { createUser } from './create-user';
import { type User, type UserCreator, UserProvider, UserStatus } from './user';
import { userQuery } from './user-query';
import {
  hasCountsFor,
  mergeCounts,
  type UserSearchStats,
  type UserSearchStatsIntervals,
  type UserSearchStatsMapper,
} from './user-search-stats';
import { whileSignedIn } from './user-session';
import { userStore } from './user-store';

export type CurrentUserInfo = [currentUser: AuthUser, attributes: UserAttributes];

/** Both absent when the backend could not be asked. */
export type SubscriptionStatus = { status?: number; data?: unknown };

const SAVED_SEARCHES_PER_PAGE = 1000;
const UNAUTHORIZED = 401;

const REDIRECT_PROVIDERS: Partial<Record<UserProvider, IdentityProvider>> = {
  [UserProvider.Facebook]: 'Facebook',
  [UserProvider.Apple]: 'Apple',
  [UserProvider.Google]: 'Google',
};

/**
 * The user's account: signing in and out, the profile, and the saved searches with their hits.
 *
 * Every operation starts its call at once. Its stream gives one value and completes, or fails as the
 * call did.
 */
export class UsersService {
  private readonly usersApi = createUsersApi();
  readonly userQuery = userQuery;

  private readonly authListener$ = new Subject<AuthEvent>();
  private userCreatorFn?: UserCreator;

  constructor() {
    identity.listen('auth', ({ payload }) => this.authListener$.next(payload.event));
    this.doAuthListener();
    this.doCheckRefusedSession();
  }

  /** The function completes every user that is read from now on. */
  setUserCreatorFn(userCreatorFn: UserCreator): void {
    this.userCreatorFn = userCreatorFn;
  }

  configureAuth(): void {
    console.log(`[configureAuth()] redirect url: ${authConfig.redirectSignIn[0]}`);
    identity.configure(authConfig);
  }

  getSession(): Observable<AuthSession> {
    return sentRequest(identity.fetchAuthSession());
  }

  getCurrentUserInfo(): Observable<CurrentUserInfo> {
    return sentRequest(Promise.all([identity.getCurrentUser(), identity.fetchUserAttributes()]));
  }

  /** Gives nothing when the user signs out meanwhile. */
  fetchUser(): Observable<CurrentUserInfo> {
    this.setLoading(true);
    return this.getSession().pipe(
      filter(Boolean),
      switchMap(() => this.getCurrentUserInfo()),
      tap(([currentUser, attributes]) => this.keepUser(currentUser, attributes)),
      catchError((error) => {
        console.log('Failed to fetch user due to:', error);
        // A service that is out of order or out of reach says nothing about the user.
        if (isEndOfSession(error)) this.forgetUser();
        return throwError(() => error);
      }),
      takeUntil(this.authListener$.pipe(filter((event) => event === 'signedOut'))),
      finalize(() => this.setLoading(false)),
    );
  }

  /** Gives true. A sign-in that needs a further step fails with the name of that step. */
  signIn(username: string, password: string): Observable<true> {
    return this.load<true>(async () => {
      const { isSignedIn, nextStep } = await signInAnew(() => identity.signIn({ username, password }));
      console.log('[signIn()] result:', { isSignedIn, nextStep });
      const { signInStep } = nextStep;
      if (!isSignedIn || signInStep !== 'DONE') {
        throw Object.assign(new Error(signInStep), { name: 'FurtherStepException' });
      }
      return true;
    });
  }

  /** Leaves the app. A completed sign-in comes back as an event of the identity service. */
  federatedSignIn(provider: UserProvider): Observable<void> {
    const redirectProvider = REDIRECT_PROVIDERS[provider];
    if (!redirectProvider) {
      return throwError(() => new Error(`Unknown provider for federated signin: ${provider}`));
    }
    return sentRequest(signInAnew(() => identity.signInWithRedirect({ provider: redirectProvider })));
  }

  signUp(username: string, password: string): Observable<{ isSignUpComplete: boolean }> {
    return this.load(() => identity.signUp({ username, password }));
  }

  resendVerification(username: string): Observable<unknown> {
    return this.load(() => identity.resendSignUpCode({ username }));
  }

  verifyUser(username: string, confirmationCode: string): Observable<{ isSignUpComplete: boolean }> {
    return sentRequest(identity.confirmSignUp({ username, confirmationCode }));
  }

  resetPassword(username: string): Observable<{ isPasswordReset: boolean }> {
    return this.load(() => identity.resetPassword({ username })).pipe(
      catchError((error) => {
        const { message, name, code } = error;
        console.error('Failed to reset password due to:', { message, name, code });
        return throwError(() => error);
      }),
    );
  }

  submitResettedPassword(username: string, newPassword: string, confirmationCode: string): Observable<void> {
    return this.load(() => identity.confirmResetPassword({ username, confirmationCode, newPassword }));
  }

  updateUserPassword(oldPassword: string, newPassword: string): Observable<void> {
    return this.load(() => identity.updatePassword({ oldPassword, newPassword }));
  }

  signOut(): Observable<void> {
    return this.load(() => identity.signOut()).pipe(tap(() => userStore.update(reset())));
  }

  /** Deletes the account at the backend. The identity service still has to be told to sign out. */
  deleteUser(): Observable<unknown> {
    return sentRequest(this.usersApi.deleteUser()).pipe(
      tap(() => {
        this.forgetUser();
        userStore.update(reset());
      }),
      map(({ data }) => data),
    );
  }

  setLoading(isLoading: boolean): void {
    userStore.update(setProp('isLoading', isLoading));
  }

  setError(error?: string): void {
    userStore.update(setProp('error', error));
  }

  setErrorCode(errorCode?: string): void {
    userStore.update(setProp('errorCode', errorCode));
  }

  setUser(user?: User): void {
    userStore.update(setProp('user', user));
  }

  setStatus(status: UserStatus): void {
    userStore.update(setProp('status', status));
  }

  /** Reads the profile and keeps its consent. What it says nothing of was not agreed to. */
  getUser(): Observable<UserProfile> {
    return sentRequest(this.usersApi.userProfile()).pipe(
      map(({ data }) => ({ ...data, consent: completeConsent(data.consent) })),
      tap(({ consent }) => userStore.update(setProp('consent', consent))),
    );
  }

  updateUser(userUpdate: UserUpdate): Observable<unknown> {
    return sentRequest(this.usersApi.updateUser({ userUpdate })).pipe(
      tap(() => userStore.update(setProp('consent', (held) => userUpdate.consent ?? held))),
      map(({ data }) => data),
    );
  }

  fetchSavedSearches(): Observable<UserSearch[]> {
    return sentRequest(this.usersApi.userSearches({ perPage: SAVED_SEARCHES_PER_PAGE })).pipe(
      map(({ data }) => readUserSearches((data?.searches ?? []).map(withScope))),
    );
  }

  storeSearch(userSearch: UserSearch): Observable<UserSearch> {
    return sentRequest(this.usersApi.userSearchesPost({ search: toSearchBody(userSearch) })).pipe(
      map(({ data }) => data),
    );
  }

  saveSearch(userSearch: UserSearch): Observable<UserSearch> {
    const { searchID } = userSearch;
    return sentRequest(this.usersApi.userSearchesPut({ searchID, search: toSearchBody(userSearch) })).pipe(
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

  /** Gives the number of hits; 0 when it cannot be had. */
  fetchSearchStat(filters: Partial<SearchFilters>): Observable<number> {
    return this.searchForTotal(filters).pipe(
      map(({ totalHits = 0 }) => totalHits),
      logFailure('error', 'Failed to fetch search stat due to:', 0),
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

  /** Follows the events of the identity service. A newer one ends what an older one started. */
  private doAuthListener() {
    this.authListener$
      .pipe(
        switchMap((event) => {
          if (event === 'signedOut') this.forgetUser();
          if (event !== 'signedIn') return EMPTY;
          return keepAsking(() => this.fetchUser(), isEndOfSession).pipe(
            logFailure('error', 'Failed to fetch user due to:'),
          );
        }),
      )
      .subscribe();
  }

  /**
   * The backend notices first that an account was deleted, or signed out everywhere, on another device. Whether that
   * is why it refuses somebody only the identity service can tell.
   */
  private doCheckRefusedSession() {
    const refused$ = new Subject<void>();
    httpClient.interceptors.response.use(undefined, (error) => {
      if (error instanceof HttpError && error.request.isToPortal && error.response?.status === UNAUTHORIZED)
        refused$.next();
      throw error;
    });
    whileSignedIn(() =>
      refused$.pipe(exhaustMap(() => this.fetchUser().pipe(catchError(() => EMPTY)))),
    ).subscribe();
  }

  private forgetUser() {
    userStore.update(setProps({ user: undefined, consent: undefined, status: UserStatus.Anonymous }));
  }

  private keepUser(currentUser: AuthUser, attributes: UserAttributes) {
    const { user, status } = userStore.value;
    if (user?.username !== currentUser.username) {
      // Whoever keeps something of the last user lets go of it now.
      if (user) this.forgetUser();
      const fetched = createUser(currentUser, attributes, this.userCreatorFn);
      userStore.update(setProps({ user: fetched, status: UserStatus.LoggedIn }));
    } else if (status !== UserStatus.LoggedIn) {
      this.setStatus(UserStatus.LoggedIn);
    }
  }

  /** Shows the loading state from the call until its end, whoever still listens by then. */
  private load<Result>(call: () => Promise<Result>): Observable<Result> {
    this.setLoading(true);
    return sentRequest(call().finally(() => this.setLoading(false)));
  }
}

/** After a start without a connection there may be a remembered session that the app does not know of. */
async function signInAnew<Result>(signIn: () => Promise<Result>): Promise<Result> {
  try {
    return await signIn();
  } catch (error) {
    if (!(error instanceof Error) || error.name !== 'UserAlreadyAuthenticatedException') throw error;
    await identity.signOut();
    return signIn();
  }
}

function completeConsent({ favorites = false, searches = false }: Partial<UserConsent> = {}): UserConsent {
  return { favorites, searches };
}

/** Searches of long ago have none. */
function withScope(userSearch: UserSearch): UserSearch {
  const { query } = userSearch;
  return { ...userSearch, query: { ...query, scope: query.scope ?? SearchScope.OnMarket } };
}

function toSearchBody(userSearch: UserSearch): UserSearch {
  const search = mapApiSearch(userSearch);
  makeSetSerializable(search.query);
  return search;
}

/** A failure that a response interceptor has turned into an answer must not pass for a saved search. */
function readSavedSearch(
  answer: Partial<HttpResponse<UserSearch>> & { response?: SubscriptionStatus; message?: string },
) {
  if (answer.data && !(answer instanceof Error)) return answer.data;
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
