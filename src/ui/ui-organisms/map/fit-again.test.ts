import type { LayoutChangeEvent } from 'react-native';
import type { Region } from '@/platform/map/map-view.types';
import { createFitAgain } from './fit-again';
import { followMap } from './follow-map-for-tests';

const AREA = { latitude: 55.5, longitude: 11.5, latitudeDelta: 0.5, longitudeDelta: 2 };
const COUNTRY = { latitude: 56.2, longitude: 11.6, latitudeDelta: 3.4, longitudeDelta: 7.6 };
const LYING = { width: 900, height: 600 };
const UPRIGHT = { width: 600, height: 900 };

jest.useFakeTimers();

const seen = (longitudeDelta: number, { width, height } = LYING, middle = AREA) => ({
  ...middle,
  longitudeDelta,
  latitudeDelta: (longitudeDelta * 0.57 * height) / width,
});

it.each<[string, Region, Region, Region, Region?]>([
  ['shows all of the area to those who saw it', AREA, seen(2.1), seen(1.4, UPRIGHT), AREA],
  ['fills the map with it again', AREA, seen(2.1, UPRIGHT), seen(3.2), AREA],
  ['leaves those alone who look nearer', AREA, seen(1), seen(0.7, UPRIGHT)],
  [
    'leaves those alone who have gone elsewhere',
    AREA,
    seen(2.1, LYING, { ...AREA, longitude: 10 }),
    seen(1.4, UPRIGHT, { ...AREA, longitude: 10 }),
  ],
  ['leaves those alone who look farther around', AREA, seen(8), seen(5.3, UPRIGHT)],
  ['shows the area to those who would lose it, though', AREA, seen(4.5), seen(1.9, UPRIGHT), AREA],
  [
    'shows the whole country once there is room for it',
    COUNTRY,
    { ...COUNTRY, longitudeDelta: 14.8, latitudeDelta: 2.4 },
    seen(6.9, UPRIGHT, COUNTRY),
    COUNTRY,
  ],
])('%s', async (_, area, before, after, expected = after) => {
  for (const isToldFirst of [true, false]) {
    const map = followMap();
    const told: string[] = [];
    const { onMapReady, onRegionChangeComplete, onLayout } = createFitAgain({ current: map }, () => area, {
      tellRegion: ({ longitudeDelta }) => told.push(longitudeDelta.toFixed(3)),
      isInSight: () => true,
    });
    const layout = (size: typeof LYING) => onLayout({ nativeEvent: { layout: size } } as LayoutChangeEvent);
    map.region = before;
    layout(LYING);
    onMapReady();
    await jest.runAllTimersAsync();

    map.region = after;
    if (isToldFirst) onRegionChangeComplete(after);
    layout(UPRIGHT);
    if (!isToldFirst) onRegionChangeComplete(after);
    await jest.runAllTimersAsync();
    expect(map.region).toEqual(expected);
    // Nobody searches for homes in what was only in sight on the way.
    expect(told).toEqual(expected === after ? [after.longitudeDelta.toFixed(3)] : []);
  }
});

it('leaves the map alone when only its height changes, as for a drawing', async () => {
  const map = followMap();
  const { onLayout } = createFitAgain({ current: map }, () => AREA);
  // A small phone, whose map gets a good part higher.
  for (const size of [
    { width: 320, height: 432 },
    { width: 320, height: 504 },
  ]) {
    const beside = seen(2.1, size, { ...AREA, longitude: 11.6 });
    map.region = beside;
    onLayout({ nativeEvent: { layout: size } } as LayoutChangeEvent);
    await jest.runAllTimersAsync();
    expect(map.region).toBe(beside);
  }
});

it('tells what a map shows that was turned behind another page only to those who see it so', async () => {
  const map = followMap();
  const told: Region[] = [];
  let isSeen = true;
  const { onMapReady, onRegionChangeComplete } = createFitAgain({ current: map }, () => undefined, {
    tellRegion: (region) => told.push(region),
    isInSight: () => isSeen,
  });
  const show = async (region: Region) => {
    map.region = region;
    onRegionChangeComplete(region);
    await jest.runAllTimersAsync();
  };
  await show(seen(1));
  isSeen = false;
  await show(seen(0.7, UPRIGHT));
  expect(told).toHaveLength(1);
  isSeen = true;
  onMapReady();
  await jest.runAllTimersAsync();
  expect(told).toHaveLength(2);
});
