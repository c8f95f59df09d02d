import {
  AsyncSubject,
  BehaviorSubject,
  catchError,
  concatMap,
  distinctUntilChanged,
  EMPTY,
  exhaustMap,
  filter,
  finalize,
  firstValueFrom,
  forkJoin,
  map,
  mergeMap,
  type Observable,
  of,
  Subject,
  startWith,
  switchMap,
  take,
  takeUntil,
  tap,
} from 'rxjs';
import { readUserSearches } from '@/data-access/user/conversions/read-user-searches';
import { userQuery } from '@/data-access/user/user-query';
import type { UserSearchStats } from '@/data-access/user/user-search-stats';
import { signedOut$, whileSignedIn } from '@/data-access/user/user-session';
import { usersService } from '@/data-access/user/users-service';
import { logFailure } from '@/data-access/utils/log-failure';
import type { UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { isNotNullOrUndefined } from '@/domain/shared-utils/is-not-null-or-undefined';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { deserializeUserSearches, serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { untilAnswered } from '@/foundation/mobile-app-state/until-answered';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import type { RouteName } from '@/foundation/routes';
import { setProp, setProps } from '@/state/entity-store';
import { SearchRecording } from './search-recording';
import { deleteSearch, mergeSearches, sortSearches, updateSearches } from './user-search-lists';
import { type UserSearchesState, userSearchesPersist, userSearchesStore } from './user-searches-store';

const { initialized$ } = userSearchesPersist;
const SAVED_TAB: RouteName = 'favorites';
const TRY_AGAIN = 'Prøv igen senere.';

/**
 * Keeps the saved searches at the backend, besides recording what the user runs. Every command returns at once; what
 * came of it shows in the store and in toasts.
 */
export class UserSearchesService extends SearchRecording {
  readonly sortSearches = sortSearches;

  private readonly failedCreation$ = new Subject<string>();
  /** Gives the id, on the device, of each search that could not be saved. */
  readonly creationFailed$: Observable<string> = this.failedCreation$.asObservable();

  private readonly failedUpdate$ = new Subject<UserSearch>();
  /** Gives each saved search that could not be changed, as it was to become. */
  readonly updateFailed$: Observable<UserSearch> = this.failedUpdate$.asObservable();

  private readonly fetched$ = new BehaviorSubject(false);
  /** Whether the saved searches are those of the present sign-in, and not what was left on the device. */
  readonly areSavedSearchesFetched$: Observable<boolean> = this.fetched$.asObservable();

  private readonly create$ = new Subject<UserSearch>();
  private readonly update$ = new Subject<UserSearch>();
  private readonly delete$ = new Subject<UserSearch>();

  /** The searches that are being saved, by their id on the device. Each gives its id at the backend, if it got one. */
  private readonly creations = new Map<string, AsyncSubject<string | undefined>>();
  /** The same for those that have been saved since the start. */
  private readonly savedIDs = new Map<string, string>();
  /** The searches that are being deleted. */
  private readonly deletions = new Set<string>();

  constructor() {
    super();
    this.doFetchSavedSearches();
    this.doRecord();
    this.doCreate();
    this.doFinishSaving();
    this.doUpdate();
    this.doDeletion();
    this.doSwitchOffAlerts();
    this.doCleanupOnLogout();
  }

  /** Saves a recent search at the backend, once however often it is asked to meanwhile. */
  create(userSearch: UserSearch): void {
    if (this.creations.has(userSearch.searchID)) return;
    const search = withoutStats(userSearch);
    this.creations.set(search.searchID, new AsyncSubject());
    userSearchesStore.update(
      setProp('searchesBeingSaved', (held) => [search, ...deleteSearch(search, held)]),
    );
    this.create$.next(search);
  }

  /** A search that is still being saved is changed at the backend too, as soon as it is there. */
  update(userSearch: UserSearch): void {
    const search = withoutStats(userSearch);
    userSearchesStore.update(
      setProp('searchesBeingSaved', (held) => updateSearches(held, search.searchID, () => search)),
    );
    this.update$.next(search);
  }

  /** What was changed about it a moment ago no longer matters. */
  delete(userSearch: UserSearch): void {
    this.deletions.add(userSearch.searchID);
    this.forgetSaving(userSearch);
    this.delete$.next(withoutStats(userSearch));
  }

  updateUIState(change: Partial<UserSearchesState['ui']>): void {
    userSearchesStore.update(setProp('ui', (ui) => ({ ...ui, ...change })));
  }

  /** Every sign-in does this by itself, and tries again with the next screen. */
  fetchSavedSearches(): Observable<unknown> {
    const { savedSearches: known } = userSearchesStore.value;
    return usersService.fetchSavedSearches().pipe(
      tap({
        next: (fetched) => {
          userSearchesStore.update(
            // The answer may not know yet what was saved or deleted while it was on its way.
            setProp('savedSearches', (held) =>
              mergeSearches(
                fetched.map((search) => toSavedSearch(search, held)),
                known,
                held,
              ),
            ),
          );
          this.fetched$.next(true);
        },
        error: (error) => console.error('[doFetchSavedSearches()] Error fetching user saved searches', error),
      }),
    );
  }

  /** Takes over the recent searches of an earlier version of the app. Ends when they are on the device. */
  async migrateFromLegacyStore(searches: readonly UserSearch[]): Promise<void> {
    await firstValueFrom(initialized$);
    userSearchesStore.update(
      setProp('unsavedSearches', (held) => mergeSearches(held, [], readUserSearches(searches))),
    );
    await userSearchesPersist.whenStored();
  }

  private doFetchSavedSearches() {
    // An answer without any may have been a slip of the backend's.
    const backAtNone$ = appQuery.currentScreen$.pipe(
      filter((screen) => screen === SAVED_TAB && userSearchesStore.value.savedSearches.length === 0),
    );
    whileSignedIn(() => {
      this.fetched$.next(false);
      return initialized$.pipe(
        switchMap(() => backAtNone$.pipe(startWith(undefined))),
        exhaustMap(() => untilAnswered(() => this.fetchSavedSearches())),
      );
    }).subscribe();
  }

  private doCreate() {
    const save = (search: UserSearch) =>
      this.saveNewSearch(search).pipe(
        tap((savedID) => {
          if (savedID) this.moveToSaved(search, savedID);
          this.endCreation(search, savedID);
        }),
      );
    whileSignedIn(() => this.create$.pipe(concatMap(save))).subscribe();
  }

  private saveNewSearch({ searchID, ...search }: UserSearch): Observable<string | undefined> {
    return usersService.storeSearch(search as UserSearch).pipe(
      map((saved) => saved?.searchID),
      toastsService.tellFailure({ title: 'Søgning kunne ikke gemmes', message: TRY_AGAIN }),
      logFailure('error', 'Failed to save user search due to:', undefined),
    );
  }

  private moveToSaved(search: UserSearch, savedID: string) {
    const saved = { ...search, searchID: savedID, isSaved: true };
    this.savedIDs.set(search.searchID, savedID);
    userSearchesStore.update(
      setProps(({ savedSearches, unsavedSearches, activeSearchId }) => ({
        unsavedSearches: deleteSearch(search, unsavedSearches),
        savedSearches: [saved, ...deleteSearch(saved, savedSearches)],
        ...(activeSearchId === search.searchID && { activeSearchId: savedID, isActiveSearchSaved: true }),
      })),
    );
    // People may have changed it since.
    if (userSearchesStore.value.activeSearchId === savedID) this.store();
  }

  /** "Din søgning er gemt" was said at once. What the app could not do before it ended is done at its next start. */
  private doFinishSaving() {
    whileSignedIn(() => this.areSavedSearchesFetched$.pipe(filter(Boolean), take(1))).subscribe(() => {
      const { searchesBeingSaved, savedSearches } = userSearchesStore.value;
      for (const search of searchesBeingSaved) {
        // The backend may have saved it all the same, but not what people changed about it in the sheet.
        const saved = findUserSearchByQuery(savedSearches, search);
        if (!saved) {
          this.create(search);
          continue;
        }
        this.forgetSaving(search);
        const isChanged = wishesOf(search) !== wishesOf(saved);
        if (isChanged) this.update({ ...search, searchID: saved.searchID, isSaved: true });
      }
    });
  }

  private forgetSaving(search: UserSearch) {
    userSearchesStore.update(setProp('searchesBeingSaved', (held) => deleteSearch(search, held)));
  }

  private endCreation(search: UserSearch, savedID?: string) {
    const { searchID } = search;
    this.forgetSaving(search);
    const creation = this.creations.get(searchID);
    this.creations.delete(searchID);
    creation?.next(savedID);
    creation?.complete();
    if (!savedID) this.failedCreation$.next(searchID);
  }

  private doUpdate() {
    this.update$
      .pipe(
        concatMap((search) => {
          if (this.deletions.has(search.searchID)) return EMPTY;
          const isDeleted$ = this.delete$.pipe(filter(({ searchID }) => searchID === search.searchID));
          return this.send(search, (saved) => usersService.saveSearch(saved), {
            log: '[doUpdate()] Failed to save user search due to:',
            title: 'Søgning kunne ikke opdateres',
            report: (unchanged) => this.failedUpdate$.next(unchanged),
          }).pipe(takeUntil(isDeleted$));
        }),
      )
      .subscribe((search) => {
        userSearchesStore.update(
          setProp(listOf(search), (searches) =>
            updateSearches(searches, search.searchID, () => ({ ...search, updatedAt: new Date() })),
          ),
        );
        toastsService.showSuccess({ title: 'Søgning opdateret', message: '' });
      });
  }

  private doDeletion() {
    this.delete$
      .pipe(
        concatMap((search) =>
          this.send(search, (saved) => usersService.deleteSearch(saved), {
            log: '[doDeletion()] Failed to delete user saved search due to:',
            title: 'Søgning kunne ikke slettes',
          }).pipe(finalize(() => this.deletions.delete(search.searchID))),
        ),
      )
      .subscribe((search) => {
        this.forget(search);
        toastsService.showSuccess({ title: 'Søgning er ikke længere gemt', message: '' });
      });
  }

  /** Tells the backend of a change to a saved search. Recent ones never leave the device. */
  private send(
    given: UserSearch,
    request: (search: UserSearch) => Observable<unknown>,
    failure: { log: string; title: string; report?: (search: UserSearch) => void },
  ): Observable<UserSearch> {
    return this.afterCreation(given).pipe(
      switchMap((search) => {
        if (!search.isSaved) return of(search);
        return request(search).pipe(
          map(() => search),
          toastsService.tellFailure({ title: failure.title, message: TRY_AGAIN }),
          tap({ error: () => failure.report?.(search) }),
          logFailure('error', failure.log),
        );
      }),
    );
  }

  /** Whoever opened a search before it was saved goes on using that copy. Gives it as the backend knows it. */
  private afterCreation(search: UserSearch): Observable<UserSearch> {
    const savedID$ = this.creations.get(search.searchID) ?? of(this.savedIDs.get(search.searchID));
    return savedID$.pipe(
      map((savedID) => (savedID ? { ...search, searchID: savedID, isSaved: true } : search)),
    );
  }

  private forget(search: UserSearch) {
    const isActive = userSearchesStore.value.activeSearchId === search.searchID;
    userSearchesStore.update(setProp(listOf(search), (searches) => deleteSearch(search, searches)));
    if (!isActive) return;
    this.clearActiveSearch();
    // Its results are still on screen, and the user may want to save them again. A recent search that was deleted
    // must not come back by itself.
    if (search.isSaved) this.store();
  }

  /** Without consent there must be no news about saved searches. */
  private doSwitchOffAlerts() {
    const isAllowed$ = userQuery.consent$.pipe(
      isNotNullOrUndefined(),
      // An incomplete profile is no withdrawal.
      map(({ searches }) => searches !== false),
      distinctUntilChanged(),
    );
    // What was left on the device may be older than what the backend has, and would overwrite it.
    const areFetched$ = this.areSavedSearchesFetched$.pipe(filter(Boolean), take(1));
    whileSignedIn(() => isAllowed$.pipe(switchMap((isAllowed) => (isAllowed ? EMPTY : areFetched$))))
      .pipe(mergeMap(() => this.switchOffAlerts()))
      .subscribe((answers) => {
        userSearchesStore.update(
          setProp('savedSearches', (held) =>
            held.map((search) => {
              const answer = answers.find(({ searchID }) => searchID === search.searchID);
              return answer ? toSavedSearch(answer, held) : search;
            }),
          ),
        );
      });
  }

  private switchOffAlerts(): Observable<UserSearch[]> {
    const withoutAlerts = userSearchesStore.value.savedSearches
      .filter(({ metadata: { subscribe } }) => subscribe?.email || subscribe?.pushNotification)
      .map((search) => ({
        ...search,
        metadata: { ...search.metadata, subscribe: { email: false, pushNotification: false } },
      }));
    return forkJoin(withoutAlerts.map((search) => usersService.saveSearch(search))).pipe(
      catchError(() => EMPTY),
    );
  }

  private doCleanupOnLogout() {
    signedOut$.pipe(switchMap(() => initialized$)).subscribe(() => {
      console.log('[doCleanupOnLogout()] Cleaning up user searches on logout');
      for (const creation of this.creations.values()) creation.complete();
      this.creations.clear();
      userSearchesStore.update(setProps({ savedSearches: [], searchesBeingSaved: [] }));
      this.clearActiveSearch();
    });
  }
}

function listOf({ isSaved }: UserSearch) {
  return isSaved ? 'savedSearches' : 'unsavedSearches';
}

function wishesOf({ metadata: { name, subscribe } }: UserSearch) {
  return [name, subscribe?.email, subscribe?.pushNotification].join('|');
}

/** The home screen's searches carry their numbers of hits, which are no part of the search. */
function withoutStats(search: UserSearchStats): UserSearch {
  const { newHits, priceDrop, pendingStats, ...userSearch } = search;
  return userSearch;
}

/** Completes a search that the backend answered with what the device alone knows about it. */
function toSavedSearch(answer: UserSearch, held: readonly UserSearch[]): UserSearch {
  // Its places and types are lists; the app's own searches hold sets.
  const search: UserSearch = deserializeUserSearches(serializeUserSearches(answer));
  const local = held.find(({ searchID }) => searchID === search.searchID);
  const createdAt = search.createdAt ? new Date(search.createdAt) : undefined;
  return {
    ...search,
    query: { ...search.query, ...rentLimits(local?.query) },
    isSaved: true,
    updatedAt: local?.updatedAt ?? createdAt ?? search.updatedAt,
  };
}

export const userSearchesService = new UserSearchesService();
