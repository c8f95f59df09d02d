import { act, renderHook } from '@testing-library/react-native';
import { type User, UserProvider } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { AppUpdateContextProvider, useAppUpdate } from '@/foundation/app-update-context';
import { remoteConfigStore } from '@/foundation/mobile-remote-config/remote-config-store';
import { createMemoryRemoteConfig } from '@/platform/remote-config/memory-remote-config';
import { installRemoteConfig } from '@/platform/remote-config/remote-config';
import { reset, setProp } from '@/state/entity-store';
import { useForcedUpdate } from './use-forced-update';

const user: User = {
  id: 'user-1',
  username: 'mette',
  name: 'Mette',
  favoritesCount: 0,
  provider: UserProvider.Email,
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  userStore.update(reset());
  remoteConfigStore.update(reset());
});

function useRequiredUpdate() {
  useForcedUpdate();
  return useAppUpdate().requiresUpdate;
}

const renderRequiredUpdate = () =>
  renderHook(useRequiredUpdate, { wrapper: AppUpdateContextProvider }).result;

it('demands an update of a version that is too old, whoever uses it', async () => {
  installRemoteConfig(createMemoryRemoteConfig(async () => ({ minimum_version_android: '99.0.0' })));
  const requiresUpdate = renderRequiredUpdate();
  expect(requiresUpdate.current).toBe(false);
  await act(() => new Promise(setImmediate));
  expect(requiresUpdate.current).toBe(true);
});

it('demands an update for a moved account only of those who are signed in', async () => {
  installRemoteConfig(createMemoryRemoteConfig(async () => ({ required_user_pool_id: 'another' })));
  const requiresUpdate = renderRequiredUpdate();
  await act(() => new Promise(setImmediate));
  expect(requiresUpdate.current).toBe(false);

  act(() => userStore.update(setProp('user', user)));
  expect(requiresUpdate.current).toBe(true);

  act(() => userStore.update(setProp('user', undefined)));
  expect(requiresUpdate.current).toBe(true);
});
