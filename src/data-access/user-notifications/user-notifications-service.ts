import { map, type Observable } from 'rxjs';
import type { NotificationSearchCases, UserNotification } from '@/api-client/records/notification';
import { createUserNotificationsApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest } from '@/data-access/utils/sent-request';

/** Stands for an answer without any list. Such news are none, but the next answer may hold some. */
export const NO_NEWS: readonly UserNotification[] = [];

/** News about the signed-in user's saved homes and searches. Every operation sends its request at once. */
export class UserNotificationsService {
  private readonly notificationsApi = createUserNotificationsApi();

  /** The only operation that passes its failure on. */
  fetchUserNotifications(): Observable<readonly UserNotification[]> {
    return sentRequest(this.notificationsApi.getUserNotifications()).pipe(
      map(({ data }) => data?.notifications ?? NO_NEWS),
    );
  }

  /** The date is the text that came with the notification. */
  getCasesFromSearchNotification(searchID: string, date: string): Observable<NotificationSearchCases> {
    return sentRequest(this.notificationsApi.getUserNotificationsSavedSearchesCases({ searchID, date })).pipe(
      logFailure('log', '[getCasesFromSearchNotification] Error getting cases from notification:'),
      map(({ data }) => data),
    );
  }

  /** Gives one empty value on success and none on failure. */
  viewFavoriteNotification(notificationID: string): Observable<void> {
    return sentRequest(this.notificationsApi.notificationViewedPost({ notificationID })).pipe(
      logFailure('log', '[viewFavoriteNotification] Error posting view of address:'),
      map(() => undefined),
    );
  }

  /** Gives one empty value on success and none on failure. */
  viewSearchNotification(searchID: string, date: string): Observable<void> {
    return sentRequest(this.notificationsApi.notificationSavedSearchViewedPost({ searchID, date })).pipe(
      logFailure('log', '[viewSearchNotification] Error posting view of search:'),
      map(() => undefined),
    );
  }
}

export const userNotificationsService = new UserNotificationsService();
