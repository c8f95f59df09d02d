import { toAddressRoute, toSuggestionGroups } from './suggestion-groups';

const found = {
  addresses: [{ name: 'Ribegade 1, 2100 København Ø', caseID: 'case', addressID: 'address' }],
  cities: [{ name: 'Ribe', count: 12 }, { name: 'Ribergård' }],
};

it('suggests what can be added to the chosen places', () => {
  const tags = [{ groupName: 'by', itemName: 'Ribe' }];
  const items = toSuggestionGroups(found, 'on_market', tags).flatMap((group) => group.items);
  expect(items.map(({ value }) => value)).toEqual(['Ribergård', 'Ribegade 1, 2100 København Ø']);
  expect(toSuggestionGroups(found, 'preview', [])).toEqual([]);
  expect(toSuggestionGroups(undefined, 'rent', [])).toEqual([]);
});

it.each([
  [['postnummer', 'vej'], ['Vej']],
  [['postnummer'], ['Postnummer']],
  [['kommune', 'sted'], []],
  [['kommune'], ['Kommune']],
  [
    ['landsdel', 'kommune'],
    ['Kommune', 'By', 'Vej', 'Postnummer'],
  ],
  [
    ['landsdel', 'by'],
    ['Kommune', 'By', 'Sted', 'Postnummer'],
  ],
])('suggests nothing that would not be searched for beside %j', (chosen, names) => {
  const places = {
    municipalities: [{ name: 'Odense' }],
    cities: [{ name: 'Odense C' }],
    places: [{ name: 'Odense Ådal', municipality: 'Odense' }],
    zipCodes: [{ name: '5000 Odense C' }],
    roads: [{ name: 'Odensevej, 5600 Faaborg' }],
  };
  const tags = chosen.map((groupName) => ({ groupName, itemName: 'Valgt' }));
  expect(toSuggestionGroups(places, 'on_market', tags).map(({ name }) => name)).toEqual(names);
});

it.each([
  ['on_market', ['PresentationOnMarketAddress', { caseID: 'case' }]],
  ['rent', ['PresentationRentalAddress', { caseID: 'case' }]],
  ['sold', ['PresentationSoldAddress', { addressID: 'address' }]],
] as const)('opens an address that is %s on its own page', (scope, route) => {
  const groups = toSuggestionGroups(found, scope, []);
  expect(toAddressRoute(groups, scope, 'Ribegade 1, 2100 København Ø')).toEqual(route);
  expect(toAddressRoute(groups, scope, 'Nygade 2')).toBeUndefined();
});
