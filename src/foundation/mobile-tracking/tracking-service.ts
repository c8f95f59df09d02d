import {
  catchError,
  defer,
  EMPTY,
  filter,
  map,
  mergeMap,
  ReplaySubject,
  Subject,
  switchMap,
  take,
} from 'rxjs';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { analytics } from '@/platform/analytics/analytics';
import { trackingPermission } from '@/platform/tracking-permission/tracking-permission';
import { isIOS } from '../mobile-utils/platform-flags';
import type { TrackingPageGroup } from './tracking-page-group';

type AnalyticsEvent = { name: string; params: Readonly<Record<string, string | number>> };

/**
 * Sends the events that must carry the user's identity. Until it is known who the user is, and that they may be
 * tracked, events wait; then they go out in the order in which they came.
 */
export class TrackingService {
  private readonly event$ = new Subject<AnalyticsEvent>();
  private readonly initialized$ = new ReplaySubject<true>(1);
  private readonly enabled$ = new ReplaySubject<boolean>(1);

  constructor() {
    this.doIdentify();
    this.doSendEvents();
    this.readPermission();
  }

  logEvent(name: string, params: AnalyticsEvent['params']): void {
    this.event$.next({ name, params });
  }

  logPageGroup(pageGroup: TrackingPageGroup, params?: AnalyticsEvent['params']): void {
    this.logEvent('page_view', { pageGroup, ...params });
  }

  /** `variation` is the id of the address. */
  trackFavorite(variation: string, kind: 'for_sale' | 'not_for_sale' = 'for_sale'): void {
    const type = kind === 'not_for_sale' ? 'save item - not for sale' : 'save item';
    this.logEvent('search_tool', { type, variation });
  }

  private doIdentify() {
    userQuery.status$
      .pipe(
        filter((status) => status !== UserStatus.Pending),
        // Read anew for each status, so that nobody is taken for the user before them.
        switchMap(() => userQuery.user$.pipe(take(1))),
        map((user) => user?.hashedId ?? null),
      )
      .subscribe((userId) => {
        identify(userId);
        console.log('[TrackingService] Tracking initialized:', { userId });
        this.initialized$.next(true);
      });
  }

  /** Asked once: a permission that is given later counts from the next start. */
  private async readPermission() {
    if (!isIOS) {
      this.enabled$.next(true);
      return;
    }
    try {
      const status = await trackingPermission.getStatus();
      console.log('[TrackingService] Tracking status:', status);
      this.enabled$.next(status === 'authorized' || status === 'unavailable');
    } catch (error) {
      console.error('[TrackingService] Failed to read the tracking status due to:', error);
      this.enabled$.next(false);
    }
  }

  private doSendEvents() {
    this.event$
      .pipe(
        mergeMap((event) => {
          console.log(`[TrackingService] Logging event: ${describe(event)}`);
          return this.whenOpen().pipe(switchMap(() => send(event)));
        }),
      )
      .subscribe();
  }

  /** Ends without a value when tracking is refused, so that events don't pile up for nothing. */
  private whenOpen() {
    return this.enabled$.pipe(
      take(1),
      filter(Boolean),
      switchMap(() => this.initialized$.pipe(take(1))),
    );
  }
}

function identify(userId: string | null) {
  const calls = [
    analytics.setUserId(userId),
    analytics.setUserProperties({ KalvoraID: userId }),
    analytics.setDefaultEventParameters({ user_status: userId ? 'logged-in' : null }),
  ];
  // Events are worth having without an identity too.
  for (const call of calls) call.catch(() => {});
}

function send(event: AnalyticsEvent) {
  return defer(async () => {
    await analytics.logEvent(event.name, event.params);
    console.log(`[TrackingService] Event logged: ${describe(event)}`);
  }).pipe(
    catchError((error) => {
      console.error(`[TrackingService] Error logging event: ${event.name}, error:`, error);
      return EMPTY;
    }),
  );
}

function describe({ name, params }: AnalyticsEvent) {
  return `${name}, params: ${JSON.stringify(params)}`;
}

export const trackingService = new TrackingService();
