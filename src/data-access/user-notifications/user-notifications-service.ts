import { map, type Observable } from 'rxjs';
import type { NotificationSearchCases, UserNotification } from '@/api-client/records/notification';
import { createUserNotificationsApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest, sentRequestBody } from '@/data-access/utils/sent-request';

/** Stands for an answer without any list. Such news are none, but the next answer may hold some. */
export const NO_NEWS: readonly UserNotification[] = [];

/**
 * News about the signed-in user's saved homes and searches. Every operation sends its request at once. Those that bring
 * something pass their failure on.
 */
export class UserNotificationsService {
  private readonly notificationsApi = createUserNotificationsApi();

  fetchUserNotifications(): Observable<readonly UserNotification[]> {
    return sentRequest(this.notificationsApi.getUserNotifications()).pipe(
      map(({ data }) => data?.notifications ?? NO_NEWS),
    );
  }

  /** The date is the text that came with the notification. */
  getCasesFromSearchNotification(searchID: string, date: string): Observable<NotificationSearchCases> {
    return sentRequestBody(this.notificationsApi.getUserNotificationsSavedSearchesCases({ searchID, date }));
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
