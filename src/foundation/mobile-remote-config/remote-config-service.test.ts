import { installDevice } from '@/platform/device/device';
import { createMemoryRemoteConfig } from '@/platform/remote-config/memory-remote-config';
import { installRemoteConfig, type RemoteConfigValues } from '@/platform/remote-config/remote-config';
import { reset } from '@/state/entity-store';
import { remoteConfigService } from './remote-config-service';
import { remoteConfigStore } from './remote-config-store';

async function activateOn(appVersion: string, fetchValues: () => Promise<RemoteConfigValues>) {
  installDevice({ ...jest.requireActual('@/platform/device/device').device, appVersion });
  installRemoteConfig(createMemoryRemoteConfig(fetchValues));
  remoteConfigStore.update(reset());
  remoteConfigService.activate();
  await new Promise(setImmediate);
  return remoteConfigStore.value;
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

it.each([
  ['5.6.1', '5.6.1', true],
  ['5.6.0', '5.6.1', false],
  ['5.9.3', '5.10.0', false],
  ['6.0.0', '5.10.0', true],
  ['5.6.1', 'newest', true],
])('lets %s go on with a minimum of %s: %s', async (appVersion, minimum_version_android, isAllowed) => {
  const state = await activateOn(appVersion, async () => ({ minimum_version_android }));
  expect(state.isUsingMinVersion).toBe(isAllowed);
});

it.each([
  ['another', false],
  ['', true],
])('knows if it signs people in where they have to: "%s"', async (required_user_pool_id, isCorrect) => {
  const state = await activateOn('5.6.1', async () => ({ required_user_pool_id }));
  expect(state.isUsingCorrectUserPoolId).toBe(isCorrect);
});

it('goes by what it was built with when nothing can be fetched', async () => {
  const state = await activateOn('5.6.0', () => Promise.reject(new Error('Network Error')));
  expect(state).toMatchObject({
    isUsingMinVersion: false,
    isUsingCorrectUserPoolId: true,
    isHighlightedCasesEnabled: false,
  });
});
