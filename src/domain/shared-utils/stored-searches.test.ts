import type { PolygonFilter, SearchFilters } from '@/domain/search/search-filters';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from './find-user-search-by-query';
import { searchFiltersToSearchQuery } from './search-filters-to-search-query';
import { deserializeUserSearches, serializeUserSearches } from './user-searches-text';

const polygon: PolygonFilter = {
  type: 'FeatureCollection',
  features: [
    [12.5, 55.6],
    [12.6, 55.7],
  ].map(([longitude = 0, latitude = 0]) => ({
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [longitude, latitude] },
    properties: { de: 'polygon' },
  })),
};
const filters: Partial<SearchFilters> = {
  scope: 'rent',
  municipalities: [{ name: 'Aarhus' }, { name: 'Odense' }],
  roads: [],
  addressTypes: [],
  energyLabels: ['A', 'B'],
  priceMax: 2_000_000,
  floorMin: 0,
  terrace: true,
  text: 'have',
  radius: { radius: 1000, centerPoint: { longitude: 12.5, latitude: 55.6 } },
  polygon,
  sortBy: 'rent',
  sortAscending: false,
};
const toSearch = (query: SavedSearchQuery, searchID = 'a'): UserSearch => ({
  searchID,
  query,
  metadata: { name: 'Aarhus' },
  createdAt: '2024-04-01T10:00:00.000Z',
  updatedAt: new Date('2024-05-01T10:00:00.000Z'),
});
const store = (value: unknown) => deserializeUserSearches(serializeUserSearches(value));

describe('a stored search', () => {
  it('is read back whole: places, areas, bounds, flags and dates', () => {
    const search = toSearch(searchFiltersToSearchQuery(filters));
    const { unsavedSearches } = store({ unsavedSearches: [search], ui: { activeTab: 'recent' } });
    // An empty set asks for nothing, and is dropped.
    expect(unsavedSearches).toEqual([{ ...search, query: { ...search.query, addressTypes: undefined } }]);
    expect([...unsavedSearches[0].query.radius.center]).toEqual([12.5, 55.6]);
  });

  it('is written with a list for each set, also where it has none', () => {
    const { query } = JSON.parse(serializeUserSearches(toSearch(searchFiltersToSearchQuery(filters))));
    expect(query).toMatchObject({
      municipalities: ['Aarhus', 'Odense'],
      roads: [],
      radius: { center: [12.5, 55.6] },
    });
    expect(query.polygon.features[0].geometry.coordinates).toEqual([12.5, 55.6]);
  });

  it('keeps the places of a search that the backend sent as lists', () => {
    expect(store(toSearch({ municipalities: ['Aarhus'], addressTypes: ['villa'] })).query).toEqual({
      municipalities: new Set(['Aarhus']),
      addressTypes: new Set(['villa']),
    });
  });

  it('may be missing', () => {
    expect(deserializeUserSearches('null')).toBeNull();
    expect(deserializeUserSearches('{"updatedAt":null}')).toEqual({ updatedAt: null });
  });
});

describe('a search that was made before', () => {
  const query = searchFiltersToSearchQuery(filters);

  it.each<[string, SavedSearchQuery]>([
    ['in the same words', searchFiltersToSearchQuery(filters)],
    ['before a restart', store(query)],
    ['and sent by the backend', JSON.parse(serializeUserSearches(query))],
    ['with its places in another order', { ...query, municipalities: new Set(['Odense', 'Aarhus']) }],
    ['without the flag that is off', { ...query, sortAscending: undefined }],
  ])('is found again %s', (_, earlier) => {
    const searches = [toSearch({}), toSearch(earlier, 'b'), toSearch(earlier, 'c')];
    expect(findUserSearchByQuery(searches, { query })?.searchID).toBe('b');
  });

  it.each<[string, SavedSearchQuery]>([
    ['a text', { ...query, text: undefined }],
    ['one place more', { ...query, municipalities: new Set(['Odense', 'Aarhus', 'Vejle']) }],
    ['another centre', { ...query, radius: { radius: 1000, center: new Set([12.5, 55.7]) } }],
    ['another drawing', { ...query, polygon: { type: 'FeatureCollection', features: [] } }],
  ])('differs by %s', (_, other) => {
    expect(findUserSearchByQuery([toSearch(other)], { query })).toBeUndefined();
  });
});
