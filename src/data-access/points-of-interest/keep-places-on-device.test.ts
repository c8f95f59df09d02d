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

/** Starts the app anew, on the same device. */
async function start() {
  const { pointsOfInterestService, pointsOfInterestStore } = load();
  await new Promise(setImmediate);
  return Object.assign(pointsOfInterestService, {
    places: () => [...pointsOfInterestStore.value.entities.values()],
  });
}

function load() {
  const loaded = {} as typeof import('./points-of-interest-service') &
    typeof import('./points-of-interest-store');
  jest.isolateModules(() => {
    require('@/platform/storage/storage').installStorage(storage);
    Object.assign(loaded, require('./points-of-interest-service'), require('./points-of-interest-store'));
  });
  return loaded;
}
