import { type User, UserStatus } from '@/data-access/user/user';
import type { Device } from '@/platform/device/device';
import type { TrackingStatus } from '@/platform/tracking-permission/tracking-permission';
import { loadOnDevice } from '../load-on-device-for-tests';

/** `sent` is what reaches the analytics service, in order. Without a permission it can't be read. */
function startOn(os: Device['os'], permission?: TrackingStatus) {
  const sent: unknown[][] = [];
  const record =
    (call: string) =>
    async (...given: unknown[]) => {
      sent.push([call, ...given]);
      if (given[0] === 'refused' || call !== 'logEvent') throw new Error('refused');
    };
  const app = loadOnDevice({ os }, () => {
    require('@/platform/tracking-permission/tracking-permission').installTrackingPermission({
      getStatus: async () => permission ?? Promise.reject(new Error('no answer')),
    });
    require('@/platform/analytics/analytics').installAnalytics(
      Object.fromEntries(
        ['logEvent', 'setUserId', 'setUserProperties', 'setDefaultEventParameters'].map((call) => [
          call,
          record(call),
        ]),
      ),
    );
    const { userStore } =
      require('@/data-access/user/user-store') as typeof import('@/data-access/user/user-store');
    const { setProps } = require('@/state/entity-store') as typeof import('@/state/entity-store');
    const { trackingService } = require('./tracking-service') as typeof import('./tracking-service');
    const setUser = (status: UserStatus, hashedId?: string) =>
      userStore.update(setProps({ status, user: hashedId ? ({ hashedId } as User) : undefined }));
    return { trackingService, setUser };
  });
  return { sent, ...app };
}

const settle = () => new Promise(setImmediate);

beforeEach(() => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});

it('holds events back until the user is known, then sends them in order', async () => {
  const { sent, trackingService, setUser } = startOn('android', 'denied');
  trackingService.logPageGroup('Vip|Sold', { addressID: 'a' });
  trackingService.logEvent('refused', {});
  trackingService.trackFavorite('a', 'not_for_sale');
  await settle();
  expect(sent).toEqual([]);

  setUser(UserStatus.LoggedIn, 'H');
  await settle();
  expect(sent).toEqual([
    ['setUserId', 'H'],
    ['setUserProperties', { KalvoraID: 'H' }],
    ['setDefaultEventParameters', { user_status: 'logged-in' }],
    ['logEvent', 'page_view', { pageGroup: 'Vip|Sold', addressID: 'a' }],
    ['logEvent', 'refused', {}],
    ['logEvent', 'search_tool', { type: 'save item - not for sale', variation: 'a' }],
  ]);
});

it('never takes one user for the one before', () => {
  const { sent, trackingService, setUser } = startOn('android', 'denied');
  setUser(UserStatus.LoggedIn, 'first');
  setUser(UserStatus.Anonymous);
  setUser(UserStatus.Pending);
  trackingService.trackFavorite('a');
  setUser(UserStatus.LoggedIn, 'second');
  expect(sent.filter(([call]) => call === 'setUserId' || call === 'logEvent')).toEqual([
    ['setUserId', 'first'],
    ['setUserId', null],
    ['logEvent', 'search_tool', { type: 'save item', variation: 'a' }],
    ['setUserId', 'second'],
  ]);
  expect(sent).toContainEqual(['setDefaultEventParameters', { user_status: null }]);
});

it.each([
  ['authorized', 2],
  ['unavailable', 2],
  ['denied', 0],
  [undefined, 0],
] as const)('on iOS, with the permission %s, sends %d of 2 events', async (permission, count) => {
  const { sent, trackingService, setUser } = startOn('ios', permission);
  setUser(UserStatus.Anonymous);
  trackingService.logPageGroup('More');
  await settle();
  trackingService.logPageGroup('More');
  await settle();
  expect(sent.filter(([call]) => call === 'logEvent')).toHaveLength(count);
});
