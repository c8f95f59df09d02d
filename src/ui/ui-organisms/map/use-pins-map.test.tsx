import { renderHook } from '@testing-library/react-native';
import { BehaviorSubject, of } from 'rxjs';
import type { BoundingBox } from '@/domain/search/search-filters';
import { boxAround } from '@/foundation/mobile-utils/box-around';
import { followMap, pinAt, TOWN } from './follow-map-for-tests';
import { usePinsMap } from './use-pins-map';

const SMALLEST_WIDTH = 320;
const WIDEST_PIN = 62;

it('shows the whole pins of homes at both ends of the country', () => {
  const [west, east] = [8.1, 15.1];
  const bbox = boxAround([west, east].map((lon) => ({ coordinates: { lat: 55.5, lon } })));
  const pins = { bbox$: of(bbox), select: () => {} };
  const { result } = renderHook(() => usePinsMap({ current: null }, pins));
  const { longitude = 0, longitudeDelta = 0 } = result.current.initialRegion ?? {};
  const pixelsTo = (lon: number) => (Math.abs(lon - longitude) / longitudeDelta) * SMALLEST_WIDTH;
  for (const lon of [west, east]) expect(pixelsTo(lon) + WIDEST_PIN / 2).toBeLessThan(SMALLEST_WIDTH / 2);
});

it('leads back from pins when people press the map beside them, not when they go on or only move the map', async () => {
  const map = followMap();
  const pins = { bbox$: of(null), select: () => {} };
  const { result } = renderHook(() => usePinsMap({ current: map }, pins));
  const { handlePinPress, onTouchStart, onPress } = result.current;
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const touch = (act?: () => void) => {
    now.mockReturnValue(Date.now() + 1000);
    onTouchStart();
    act?.();
    return new Promise((resolve) => setTimeout(resolve));
  };
  await touch(() => handlePinPress(pinAt(55.41)));
  await touch(() => handlePinPress(pinAt(55.4101)));
  expect(map.region.latitude).toBe(55.4101);
  // Some people press everything twice, and the map has moved meanwhile.
  onTouchStart();
  onPress();
  await new Promise((resolve) => setTimeout(resolve));
  expect(map.region.latitude).toBe(55.4101);
  await touch(onPress);
  expect(map.region.latitude).toBeCloseTo(TOWN.latitude);

  await touch(() => handlePinPress(pinAt(55.41)));
  await touch();
  await touch(onPress);
  expect(map.region.latitude).toBe(55.41);
  now.mockRestore();
});

it('leads back from a pin whose home is taken away, and shows other homes that come', async () => {
  const map = followMap();
  const bbox$ = new BehaviorSubject<BoundingBox>([9, 55, 11, 56]);
  const { result } = renderHook(() => usePinsMap({ current: map }, { bbox$, select: () => {} }));
  const rest = () => new Promise((resolve) => setTimeout(resolve));
  result.current.handlePinPress(pinAt(55.41));
  await rest();
  bbox$.next([9, 55, 10, 56]);
  await rest();
  // The list is fetched anew then.
  bbox$.next([9, 55, 10, 56]);
  await rest();
  expect(map.region.latitude).toBeCloseTo(TOWN.latitude);
  bbox$.next([9, 57, 10, 58]);
  await rest();
  expect(map.region.latitude).toBe(57.5);
});
