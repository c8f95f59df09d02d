import type { UserNotification } from '@/api-client/records/notification';
import type { NotificationScope } from './notifications-store';

/** Days on which nothing of the chosen kind happened are left out. */
export function filterNotifications(days: readonly UserNotification[], scope: NotificationScope) {
  if (scope === 'favorites') {
    return days
      .filter(({ favoriteAddresses }) => favoriteAddresses?.length)
      .map((day) => ({ ...day, savedSearches: [] }));
  }
  if (scope === 'savedSearches') {
    return days
      .filter(({ savedSearches }) => savedSearches?.length)
      .map((day) => ({ ...day, favoriteAddresses: [] }));
  }
  return days;
}

export function countUnread(days: readonly UserNotification[]): number {
  return days
    .flatMap(({ favoriteAddresses = [], savedSearches = [] }) => [...favoriteAddresses, ...savedSearches])
    .reduce((sum, { newNotificationsAmount }) => sum + newNotificationsAmount, 0);
}
