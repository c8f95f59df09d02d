import { catchError, EMPTY, map, type Observable } from 'rxjs';
import type { NotificationSearchCases, UserNotification } from '@/api-client/records/notification';
import { createUserNotificationsApi } from '@/api-client/setup/factories';
import type { NotificationsApi } from '@/api-client/tags';
import { sentRequest } from '@/data-access/utils/sent-request';

/** News about the signed-in user's saved homes and searches. Every operation sends its request at once. */
export class UserNotificationsService {
  constructor(private readonly notificationsApi: NotificationsApi) {}

  /** The only operation that passes its failure on. */
  fetchUserNotifications(): Observable<UserNotification[]> {
    return sentRequest(this.notificationsApi.getUserNotifications()).pipe(
      map(({ data }) => data?.notifications ?? []),
    );
  }

  /** The date is the text that came with the notification. */
  getCasesFromSearchNotification(searchID: string, date: string): Observable<NotificationSearchCases> {
    return answerOrNone(
      this.notificationsApi.getUserNotificationsSavedSearchesCases({ searchID, date }),
      '[getCasesFromSearchNotification] Error getting cases from notification:',
    ).pipe(map(({ data }) => data));
  }

  /** Gives one empty value on success and none on failure. */
  viewFavoriteNotification(notificationID: string): Observable<void> {
    return answerOrNone(
      this.notificationsApi.notificationViewedPost({ notificationID }),
      '[viewFavoriteNotification] Error posting view of address:',
    ).pipe(map(() => undefined));
  }

  /** Gives one empty value on success and none on failure. */
  viewSearchNotification(searchID: string, date: string): Observable<void> {
    return answerOrNone(
      this.notificationsApi.notificationSavedSearchViewedPost({ searchID, date }),
      '[viewSearchNotification] Error posting view of search:',
    ).pipe(map(() => undefined));
  }
}

function answerOrNone<Answer>(request: Promise<Answer>, message: string): Observable<Answer> {
  return sentRequest(request).pipe(
    catchError((error) => {
      console.log(message, error);
      return EMPTY;
    }),
  );
}

export const userNotificationsService = new UserNotificationsService(createUserNotificationsApi());
