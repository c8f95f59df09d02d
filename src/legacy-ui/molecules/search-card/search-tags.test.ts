/*
 * Checks that the title comes first, that one filter at most follows it, and that the others are
 * counted.
 */
import { searchTags } from './search-tags';

it.each([
  [{}, { tags: ['Vejle'], hiddenCount: 0 }],
  [{ areaMin: 80 }, { tags: ['Vejle', 'Min. 80 m2 boligareal'], hiddenCount: 0 }],
  [
    { areaMin: 80, areaMax: 140, floorMin: 2 },
    { tags: ['Vejle', 'Min. 80 m2 boligareal'], hiddenCount: 2 },
  ],
])('shows the first of the filters %j', (filters, shown) => {
  expect(searchTags('Vejle', filters)).toEqual(shown);
});
