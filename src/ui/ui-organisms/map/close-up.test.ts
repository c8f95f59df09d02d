import { createCloseUp } from './close-up';
import { followMap, pinAt, TOWN } from './follow-map-for-tests';

const ELSEWHERE = { ...TOWN, latitude: 56 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('leads back to where people were, by way of several pins, but not from where they have gone since', async () => {
  const map = followMap();
  const closeUp = createCloseUp({ current: map });
  await closeUp.goNear(pinAt(55.41));
  expect(map.region.latitudeDelta).toBeLessThan(TOWN.latitudeDelta);
  await closeUp.goNear(pinAt(55.4101));
  await closeUp.goBack();
  expect(map.region.latitude).toBeCloseTo(TOWN.latitude);
  expect(map.region.latitudeDelta).toBeCloseTo(TOWN.latitudeDelta);

  await closeUp.goNear(pinAt(55.41));
  jest.advanceTimersByTime(2000);
  map.region = ELSEWHERE;
  await closeUp.goBack();
  expect(map.region).toEqual(ELSEWHERE);
  await closeUp.goNear(pinAt(55.4101));
  await closeUp.goBack();
  expect(map.region.latitude).toBeCloseTo(ELSEWHERE.latitude);
});

it('leads back also when a turned tablet shows more of the map by then', async () => {
  const map = followMap();
  const closeUp = createCloseUp({ current: map });
  await closeUp.goNear(pinAt(55.41));
  jest.advanceTimersByTime(2000);
  const { latitudeDelta, longitudeDelta } = map.region;
  map.region = { ...map.region, latitudeDelta: latitudeDelta * 1.7, longitudeDelta: longitudeDelta * 8 };
  await closeUp.goBack();
  expect(map.region.latitude).toBeCloseTo(TOWN.latitude);
});

it('leads back also when people close the homes while the map is on its way to them', async () => {
  const map = followMap();
  const closeUp = createCloseUp({ current: map });
  await closeUp.goNear(pinAt(55.41));
  map.region = { ...map.region, latitude: 55.405, latitudeDelta: 0.05, longitudeDelta: 0.05 };
  await closeUp.goBack();
  expect(map.region.latitudeDelta).toBeCloseTo(TOWN.latitudeDelta);
});
