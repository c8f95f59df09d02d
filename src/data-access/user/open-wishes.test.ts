import { firstValueFrom } from 'rxjs';
import { loadOnDevice } from '@/foundation/load-on-device-for-tests';
import { createMemoryStorage } from '@/platform/storage/memory-storage';
import type { OpenWish } from './open-wishes';
import { type User, UserStatus } from './user';

const home: OpenWish = { kind: 'address', id: 'a-1', isWanted: true };
const otherHome: OpenWish = { kind: 'preview', id: 'p-1', isWanted: true };
const consent: OpenWish = { kind: 'consent', id: 'searches', isWanted: false };

/** A start of the app, or a tab of the browser. */
function start(storage: ReturnType<typeof createMemoryStorage>, username = 'ida') {
  return loadOnDevice({}, () => {
    require('@/platform/storage/storage').installStorage(storage);
    const { usersService } = require('./users-service') as typeof import('./users-service');
    const wishes = require('./open-wishes') as typeof import('./open-wishes');
    usersService.setUser({ username } as User);
    usersService.setStatus(UserStatus.LoggedIn);
    return { ...wishes, usersService };
  });
}

async function leftBy(storage: ReturnType<typeof createMemoryStorage>, username?: string) {
  await idle();
  const left: OpenWish[] = [];
  start(storage, username).leftWishes$.subscribe((wish) => left.push(wish));
  await idle();
  return left;
}

it('holds the latest wish about each thing until it is settled, for its own user and whatever another tab does', async () => {
  const storage = createMemoryStorage();
  const tabs = [start(storage), start(storage)];
  tabs[0]?.keepWishes([home, consent]);
  await idle();
  tabs[1]?.keepWishes([otherHome]);
  tabs[1]?.keepWishes([{ ...home, isWanted: false }]);
  await idle();
  // This speaks of the earlier wish.
  tabs[0]?.settleWishes([home, consent]);
  expect(await leftBy(storage)).toEqual([otherHome, { ...home, isWanted: false }]);
  expect(await leftBy(storage, 'bo')).toEqual([]);
});

it('leaves nothing of a deleted account', async () => {
  const storage = createMemoryStorage();
  const { keepWishes, usersService } = start(storage);
  keepWishes([home]);
  await idle();
  expect(await storage.getItem('openWishes@ida')).toContain('a-1');
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{}'));
  await firstValueFrom(usersService.deleteUser());
  await idle();
  expect(await storage.getItem('openWishes@ida')).toBeNull();
});

it.each([
  '[{"kind":"addr',
  '{}',
  '[null, 7, {"kind":"address"}, {"kind":"toString","id":"a-1","isWanted":true}]',
])('takes the damaged text %s for none, and goes on', async (text) => {
  const storage = createMemoryStorage({ 'openWishes@ida': text });
  expect(await leftBy(storage)).toEqual([]);
  start(storage).keepWishes([home]);
  expect(await leftBy(storage)).toEqual([home]);
});

function idle() {
  return new Promise((resolve) => setTimeout(resolve));
}
