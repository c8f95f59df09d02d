import type { LayoutChangeEvent } from 'react-native';
import type { Region } from '@/platform/map/map-view.types';
import { createCloseUp } from './close-up';
import { createFitAgain } from './fit-again';
import { followMap, pinAt, TOWN } from './follow-map-for-tests';

const ELSEWHERE = { ...TOWN, latitude: 56 };

function openMap(area?: Region) {
  const map = followMap();
  const { remember, onLayout } = createFitAgain({ current: map }, () => area);
  const turn = (width: number, height: number) =>
    onLayout({ nativeEvent: { layout: { width, height } } } as LayoutChangeEvent);
  turn(600, 900);
  return { map, turn, closeUp: createCloseUp({ current: map }, remember) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('leads back to where people were, by way of several pins, but not from where they have gone since', async () => {
  const { map, closeUp } = openMap();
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
  const { map, closeUp } = openMap();
  await closeUp.goNear(pinAt(55.41));
  jest.advanceTimersByTime(2000);
  const { latitudeDelta, longitudeDelta } = map.region;
  map.region = { ...map.region, latitudeDelta: latitudeDelta * 1.7, longitudeDelta: longitudeDelta * 8 };
  await closeUp.goBack();
  expect(map.region.latitude).toBeCloseTo(TOWN.latitude);
});

it('leads back also when people close the homes while the map is on its way to them', async () => {
  const { map, closeUp } = openMap();
  await closeUp.goNear(pinAt(55.41));
  map.region = { ...map.region, latitude: 55.405, latitudeDelta: 0.05, longitudeDelta: 0.05 };
  await closeUp.goBack();
  expect(map.region.latitudeDelta).toBeCloseTo(TOWN.latitudeDelta);
});

it('leads back as near as before when the tablet was turned meanwhile, or to the whole area', async () => {
  const { map, turn, closeUp } = openMap();
  await closeUp.goNear(pinAt(55.41));
  turn(900, 600);
  await closeUp.goBack();
  expect(map.region.latitudeDelta / TOWN.latitudeDelta).toBeCloseTo(600 / 900, 1);
  expect(map.region.longitudeDelta / TOWN.longitudeDelta).toBeCloseTo(900 / 600, 1);

  const area = { ...TOWN, latitudeDelta: 0.09 };
  const whole = openMap(area);
  await whole.closeUp.goNear(pinAt(55.41));
  whole.turn(900, 600);
  await whole.closeUp.goBack();
  expect(whole.map.region).toEqual(area);
});
