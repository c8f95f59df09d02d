import type { Device } from '@/platform/device/device';
import type { TrackingStatus } from '@/platform/tracking-permission/tracking-permission';
import { loadOnDevice } from '../../load-on-device-for-tests';

/** What reaches the analytics service. */
function listenOn(os: Device['os'], status: TrackingStatus) {
  const sent: unknown[] = [];
  const events = loadOnDevice({ os }, () => {
    require('@/platform/tracking-permission/tracking-permission').installTrackingPermission({
      getStatus: async () => status,
    });
    require('@/platform/analytics/analytics').installAnalytics({
      logEvent: async (...event: unknown[]) => sent.push(event),
    });
    return require('./analytics-events') as typeof import('./analytics-events');
  });
  return { sent, ...events };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

it.each([
  ['ios', 'authorized', 1],
  ['ios', 'unavailable', 1],
  ['ios', 'denied', 0],
  ['ios', 'not-determined', 0],
  ['android', 'denied', 1],
] as const)('on %s, with tracking "%s", sends %d event', async (os, status, count) => {
  const { logEvent, sent } = listenOn(os, status);
  await logEvent('view', { id: 'a' });
  expect(sent).toHaveLength(count);
});

it('tells of the saved homes being opened, and of no other tab', async () => {
  const { logTabRoute, sent } = listenOn('android', 'unavailable');
  logTabRoute('SearchIndex');
  logTabRoute('favorites');
  await new Promise(setImmediate);
  expect(sent).toEqual([['navigation', { type: 'view_saved_item_list' }]]);
});
