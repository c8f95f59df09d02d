import { renderHook } from '@testing-library/react-native';
import { of } from 'rxjs';
import { boxAround } from '@/foundation/mobile-utils/box-around';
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
