import { distinctUntilChanged, filter, map, pairwise } from 'rxjs';
import { countUnread, filterNotifications } from './filter-notifications';
import { type NotificationsState, notificationsStore } from './notifications-store';

type OpenSearch = NotificationsState['search'];

export class NotificationsQuery {
  readonly showRemoveAllNotificationsModal$ = notificationsStore.select(
    ({ ui }) => ui.showRemoveAllNotificationsModal,
  );
  readonly showAddressesConsentAlert$ = notificationsStore.select(({ ui }) => ui.showAddressesConsentAlert);
  readonly showSearchesConsentAlert$ = notificationsStore.select(({ ui }) => ui.showSearchesConsentAlert);
  readonly scope$ = notificationsStore.select(({ scope }) => scope);
  /** Everything unread, whatever the scope. */
  readonly totalNotificationsCount$ = notificationsStore.select(({ notificationItems }) =>
    countUnread(notificationItems),
  );
  /** The days of the chosen scope. */
  readonly notificationItems$ = notificationsStore
    .selectProps('notificationItems', 'scope')
    .pipe(map(({ notificationItems, scope }) => filterNotifications(notificationItems, scope)));
  readonly isFetchingNotificationItems$ = notificationsStore.select(
    ({ loading }) => loading.fetchingNotificationItems,
  );
  readonly hasFetchFailed$ = notificationsStore.select(({ hasFetchFailed }) => hasFetchFailed);
  readonly search = {
    loading$: notificationsStore.select(({ search }) => search.loading),
    hasFailed$: notificationsStore.select(({ search }) => search.hasFailed),
    isSearchGone$: notificationsStore.select(({ search }) => search.isSearchGone),
    bbox$: notificationsStore.select(({ search }) => search.bbox),
    cases$: notificationsStore.select(({ search }) => search.cases),
    selectedPinIDs$: notificationsStore.select(({ search }) => search.selectedPinIDs),
    selectedPins$: notificationsStore
      .select(({ search }) => search)
      .pipe(distinctUntilChanged(hasSamePins), map(toSelectedPins)),
    view$: notificationsStore.select(({ search }) => search.view),
  };
  /** Nothing is open any more, as its user has been signed out or has given it up. */
  readonly searchClosed$ = notificationsStore
    .select(({ search }) => search.searchID)
    .pipe(
      pairwise(),
      filter(([, searchID]) => !searchID),
    );
  /** The notification that is open. */
  readonly currentNotificationSearch$ = notificationsStore.select(({ notificationItems, search }) =>
    notificationItems
      .find(({ date }) => date === search.date)
      ?.savedSearches?.find(({ savedSearchID }) => savedSearchID === search.searchID),
  );

  getValue(): NotificationsState {
    return notificationsStore.value;
  }
}

function hasSamePins(one: OpenSearch, other: OpenSearch) {
  return one.cases === other.cases && one.selectedPinIDs === other.selectedPinIDs;
}

function toSelectedPins({ cases: { isNew, priceChanges }, selectedPinIDs }: OpenSearch) {
  return [...isNew, ...priceChanges].filter(({ caseID }) => selectedPinIDs.includes(caseID));
}

export const notificationsQuery = new NotificationsQuery();
