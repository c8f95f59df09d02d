import { distinctUntilChanged, map, type Observable } from 'rxjs';
import type { Case } from '@/api-client/records/case';
import type { SavedSearchNotification, UserNotification } from '@/api-client/records/notification';
import type { BoundingBox } from '@/domain/search/search-filters';
import { countUnread, filterNotifications } from './filter-notifications';
import {
  type NotificationScope,
  type NotificationSearchView,
  type NotificationsState,
  type NotificationsStore,
  notificationsStore,
} from './notifications-store';

type OpenSearch = NotificationsState['search'];

export class NotificationsQuery {
  readonly showRemoveAllNotificationsModal$: Observable<boolean>;
  readonly showAddressesConsentAlert$: Observable<boolean>;
  readonly showSearchesConsentAlert$: Observable<boolean>;
  readonly scope$: Observable<NotificationScope>;
  /** Everything unread, whatever the scope. */
  readonly totalNotificationsCount$: Observable<number>;
  /** The days of the chosen scope. */
  readonly notificationItems$: Observable<readonly UserNotification[]>;
  readonly isFetchingNotificationItems$: Observable<boolean>;
  readonly search: {
    loading$: Observable<boolean>;
    bbox$: Observable<BoundingBox | null>;
    cases$: Observable<OpenSearch['cases']>;
    selectedPinIDs$: Observable<readonly string[]>;
    selectedPins$: Observable<readonly Case[]>;
    view$: Observable<NotificationSearchView>;
  };
  /** The notification whose homes are held. */
  readonly currentNotificationSearch$: Observable<SavedSearchNotification | undefined>;

  constructor(private readonly store: NotificationsStore) {
    this.showRemoveAllNotificationsModal$ = store.select(({ ui }) => ui.showRemoveAllNotificationsModal);
    this.showAddressesConsentAlert$ = store.select(({ ui }) => ui.showAddressesConsentAlert);
    this.showSearchesConsentAlert$ = store.select(({ ui }) => ui.showSearchesConsentAlert);
    this.scope$ = store.select(({ scope }) => scope);
    this.totalNotificationsCount$ = store.select(({ notificationItems }) => countUnread(notificationItems));
    this.notificationItems$ = store
      .selectProps('notificationItems', 'scope')
      .pipe(map(({ notificationItems, scope }) => filterNotifications(notificationItems, scope)));
    this.isFetchingNotificationItems$ = store.select(({ loading }) => loading.fetchingNotificationItems);
    this.search = {
      loading$: store.select(({ search }) => search.loading),
      bbox$: store.select(({ search }) => search.bbox),
      cases$: store.select(({ search }) => search.cases),
      selectedPinIDs$: store.select(({ search }) => search.selectedPinIDs),
      selectedPins$: store
        .select(({ search }) => search)
        .pipe(distinctUntilChanged(hasSamePins), map(toSelectedPins)),
      view$: store.select(({ search }) => search.view),
    };
    this.currentNotificationSearch$ = store.select(({ notificationItems, search }) =>
      notificationItems
        .find(({ date }) => date === search.date)
        ?.savedSearches?.find(({ savedSearchID }) => savedSearchID === search.searchID),
    );
  }

  getValue(): NotificationsState {
    return this.store.value;
  }
}

function hasSamePins(one: OpenSearch, other: OpenSearch) {
  return one.cases === other.cases && one.selectedPinIDs === other.selectedPinIDs;
}

function toSelectedPins({ cases: { isNew, priceChanges }, selectedPinIDs }: OpenSearch) {
  return [...isNew, ...priceChanges].filter(({ caseID }) => selectedPinIDs.includes(caseID));
}

export const notificationsQuery = new NotificationsQuery(notificationsStore);
