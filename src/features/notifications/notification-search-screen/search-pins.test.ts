import type { Case } from '@/api-client/records/case';
import { toSearchPins } from './search-pins';

it('has one pin for a home that is new and cheaper, and one for the flats of a house', () => {
  const home = (caseID: string, lat?: number) =>
    ({ caseID, coordinates: lat && { lat, lon: 10 } }) as unknown as Case;
  const { pins } = toSearchPins({
    isNew: [home('a', 55), home('b', 56), home('nowhere')],
    priceChanges: [home('a', 55), home('c', 56)],
  });
  expect(pins.map((group) => group.map(({ id }) => id))).toEqual([['a'], ['b', 'c']]);
});
