import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { toSearchPins } from './search-pins';

it('has one pin for a home that is new and cheaper, and one for the flats of a house, and counts what has none', () => {
  const home = (caseID: string, lat?: number) =>
    ({ caseID, coordinates: lat && { lat, lon: 10 } }) as unknown as Case;
  const { pins, countWithoutPlace } = toSearchPins({
    isNew: [home('a', 55), home('b', 56), home('nowhere')],
    priceChanges: [home('a', 55), home('c', 56)],
    previews: [{ previewID: 'soon' }] as CasePreview[],
  });
  expect(pins.map((group) => group.map(({ id }) => id))).toEqual([['a'], ['b', 'c']]);
  expect(countWithoutPlace).toBe(2);
});
