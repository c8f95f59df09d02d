import {
  catchError,
  defaultIfEmpty,
  delay,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  Subject,
  startWith,
  switchMap,
  tap,
} from 'rxjs';
import type { UserNotification } from '@/api-client/records/notification';
import { signedOut$, whileSignedIn } from '@/data-access/user/user-session';
import { userNotificationsService } from '@/data-access/user-notifications/user-notifications-service';
import { askAgain } from '@/data-access/utils/ask-again';
import { isGone } from '@/data-access/utils/is-gone';
import { keepEqual } from '@/data-access/utils/keep-equal';
import { logFailure } from '@/data-access/utils/log-failure';
import { whenConnected } from '@/data-access/utils/when-connected';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { appStore } from '@/foundation/mobile-app-state/app-store';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { boxAround } from '@/foundation/mobile-utils/box-around';
import type { RouteName } from '@/foundation/routes';
import { checkSession } from '@/services/mobile-auth/check-session';
import { backendSearches } from '@/services/user-searches/backend-searches';
import { reset, setProp, setProps } from '@/state/entity-store';
import { newsOpened$, newsOutdated$ } from './news-outdated';
import { notificationsQuery } from './notifications-query';
import {
  type NotificationScope,
  type NotificationSearchView,
  type NotificationsState,
  notificationsStore,
} from './notifications-store';
import { openSearchGivenUp$ } from './search-given-up';
import { tellViewed, unreadMarks, type ViewedNews } from './viewed-news';

type SearchDay = { searchID: string; date: string };

const NOT_ALL_REMOVED = { title: 'Ikke alle notifikationer kunne fjernes', message: 'Prøv igen senere' };

const SEARCH_SCREEN = 'NotificationsSearch' satisfies RouteName;
const NO_CASES: NotificationsState['search']['cases'] = { isNew: [], priceChanges: [], previews: [] };

/** News about saved homes and searches. What has been read is known to the backend alone. */
export class NotificationsService {
  private readonly fetch$ = new Subject<void>();
  private readonly viewed$ = new Subject<ViewedNews>();
  private readonly cases$ = new Subject<SearchDay>();

  constructor() {
    this.doFetchNotifications();
    this.doHandleViewed();
    this.doUpdateMap();
    this.doGetCases();
    this.doCloseSearch();
    this.doForgetUser();
  }

  /** Every sign-in fetches by itself. */
  fetchNotifications(): void {
    this.fetch$.next();
  }

  /** Marks the news about a saved home as read and opens its page. */
  viewAddressNotification(notificationIDs: readonly string[], addressID?: string, caseID?: string): void {
    this.viewed$.next({ marks: notificationIDs.map((id) => ({ id, kind: 'favorites' })) });
    if (caseID) appService.navigate('PresentationOnMarketAddress', { caseID });
    else if (addressID) appService.navigate('PresentationSoldAddress', { addressID });
  }

  /** Opens the homes behind the news about a saved search, which count as read once these are there. */
  viewSearchNotification(savedSearchID: string, date: string): void {
    this.setSearchView('list');
    this.loadSearch({ searchID: savedSearchID, date });
    appService.navigate('Notifications', { screen: SEARCH_SCREEN });
  }

  /** For homes that could not be had. */
  reloadSearchNotification(): void {
    const { searchID, date } = notificationsQuery.getValue().search;
    if (searchID && date) this.loadSearch({ searchID, date });
  }

  /** Marks everything as read, whatever the scope. */
  viewAllNotifications(): void {
    const marks = notificationsQuery.getValue().notificationItems.flatMap(unreadMarks);
    if (marks.length === 0) return;
    checkSession();
    this.toggleLoadingFetchNotifications(true);
    toastsService.takeBackError(NOT_ALL_REMOVED);
    this.viewed$.next({ marks, isClearing: true });
  }

  setSearchView(view: NotificationSearchView): void {
    this.updateSearch({ view });
  }

  updateSelectedMapPinIds(selectedPinIDs: readonly string[]): void {
    this.updateSearch({ selectedPinIDs });
  }

  toggleRemoveAllNotificationsModal(showRemoveAllNotificationsModal: boolean): void {
    this.updateUI({ showRemoveAllNotificationsModal });
  }

  toggleAddressesConsentAlert(showAddressesConsentAlert: boolean): void {
    this.updateUI({ showAddressesConsentAlert });
  }

  toggleSearchesConsentAlert(showSearchesConsentAlert: boolean): void {
    this.updateUI({ showSearchesConsentAlert });
  }

  toggleScope(scope: NotificationScope): void {
    notificationsStore.update(setProp('scope', scope));
  }

  toggleLoadingFetchNotifications(fetchingNotificationItems: boolean): void {
    notificationsStore.update(setProp('loading', (loading) => ({ ...loading, fetchingNotificationItems })));
  }

