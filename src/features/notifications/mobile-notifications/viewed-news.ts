import {
  catchError,
  EMPTY,
  expand,
  forkJoin,
  map,
  type Observable,
  of,
  skip,
  switchMap,
  take,
  throwIfEmpty,
} from 'rxjs';
import type { UserNotification } from '@/api-client/records/notification';
import { userNotificationsService } from '@/data-access/user-notifications/user-notifications-service';
import { askAgain } from '@/data-access/utils/ask-again';
import { whenConnected } from '@/data-access/utils/when-connected';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { notificationsStore } from './notifications-store';

type NotificationViewMark =
  { kind: 'favorites'; id: string } | { kind: 'saved_searches'; id: string; date: string };

export type ViewedNews = {
  marks: readonly NotificationViewMark[];
  /** All at once: people wait for the result. */
  isClearing?: boolean;
};

/** Tells the backend what has been read. Gives what came of it, each time that it is tried. */
export function tellViewed(viewed: ViewedNews) {
  return postAll(viewed).pipe(
    // Whoever clears the news is told, and tries again. What was opened without a connection is sent later.
    expand(({ refused, isClearing }) => (isClearing || refused.length === 0 ? EMPTY : postLater(refused))),
  );
}

/** Searches first. Events of a home that were read before are marked once more with the others. */
export function unreadMarks({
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

function postAll({ marks, isClearing = false }: ViewedNews) {
  return forkJoin(marks.map(post)).pipe(
    map((taken) => ({
      hasTaken: taken.includes(true),
      refused: marks.filter((_, index) => !taken[index]),
      isClearing,
    })),
  );
}

/** With the next screen, as the one about a lost connection has closed by then. */
function postLater(marks: readonly NotificationViewMark[]) {
  return appQuery.currentScreen$.pipe(
    skip(1),
    whenConnected,
    take(1),
    switchMap(() => postAll({ marks: marks.filter(isStillUnread) })),
  );
}

/** Tells whether the backend has taken it. */
function post(mark: NotificationViewMark): Observable<boolean> {
  const ask = () =>
    mark.kind === 'favorites'
      ? userNotificationsService.viewFavoriteNotification(mark.id)
      : userNotificationsService.viewSearchNotification(mark.id, mark.date);
  return askAgain(() => ask().pipe(throwIfEmpty())).pipe(
    map(() => true),
    catchError(() => of(false)),
  );
}

/** Another device may have read it meanwhile, or the backend may know it no longer. */
function isStillUnread(mark: NotificationViewMark) {
  const { notificationItems } = notificationsStore.value;
  return notificationItems.flatMap(unreadMarks).some((other) => keyOf(other) === keyOf(mark));
}

/** A search has news on several days. */
function keyOf(mark: NotificationViewMark) {
  return mark.kind === 'favorites' ? mark.id : `${mark.id} ${mark.date}`;
}

function isUnread({ newNotificationsAmount }: { newNotificationsAmount: number }) {
  return newNotificationsAmount > 0;
}
