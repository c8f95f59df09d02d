import type { SavedSearchQuery } from '@/domain/search/user-search';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';
import { deserializeUserSearches, serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { userSearchToSearchFilters } from './user-search-to-search-filters';

const toFilters = (query: SavedSearchQuery) =>
  userSearchToSearchFilters({ searchID: '1', metadata: { name: 'Min søgning' }, query });

it('brings back the filters from which a search was saved', () => {
  const filters = {
    scope: 'sold' as const,
    provinces: ['Fyn'],
    municipalities: [{ name: 'Odense' }],
    zipCodes: [{ zipCode: 2100, name: 'København Ø' }],
    roads: ['Strandvejen'],
    places: [{ name: 'Nørre Snede', slug: 'noerre-snede' }],
    addressTypes: ['villa' as const],
    priceMax: 0,
    balcony: false,
    radius: { radius: 500, centerPoint: { longitude: 12.5, latitude: 55.6 } },
    polygon: {
      type: 'FeatureCollection' as const,
      features: [
        {
          type: 'Feature' as const,
          geometry: { type: 'Point' as const, coordinates: [12.5, 55.6] as [number, number] },
          properties: null,
        },
      ],
    },
    sortBy: 'soldDate',
    sortAscending: false,
  };
  expect(toFilters(searchFiltersToSearchQuery(filters))).toEqual({ ...filters, customAreas: [], cities: [] });
});

it.each<[string, SavedSearchQuery, object]>([
  ['a town without its code', { zipCodes: ['Aarhus'] }, { zipCodes: [{ name: 'Aarhus' }] }],
  [
    'three digits as part of the name',
    { zipCodes: ['800 Aarhus C'] },
    { zipCodes: [{ name: '800 Aarhus C' }] },
  ],
  [
    'a road that holds its zip code',
    { roads: ['Strandvejen, 2900 Hellerup'] },
    { roads: ['Strandvejen'], zipCodes: [{ name: 'Hellerup', zipCode: 2900 }] },
  ],
  [
    'two roads of one zip code, which a set holds once',
    { roads: new Set(['Strandvejen', 'Nygade']), zipCodes: new Set(['2900 Hellerup']) },
    {
      roads: ['Strandvejen', 'Nygade'],
      zipCodes: [
        { name: 'Hellerup', zipCode: 2900 },
        { name: 'Hellerup', zipCode: 2900 },
      ],
    },
  ],
  ['no scope as homes for sale', {}, { scope: 'on_market' }],
])('reads %s', (_, query, expected) => {
  expect(toFilters(query)).toMatchObject(expected);
});

const aarhus = { zipCode: 8000, name: 'Aarhus C' };
const hellerup = { zipCode: 2900, name: 'Hellerup' };

it.each([
  ['beside another zip code', ['Nygade', 'Skolevej'], [aarhus, aarhus, hellerup]],
  ['round a road elsewhere', ['Nygade', 'Strandvejen', 'Skolevej'], [aarhus, hellerup, aarhus]],
])('leaves two roads of one town there: %s', (_, roads, zipCodes) => {
  const stored = serializeUserSearches(searchFiltersToSearchQuery({ roads, zipCodes }));
  expect(toFilters(deserializeUserSearches(stored))).toMatchObject({ roads, zipCodes });
});

it('leaves two roads of one name in their towns', () => {
  const skagen = { zipCode: 9990, name: 'Skagen' };
  const search = { roads: ['Skolevej', 'Skolevej', 'Åvej'], zipCodes: [aarhus, hellerup, skagen] };
  expect(toFilters(searchFiltersToSearchQuery(search))).toMatchObject(search);
});

it('clears the filters that the search does not set', () => {
  expect({ priceMin: 1_000_000, ...toFilters({ priceMax: 2_000_000 }) }).toMatchObject({
    priceMin: undefined,
  });
  expect(userSearchToSearchFilters(undefined)).toEqual({});
});
