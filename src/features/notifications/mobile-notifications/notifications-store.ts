import type { NotificationSearchCases, UserNotification } from '@/api-client/records/notification';
import type { BoundingBox } from '@/domain/search/search-filters';
import { createStore } from '@/state/entity-store';

export type NotificationScope = 'all' | 'favorites' | 'savedSearches';
export type NotificationSearchView = 'map' | 'list';

export type NotificationsState = {
  ui: {
    showRemoveAllNotificationsModal: boolean;
    showAddressesConsentAlert: boolean;
    showSearchesConsentAlert: boolean;
  };
  scope: NotificationScope;
  /** One entry for each day, in the backend's order. */
  notificationItems: readonly UserNotification[];
  /** The saved search whose news are open. */
  search: {
    loading: boolean;
    /** The homes could not be had. */
    hasFailed: boolean;
    /** It has been deleted, on another device or a moment ago. */
    isSearchGone: boolean;
    view: NotificationSearchView;
    bbox: BoundingBox | null;
    selectedPinIDs: readonly string[];
    cases: Required<NotificationSearchCases>;
    searchID?: string;
    /** The day as the notification gives it. */
    date?: string;
  };
  loading: { fetchingNotificationItems: boolean };
  /** The last fetch brought nothing: what is there may be out of date. */
  hasFetchFailed: boolean;
};

export const notificationsInitialState: NotificationsState = {
  ui: {
    showRemoveAllNotificationsModal: false,
    showAddressesConsentAlert: true,
    showSearchesConsentAlert: true,
  },
  scope: 'all',
  notificationItems: [],
  search: {
    loading: false,
    hasFailed: false,
    isSearchGone: false,
    view: 'map',
    bbox: null,
    selectedPinIDs: [],
    cases: { isNew: [], priceChanges: [], previews: [] },
    searchID: undefined,
    date: undefined,
  },
  loading: { fetchingNotificationItems: false },
  hasFetchFailed: false,
};

export const notificationsStore = createStore<NotificationsState>({
  name: 'notificationsMobile',
  initialState: notificationsInitialState,
});
