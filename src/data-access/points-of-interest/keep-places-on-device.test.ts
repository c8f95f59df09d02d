import { type User, UserStatus } from '@/data-access/user/user';
import { createMemoryStorage } from '@/platform/storage/memory-storage';

const storage = createMemoryStorage();
const location = { lat: 55, lon: 10 };

it('has the places of somebody who never signed in also after a restart, and none that was deleted', async () => {
  const before = await start();
  before.addPointOfInterest('Arbejde|Skolevej 1', location).subscribe();
  const [place] = (await start()).places();
  expect(place).toMatchObject({ name: 'Arbejde|Skolevej 1', location });

  before.deletePointOfInterest(place?.userPointOfInterestID ?? '').subscribe();
  expect((await start()).places()).toEqual([]);
});

it.each([
  ['had not reached the backend', false],
  ['had reached it', true],
])('has the backend keep a place once when the app ended while it was sent and %s', async (_, isTaken) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const kept: object[] = [];
  let isEnding = true;
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, { method, body } = {}) => {
    if (method === 'POST' && (!isEnding || isTaken)) {
      kept.push({ ...JSON.parse(String(body)), userPointOfInterestID: 'p-1' });
    }
    if (isEnding) await late;
    const answer = method === 'POST' ? { userPointOfInterest: kept[0] } : { userPointsOfInterest: kept };
    return new Response(JSON.stringify(answer));
  });

  const before = await start();
  before.addPointOfInterest('Hjem|Skolevej 2', location).subscribe();
  before.signIn();
  await idle();
  isEnding = false;
  const after = await start();
  after.signIn();
  await idle();
  expect(kept).toHaveLength(1);
  expect(after.places()).toEqual(kept);
  expect((await start()).places()).toEqual([]);
  answerLate();
  await idle();
});

/** Starts the app anew, on the same device. */
async function start() {
  const { pointsOfInterestService, pointsOfInterestStore, usersService } = load();
  await idle();
  return Object.assign(pointsOfInterestService, {
    places: () => [...pointsOfInterestStore.value.entities.values()],
    signIn: () => {
      usersService.setUser({ username: 'ida' } as User);
      usersService.setStatus(UserStatus.LoggedIn);
    },
  });
}

function load() {
  const loaded = {} as typeof import('./points-of-interest-service') &
    typeof import('./points-of-interest-store') &
    typeof import('@/data-access/user/users-service');
  jest.isolateModules(() => {
    require('@/platform/storage/storage').installStorage(storage);
    Object.assign(
      loaded,
      require('./points-of-interest-service'),
      require('./points-of-interest-store'),
      require('@/data-access/user/users-service'),
    );
  });
  return loaded;
}

function idle() {
  return new Promise((resolve) => setTimeout(resolve, 20));
}
