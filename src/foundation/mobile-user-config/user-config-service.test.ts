import { createMemoryStorage } from '@/platform/storage/memory-storage';
import type { KeyValueStorage } from '@/platform/storage/storage';
import { settled } from '../../../sample-backend/settled-for-tests';
import { loadOnDevice } from '../load-on-device-for-tests';
import type { UserConfigState } from './user-config-store';

/** One start of the app, up to when it has settled. */
async function start(storage: KeyValueStorage, { os = 'android' as 'android' | 'ios', legacy = {} } = {}) {
  const app = loadOnDevice({ os }, () => {
    require('@/platform/storage/storage').installStorage(storage);
    require('@/platform/tracking-permission/tracking-permission').installTrackingPermission({
      request: () => Promise.reject(new Error('no prompt')),
    });
    return require('./index') as typeof import('./index');
  });
  app.userConfigService.migrateFromLegacyStore(legacy as Partial<UserConfigState>);
  await settled();
  app.userConfigService.enqueue('CookiesConsentModal');
  app.userConfigService.enqueue('NewsTabTooltip');
  await settled();

  let asksForConsent: boolean | undefined;
  app.userConfigQuery.modals.cookiesConsent$.subscribe((isShown) => {
    asksForConsent = isShown;
  });
  return { ...app, asksForConsent: () => Boolean(asksForConsent), state: () => app.userConfigStore.value };
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

it.each(['android', 'ios'] as const)('asks for consent on %s until it has been given once', async (os) => {
  const storage = createMemoryStorage();
  expect((await start(storage, { os })).asksForConsent()).toBe(true);

  const second = await start(storage, { os });
  expect(second.asksForConsent()).toBe(true);
  second.userConfigService.processCookiesConsent();
  await settled();
  expect(second.asksForConsent()).toBe(false);
  expect(second.state().active).toBe('NewsTabTooltip');

  const lengths: number[] = [];
  for (let count = 0; count < 3; count += 1) {
    const later = await start(storage, { os });
    expect(later.asksForConsent()).toBe(false);
    lengths.push(later.state().queue.length);
  }
  expect(lengths[2]).toBe(lengths[1]);
});

it.each([
  ['{"consentApproved":true}', false],
  ['{"consentApproved":false}', true],
  ['{"consent', true],
])('takes over the answer %s from an older version', async (answer, isAskedAgain) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const storage = createMemoryStorage({ '@vrn_askedAboutConsent': answer });
  expect((await start(storage)).asksForConsent()).toBe(isAskedAgain);
  expect(await storage.getItem('@vrn_askedAboutConsent')).toBeNull();
});

it('keeps the settings of an older version that arrive before its own are read', async () => {
  const storage = createMemoryStorage({
    'userConfigMobile@store': '{"search":{"mapDrawingGuide":false},"travelTimes":{"calculationsCount":2}}',
  });
  const { state } = await start(storage, { legacy: { search: { mapDrawingGuide: true } } });
  expect(state()).toMatchObject({ search: { mapDrawingGuide: true }, travelTimes: { calculationsCount: 2 } });
});
