import { analytics } from '@/platform/analytics/analytics';
import { trackingPermission } from '@/platform/tracking-permission/tracking-permission';
import { isIOS } from '../../mobile-utils/platform-flags';
import { routeTrackingMap } from './route-tracking-map';

export type AnalyticsParams = Readonly<Record<string, string | number | undefined>>;

/** Sends an event in the background. On iOS only if people have allowed it, which may change at any time. */
export async function logEvent(name: string, params: AnalyticsParams): Promise<void> {
  try {
    const status = await trackingPermission.getStatus();
    if (isIOS && status !== 'authorized' && status !== 'unavailable') {
      console.log('Logging not enabled - trackingStatus: ', status);
      return;
    }
    console.log('@KV logged event: ', name);
    await analytics.logEvent(name, params);
  } catch (error) {
    console.log('@KV Error logging: ', error);
  }
}

/** `type` is how the user signed in; empty when they sign out. */
export function loggedInEvent(type: string) {
  logEvent('AnalyticsEventLogin', { type });
}

export function logTabRoute(routeName: string) {
  const type = routeTrackingMap.get(routeName);
  if (type) logEvent('navigation', { type });
}
