import {
  catchError,
  defaultIfEmpty,
  delay,
  EMPTY,
  filter,
  forkJoin,
  map,
  type Observable,
  of,
  Subject,
  startWith,
  switchMap,
} from 'rxjs';
import type { UserNotification } from '@/api-client/records/notification';
import { signedOut$, whileSignedIn } from '@/data-access/user/user-session';
import { userNotificationsService } from '@/data-access/user-notifications/user-notifications-service';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { boxAround } from '@/foundation/mobile-utils/box-around';
import { reset, setProp } from '@/state/entity-store';
import { notificationsQuery } from './notifications-query';
import {
  type NotificationScope,
  type NotificationSearchView,
  type NotificationsState,
  notificationsStore,
} from './notifications-store';

type NotificationViewMark =
  { kind: 'favorites'; id: string } | { kind: 'saved_searches'; id: string; date: string };

type SearchDay = { searchID: string; date: string };

/** News about saved homes and searches. What has been read is known to the backend alone. */
export class NotificationsService {
  private readonly fetch$ = new Subject<void>();
  private readonly viewed$ = new Subject<readonly NotificationViewMark[]>();
  private readonly cases$ = new Subject<SearchDay>();

  constructor() {
    this.doFetchNotifications();
    this.doHandleViewed();
    this.doUpdateMap();
    this.doGetCases();
    this.doForgetUser();
  }

  /** Every sign-in fetches by itself. */
  fetchNotifications(): void {
    this.fetch$.next();
  }

  /** Marks the news about a saved home as read and opens its page. */
  viewAddressNotification(notificationIDs: readonly string[], addressID?: string, caseID?: string): void {
    this.viewed$.next(notificationIDs.map((id) => ({ id, kind: 'favorites' })));
    if (caseID) appService.navigate('PresentationOnMarketAddress', { caseID });
    else if (addressID) appService.navigate('PresentationSoldAddress', { addressID });
  }

  /** Marks the news about a saved search as read and opens the homes behind them. */
  viewSearchNotification(savedSearchID: string, date: string): void {
    this.viewed$.next([{ id: savedSearchID, kind: 'saved_searches', date }]);
    this.updateSearch({ loading: true });
    this.cases$.next({ searchID: savedSearchID, date });
    appService.navigate('Notifications', { screen: 'NotificationsSearch' });
  }

  /** Marks everything as read, whatever the scope. */
  viewAllNotifications(): void {
    this.viewed$.next(notificationsQuery.getValue().notificationItems.flatMap(unreadMarks));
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

  private updateUI(change: Partial<NotificationsState['ui']>) {
    notificationsStore.update(setProp('ui', (ui) => ({ ...ui, ...change })));
  }

  private updateSearch(change: Partial<NotificationsState['search']>) {
    notificationsStore.update(setProp('search', (search) => ({ ...search, ...change })));
  }

  private doFetchNotifications() {
    whileSignedIn(() =>
      this.fetch$.pipe(
        startWith(undefined),
        switchMap(() => {
          this.toggleLoadingFetchNotifications(true);
          return this.fetchItems();
        }),
      ),
    ).subscribe((notificationItems) => {
      notificationsStore.update(setProp('notificationItems', notificationItems));
      this.toggleLoadingFetchNotifications(false);
    });
  }

  private fetchItems(): Observable<UserNotification[]> {
    return userNotificationsService.fetchUserNotifications().pipe(
      catchError((error) => {
        console.error('[doFetchNotifications] Error fetching notifications', error);
        return of([]);
      }),
    );
  }

  private doHandleViewed() {
    this.viewed$
      .pipe(
        // Gives nothing for an empty batch, nor when one of its marks was refused.
        switchMap((marks) => forkJoin(marks.map((mark) => this.postViewed(mark)))),
      )
      .subscribe(() => this.fetchNotifications());
  }

  private postViewed(mark: NotificationViewMark): Observable<void> {
    return mark.kind === 'favorites'
      ? userNotificationsService.viewFavoriteNotification(mark.id)
      : userNotificationsService.viewSearchNotification(mark.id, mark.date);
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
  }

  /** Gives nothing to change when the cases cannot be had. */
  private fetchCases({ searchID, date }: SearchDay): Observable<Partial<NotificationsState['search']>> {
    return userNotificationsService.getCasesFromSearchNotification(searchID, date).pipe(
      catchError((error) => {
        console.error(
          `[doGetCases] Error getting cases from search "${JSON.stringify({ searchID, date })}":`,
          error,
        );
        return EMPTY;
      }),
      filter(Boolean),
      map(({ isNew = [], priceChanges = [], previews = [] }) => ({
        searchID,
        date,
        view: 'list' as const,
        cases: { isNew, priceChanges, previews },
      })),
      defaultIfEmpty({}),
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

/** Searches first. Events of a home that were read before are marked once more with the others. */
function unreadMarks({
  date,
  savedSearches = [],
  favoriteAddresses = [],
}: UserNotification): NotificationViewMark[] {
  return [
    ...savedSearches
      .filter(isUnread)
      .map(({ savedSearchID }) => ({ id: savedSearchID, kind: 'saved_searches' as const, date })),
    ...favoriteAddresses
      .filter(isUnread)
      .flatMap(({ events }) => events)
      .map(({ notificationID }) => ({ id: notificationID, kind: 'favorites' as const })),
  ];
}

function isUnread({ newNotificationsAmount }: { newNotificationsAmount: number }) {
  return newNotificationsAmount > 0;
}

export const notificationsService = new NotificationsService();
