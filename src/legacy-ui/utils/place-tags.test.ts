/*
 * Checks the tags for chosen places and the search that a suggestion leads to.
 */
import { generateGroupTags } from './generate-group-tags';
import { searchSuggestionToUserSearch } from './search-suggestion-to-user-search';

// The label starts with the first tag and the filter key comes from the last, which is why "Fyn +
// 2" belongs to `cities`.
it('folds the tags of all places into one', () => {
  const filters = { provinces: new Set(['Fyn']), cities: [{ name: 'Odense' }, { name: 'Vejle' }] };
  expect(generateGroupTags(filters, true)).toEqual([
    { filterKey: 'cities', type: 'regular', label: 'Fyn + 2' },
  ]);
  expect(generateGroupTags(filters, false).map(({ label }) => label)).toEqual(['Fyn', 'Odense', 'Vejle']);
});

// Vejle drops out, as one earlier place is kept. A suggestion from `places` lands under
// `placeNames`, even without filters.
it('narrows a search to a suggested place beside the first of its kind', () => {
  const filters = { cities: [{ name: 'Odense' }, { name: 'Vejle' }] };
  expect(searchSuggestionToUserSearch({ name: 'Faaborg', group: 'cities' }, filters).query.cities).toEqual([
    'Faaborg',
    'Odense',
  ]);
  expect(searchSuggestionToUserSearch({ name: 'Skagen', group: 'places' }).query).toEqual({
    placeNames: ['Skagen'],
  });
});