  private loadSearch(day: SearchDay) {
    checkSession();
    const { searchID, date } = notificationsQuery.getValue().search;
    const isOpen = day.searchID === searchID && day.date === date;
    this.updateSearch({
      loading: true,
      hasFailed: false,
      isSearchGone: false,
      ...(!isOpen && { ...day, cases: NO_CASES }),
    });
    this.cases$.next(day);
  }

  private updateUI(change: Partial<NotificationsState['ui']>) {
    notificationsStore.update(setProp('ui', (ui) => ({ ...ui, ...change })));
  }

  private updateSearch(change: Partial<NotificationsState['search']>) {
    notificationsStore.update(setProp('search', (search) => ({ ...search, ...change })));
  }

  private doFetchNotifications() {
    const awaited$ = merge(this.fetch$, newsOutdated$).pipe(startWith(undefined));
    whileSignedIn(() =>
      merge(newsOpened$, awaited$.pipe(tap(() => this.toggleLoadingFetchNotifications(true)))).pipe(
        switchMap(() => this.fetchItems()),
      ),
    ).subscribe((notificationItems) => {
      notificationsStore.update(
        // What was there before is better than nothing, which would read as "no news".
        setProps((held) => ({
          notificationItems: notificationItems ?? held.notificationItems,
          hasFetchFailed: !notificationItems,
          loading: { fetchingNotificationItems: false },
        })),
      );
    });
  }

  private fetchItems(): Observable<readonly UserNotification[] | undefined> {
    return askAgain(() => userNotificationsService.fetchUserNotifications()).pipe(
      logFailure('error', '[doFetchNotifications] Error fetching notifications', undefined),
    );
  }

  private doHandleViewed() {
    whileSignedIn(() => this.viewed$.pipe(mergeMap(tellViewed))).subscribe(
      ({ hasTaken, refused, isClearing }) => {
        // Only the backend knows what is still unread, and what has gone since.
        if (isClearing || hasTaken) this.fetchNotifications();
        if (isClearing && refused.length > 0) {
          toastsService.showError(NOT_ALL_REMOVED);
        }
      },
    );
  }

  private doUpdateMap() {
    notificationsQuery.search.cases$
      .pipe(
        delay(0),
        map(({ isNew, priceChanges }) => boxAround([...isNew, ...priceChanges])),
      )
      .subscribe((bbox) => this.updateSearch({ bbox, selectedPinIDs: [] }));
  }

  private doGetCases() {
    whileSignedIn(() => this.cases$.pipe(switchMap((day) => this.fetchCases(day)))).subscribe((found) =>
      this.updateSearch({ ...found, loading: false }),
    );
    // Whoever comes back, from the page about a lost connection for instance, need not ask once more.
    appQuery.currentScreen$
      .pipe(
        filter((screen) => screen === SEARCH_SCREEN && notificationsQuery.getValue().search.hasFailed),
        whenConnected,
      )
      .subscribe(() => this.reloadSearchNotification());
  }

  private fetchCases({ searchID, date }: SearchDay): Observable<Partial<NotificationsState['search']>> {
    return userNotificationsService.getCasesFromSearchNotification(searchID, date).pipe(
      filter(Boolean),
      tap(() => {
        // Whoever has left meanwhile has not seen them.
        if (appStore.value.currentScreen !== SEARCH_SCREEN) return;
        this.viewed$.next({ marks: [{ id: searchID, kind: 'saved_searches', date }] });
      }),
      map(({ isNew, priceChanges = [], previews = [] }) => {
        // Of a realtor it is a flag, so the check of answers lets anything pass by this name.
        const cases = { isNew: Array.isArray(isNew) ? isNew : [], priceChanges, previews };
        // The same homes as before leave the map and its open pin alone.
        const [kept = cases] = keepEqual(
          [notificationsQuery.getValue().search.cases],
          [cases],
          () => searchID,
        );
        return { cases: kept };
      }),
      defaultIfEmpty({ hasFailed: true }),
      catchError((error) => {
        if (isGone(error)) {
          this.forgetSearch();
          return of({ isSearchGone: true, view: 'list' as const, cases: NO_CASES });
        }
        console.error(
          `[doGetCases] Error getting cases from search "${JSON.stringify({ searchID, date })}":`,
          error,
        );
        return of({ hasFailed: true });
      }),
    );
  }

  /** It was deleted on another device, so what this one holds is out of date. */
  private forgetSearch() {
    this.fetchNotifications();
    backendSearches.fetchAnew();
  }

  /** Its page would lead back to a list that no longer tells of it. */
  private doCloseSearch() {
    whileSignedIn(() => openSearchGivenUp$).subscribe(() =>
      this.updateSearch({ searchID: undefined, date: undefined }),
    );
  }

  private doForgetUser() {
    signedOut$.subscribe(() =>
      notificationsStore.update(
        reset(),
        // New cases, though there are none, bring the map back to the whole country.
        setProp('search', (search) => ({ ...search, cases: { ...search.cases } })),
      ),
    );
  }
}

export const notificationsService = new NotificationsService();
