import { installIdentity } from '@/platform/identity/identity';
import { createMemoryIdentity } from '@/platform/identity/memory-identity';
import { createMemoryPush } from '@/platform/push/memory-push';
import { installPush } from '@/platform/push/push';
import { settled } from '../../sample-backend/settled-for-tests';

it('has the app search, know its user and hear of news without any screen', async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
  const timesAskedFor = (path: string) =>
    fetch.mock.calls.filter(([url]) => new URL(String(url)).pathname.endsWith(path)).length;

  const password = 'hemmelig1';
  const identity = createMemoryIdentity({ ida: { password, attributes: { sub: 'user-1' } } });
  await identity.signIn({ username: 'ida', password });
  installIdentity(identity);
  const push = createMemoryPush();
  installPush(push);

  // Only now, as the entry does it: the services are made while this loads.
  const { configureServices } = require('./configure-services') as typeof import('./configure-services');
  const { userStore } =
    require('@/data-access/user/user-store') as typeof import('@/data-access/user/user-store');
  configureServices();
  await settled();
  expect(timesAskedFor('/search/list/cases')).toBe(1);
  // The first home's page would make room for them while it is read.
  expect(timesAskedFor('/points_of_interest')).toBe(1);
  expect(userStore.value.user).toMatchObject({
    id: 'user-1',
    hashedId: expect.stringMatching(/^[0-9a-f]{36}$/),
  });

  const before = timesAskedFor('/notifications');
  await push.receiveInBackground({ data: { route: 'address', caseID: 'c' } });
  await settled();
  expect(timesAskedFor('/notifications')).toBe(before + 1);
});
