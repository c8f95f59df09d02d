import type { MapPinRecord } from '@/data-access/search/map-store';
import { groupPins } from './group-pins';

it('lets one marker stand for all homes at the very same place', () => {
  const pin = (id: string, lat: number, lon: number) => ({ id, coordinates: { lat, lon } }) as MapPinRecord;
  const pins = [
    pin('a', 55.1, 12.2),
    pin('b', 55.1, 12.20001),
    { id: 'nowhere' } as MapPinRecord,
    pin('c', 55.1, 12.2),
  ];
  expect(groupPins(pins).map((group) => group.map(({ id }) => id))).toEqual([['a', 'c'], ['b']]);
});
