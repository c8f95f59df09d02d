import { applyFilterUpdate } from './apply-filter-update';
import { baseAddressTypesList } from './base-address-types';
import { combineSearchSuggestionAndFilters } from './combine-search-suggestion-and-filters';
import { filterFormatter } from './filter-formatter';
import { printSimpleFilterList } from './print-simple-filter-list';

it.each([
  ['yearSoldFrom', 2010, 'Solgt efter 2009'],
  ['yearSoldTo', 2020, 'Solgt før 2021'],
  ['floorMin', -1, 'Min. Kælder'],
  ['floorMin', 0, undefined],
  ['priceMax', 2_500_000, 'Max. 2,5 mio. kr. pris'],
  ['basementAreaMax', 1200, 'Max. 1.200 m2 kælderareal'],
  ['energyLabels', ['A', 'G'], undefined],
  ['energyLabels', ['A', 'C'], 'Max. C energimærke'],
  ['energyLabels', ['C', 'G'], 'Min. C energimærke'],
  ['energyLabels', ['B', 'D'], 'B - D energimærke'],
  ['scope', 'sold', undefined],
])('calls %s %j "%s"', (key, value, label) => {
  expect(filterFormatter(key, value)?.replace(/\s/g, ' ')).toBe(label);
});

it('describes the filters in their order, without kinds of homes when all are chosen', () => {
  const addressTypes = [...baseAddressTypesList];
  expect(printSimpleFilterList({ addressTypes, areaMin: 100 })).toEqual(['Min. 100 m2 boligareal']);
  expect(printSimpleFilterList({ addressTypes: ['villa', 'condo'], levelsMax: 2, text: 'hav' })).toEqual([
    'Villa',
    'Ejerlejlighed',
    'Max. 2 plan',
  ]);
  expect(printSimpleFilterList(null)).toEqual([]);
});

it('unsets what narrows nothing and ignores what it does not know', () => {
  const filters = { priceMax: 2_000_000, numberOfRoomsMax: 4, floorMin: 2, preSale: true };
  const update = {
    priceMax: 25_000_000,
    numberOfRoomsMax: 6,
    floorMin: 0,
    preSale: false,
    yearBuiltTo: 2010,
    scope: 'sold',
  } as const;
  expect(applyFilterUpdate(filters, update)).toEqual({ yearBuiltTo: 2010 });
});

it('turns suggested places into filters, and leaves out zip codes without a number', () => {
  const groups = [{ group: 'zipCodes', name: ['2100 København Ø', 'Aarhus'] }];
  const filters = { priceMin: 1, cities: [{ name: 'Odense' }], roads: ['Åvej'] };
  expect(combineSearchSuggestionAndFilters(filters, 'Skagen', 'cities', groups)).toEqual({
    priceMin: 1,
    cities: [{ name: 'Skagen', zipCode: 0, slug: '' }],
    roads: ['Åvej'],
    zipCodes: [{ name: '2100 København Ø', zipCode: 2100, slug: '' }],
  });
});
