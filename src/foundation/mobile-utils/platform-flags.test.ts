import type { Device } from '@/platform/device/device';
import { loadOnDevice } from '../load-on-device-for-tests';

const loadOn = (facts: Partial<Device>) =>
  loadOnDevice(facts, () => require('./index') as typeof import('./index'));

it.each([
  [{ os: 'android', isTablet: () => true }, 'isAndroid isAndroidTablet isTablet'],
  [{ os: 'android', brand: 'HUAWEI' }, 'isAndroid isHuawei isPhone'],
  [{ os: 'ios', isPad: true, isTablet: () => true }, 'isIOS isIPad isTablet'],
  [{ os: 'ios', brand: 'huawei' }, 'isIOS isIPhone isPhone'],
] as const)('knows the kind of device %j', (facts, expected) => {
  const flags = Object.entries(loadOn(facts)).filter(
    ([name, value]) => name.startsWith('is') && value === true,
  );
  expect(flags.map(([name]) => name).sort()).toEqual(expected.split(' '));
});

it('tells the portal in every link where the visit came from', () => {
  const iPhone = loadOn({ os: 'ios' });
  const huawei = loadOn({ os: 'android', brand: 'Huawei' });

  expect(iPhone.mobileBuildCaseRedirectUrl('c-1', true, true)).toMatch(
    /^https?:\/\/[^/]+\/viderestilling\/c-1\?is=ios_push_notification&h=1$/,
  );
  expect(huawei.mobileBuildCaseRedirectUrl('c-1')).toMatch(/\/viderestilling\/c-1\?is=android_app$/);
  expect(
    huawei.useOpenHouseRedirectURL({
      caseID: 'c-1',
      nextOpenHouse: { date: '2027-01-09', signUpUrl: 'https://x.dk' },
    }),
  ).toMatch(/\/viderestillingaabenthus\/c-1\?is=android_app$/);
  expect(
    huawei.useOpenHouseRedirectURL({ caseID: 'c-1', nextOpenHouse: { date: '2027-01-09', signUpUrl: '' } }),
  ).toBeUndefined();
});
