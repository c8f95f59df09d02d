/*
 * Checks the way from a search answer to the suggestions on screen. The first part turns answers
 * into named groups in a fixed order. The second narrows such groups by the tags already chosen,
 * and finds a single suggestion again by its group and text. The groups are plain objects with a
 * name and items, so the second part needs no answer to start from.
 */
import { reduceAutocomplete } from './reduce-autocomplete';
import { reduceToValidAutocomplete } from './reduce-to-valid-autocomplete';
import {
  type ToAddressGroup,
  type ToPlaceGroup,
  toSearchAutocompleteGroups,
  toSearchCasesAutocompleteGroups,
  toSearchSoldAddressesAutocompleteGroups,
} from './to-search-autocomplete-groups';

/**
 * These two stand in for the callers' own builders and keep only the name, so the expected groups
 * stay short.
 */
const toAddressGroup: ToAddressGroup = ({ groupName, addresses }) => ({
  name: groupName,
  items: addresses.map(({ name }) => ({ value: name })),
});
const toPlaceGroup: ToPlaceGroup = ({ groupName, entities }) => ({
  name: groupName,
  items: entities.map(({ name }) => ({ value: name })),
});
/**
 * The keys are out of display order on purpose. The empty list of roads and the place without a
 * name must leave no trace in the result.
 */
const answer = {
  addresses: [{ name: 'Aarhusvej 1', caseID: 'a' }],
  zipCodes: [{ name: '8000 Aarhus C' }],
  roads: [],
  places: [{ name: 'Trøjborg' }, {} as { name: string }],
  cities: [{ name: 'Aarhus' }],
};

describe('suggestions', () => {
  it('stand in the order of their groups, whatever the order of the answer', () => {
    expect(toSearchCasesAutocompleteGroups(answer, [], toAddressGroup, toPlaceGroup)).toEqual([
      { name: 'By', items: [{ value: 'Aarhus' }] },
      { name: 'Sted', items: [{ value: 'Trøjborg' }] },
      { name: 'Postnummer', items: [{ value: '8000 Aarhus C' }] },
      { name: 'Adresse', items: [{ value: 'Aarhusvej 1' }] },
    ]);
  });

  it('take the places of sold homes from another list', () => {
    // Only `additionalCityNames` may show up, under the heading "Sted"; the ordinary `places` are
    // there to prove that they are ignored.
    const places = { places: [{ name: 'Trøjborg' }], additionalCityNames: [{ name: 'Risskov' }] };
    expect(toSearchSoldAddressesAutocompleteGroups(places, [], toAddressGroup, toPlaceGroup)).toEqual([
      { name: 'Sted', items: [{ value: 'Risskov' }] },
    ]);
  });

  it('refuse a list that nobody can show', () => {
    // The casts let through a key that the types do not know. It has a label, so the error must
    // come from the missing group and not from a missing text.
    const labels = { islands: 'Ø' } as object;
    const islands = { islands: [{ name: 'Samsø' }] } as object;
    expect(() => toSearchAutocompleteGroups(islands, { labels, toAddressGroup, toPlaceGroup })).toThrow(
      'Unknown search autocomplete group "islands"!',
    );
  });
});

describe('suggestions beside chosen tags', () => {
  // "Aarhus" is in each group, so a test can tell whether a chosen item is removed only from the
  // group of its tag.
  const groups = ['Kommune', 'By', 'Vej', 'Postnummer', 'Adresse'].map((name) => ({
    name,
    items: [{ value: 'Aarhus' }, { value: `${name} 2` }],
  }));
  // A chosen "kommune" leaves only more of its kind and addresses. A "landsdel" alone narrows
  // nothing, and beside a "vej" it does not widen what the road allows.
  it.each([
    [[], ['Kommune', 'By', 'Vej', 'Postnummer', 'Adresse']],
    [['kommune'], ['Kommune', 'Adresse']],
    [
      ['landsdel', 'vej'],
      ['Vej', 'Postnummer', 'Adresse'],
    ],
    [['landsdel'], ['Kommune', 'By', 'Vej', 'Postnummer', 'Adresse']],
  ])('with tags of %j are those of %j', (tagGroups, names) => {
    // "Ribe" matches none of the items, so only the choice of groups is at work here.
    const tags = tagGroups.map((groupName) => ({ groupName, itemName: 'Ribe' }));
    expect(reduceToValidAutocomplete(groups, tags).map(({ name }) => name)).toEqual(names);
  });

  it('leave out what is chosen already', () => {
    // Tags write their group in lower case and suggestions with a capital, and the two must still
    // match.
    const [group] = reduceToValidAutocomplete(groups, [{ groupName: 'kommune', itemName: 'Aarhus' }]);
    expect(group).toEqual({ name: 'Kommune', items: [{ value: 'Kommune 2' }] });

    // The tag holds only the first code of the range, yet the range counts as chosen. Its group is
    // then empty and is dropped too.
    const range = { name: 'Postnummer', items: [{ value: '1050-1473 København K' }] };
    const tag = { groupName: 'postnummer', itemName: '1050 København K' };
    expect(reduceToValidAutocomplete([range], [tag])).toEqual([]);
  });

  it('are found again by group and text', () => {
    expect(reduceAutocomplete(groups, 'By', 'By 2')).toEqual([{ name: 'By', items: [{ value: 'By 2' }] }]);
    // The text exists, but under "By", so a search in another group must find nothing.
    expect(reduceAutocomplete(groups, 'Sted', 'By 2')).toEqual([]);
  });
});
