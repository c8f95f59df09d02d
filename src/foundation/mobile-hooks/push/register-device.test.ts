import { UserStatus } from '@/data-access/user/user';
import { userTokensService } from '@/data-access/user/user-tokens-service';
import { usersService } from '@/data-access/user/users-service';
import { createMemoryPush } from '@/platform/push/memory-push';
import { installPush } from '@/platform/push/push';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { registerDevice } from './register-device';

it('has notifications sent to whoever signs in before answering whether they may show', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const store = jest.spyOn(userTokensService, 'store').mockImplementation();
  installPush({ ...createMemoryPush({ token: 'device' }), requestPermission: () => new Promise(() => {}) });
  registerDevice();
  usersService.setStatus(UserStatus.LoggedIn);
  await settled();
  expect(store.mock.calls).toEqual([['device']]);
});
