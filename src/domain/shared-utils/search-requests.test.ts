import type { PolygonFilter, SearchFilters } from '@/domain/search/search-filters';
import { polygonToQueryParam } from '@/domain/shared-utils/polygon-to-query-param';
import { buildTileServerQuery } from './build-tile-server-query';
import { searchFiltersToBboxRequest } from './search-filters-to-bbox-request';
import { searchFiltersToSearchQuery } from './search-filters-to-search-query';

const aarhus = { zipCode: 8000, name: 'Aarhus C' };
const copenhagen = { zipCode: 1473, name: 'København K', group: '1050' };
const radius = { radius: 1000, centerPoint: { longitude: 12.5683371, latitude: 55.6760968 } };
const polygon: PolygonFilter = {
  type: 'FeatureCollection',
  features: [
    { type: 'Feature', geometry: { type: 'Point', coordinates: [12.5, 55.6] }, properties: null },
    { type: 'Feature', geometry: { type: 'Point', coordinates: [12.51, 55.61] }, properties: null },
  ],
};

describe('the query of a saved search', () => {
  it.each([
    [{ scope: 'on_market' }, 'ON_MARKET', 'totalTimeOnMarket'],
    [{ scope: 'sold', sortBy: '' }, 'SOLD', 'soldDate'],
    [{ scope: 'rent' }, 'RENT', 'createdAt'],
    [{ scope: 'rent', sortBy: 'deposit' }, 'RENT', 'deposit'],
    [{ scope: 'preview' }, 'ON_MARKET', 'timeOnMarket'],
    [{}, 'ON_MARKET', 'timeOnMarket'],
  ] as const)('of %j has the scope %s and is sorted by %s', (filters, scope, sortBy) => {
    expect(searchFiltersToSearchQuery(filters)).toMatchObject({ scope, sortBy });
  });

  it('holds places, kinds and areas as sets, and leaves behind what the backend does not keep', () => {
    const filters: Partial<SearchFilters> = {
      scope: 'on_market',
      provinces: [],
      municipalities: [{ name: 'Aarhus' }],
      zipCodes: [aarhus, copenhagen],
      places: [{ name: 'Vesterbro', slug: 'vesterbro' }],
      addressTypes: [],
      perPage: 50,
      priceMax: 2_000_000,
      priceMin: null,
      floorMin: 0,
      rentMax: 9000,
      balcony: true,
      radius,
      polygon,
      sortAscending: true,
    };
    expect(searchFiltersToSearchQuery(filters)).toEqual({
      scope: 'ON_MARKET',
      municipalities: new Set(['Aarhus']),
      zipCodes: new Set(['8000 Aarhus C', '1473 København K']),
      placeNames: new Set(['Vesterbro']),
      addressTypes: new Set(),
      priceMax: 2_000_000,
      floorMin: 0,
      balcony: true,
      radius: { radius: 1000, center: new Set([12.5683371, 55.6760968]) },
      polygon: {
        type: 'FeatureCollection',
        features: [
          { type: 'Feature', geometry: { type: 'Point', coordinates: new Set([12.5, 55.6]) } },
          { type: 'Feature', geometry: { type: 'Point', coordinates: new Set([12.51, 55.61]) } },
        ],
      },
      sortAscending: true,
      sortBy: 'totalTimeOnMarket',
    });
  });
});

describe('the request for the box round the chosen places', () => {
  const none = {
    provinces: new Set(),
    municipalities: new Set(),
    zipCodes: new Set(),
    cities: new Set(),
    placeNames: new Set(),
    customAreas: new Set(),
  };
  it.each<[string, Partial<SearchFilters>, object]>([
    [
      'names each road with the zip code at its position',
      {
        roads: ['Skolevej', 'Nygade', 'Engvej'],
        zipCodes: [aarhus, copenhagen],
        cities: [{ name: 'Aarhus' }],
      },
      { roads: new Set(['Skolevej, 8000 Aarhus C', 'Nygade, 1050 København K']) },
    ],
    ['leaves out roads without any zip code', { roads: ['Skolevej'] }, none],
    [
      'names each neighbourhood with the municipality at its position',
      { places: [{ name: 'Vesterbro' }, { name: 'Trøjborg' }], municipalities: [{ name: 'København' }] },
      { placeNames: new Set(['Vesterbro,København']) },
    ],
    [
      'otherwise holds every kind of place, and zip codes by their group',
      {
        places: [{ name: 'Vesterbro' }],
        zipCodes: [aarhus, copenhagen, { name: 'Ribe' }],
        provinces: ['Fyn'],
      },
      {
        ...none,
        placeNames: new Set(['Vesterbro']),
        zipCodes: new Set(['8000', '1050']),
        cities: new Set(['Ribe']),
        provinces: new Set(['Fyn']),
      },
    ],
  ])('%s', (_, filters, request) => {
    expect(searchFiltersToBboxRequest(filters)).toEqual(request);
  });
});

describe('the query for the map tiles', () => {
  it.each<[Partial<SearchFilters>, string]>([
    [
      {
        scope: 'on_market',
        cities: [],
        view: 'map',
        perPage: 50,
        page: 1,
        sortBy: 'price',
        sortAscending: true,
      },
      '',
    ],
    [{ roads: ['Skolevej'], zipCodes: [aarhus, copenhagen] }, 'roads=Skolevej%2C%208000%20Aarhus%20C'],
    [{ roads: ['Skolevej', 'Nygade'] }, 'roads=Skolevej&roads=Nygade'],
    [{ zipCodes: [aarhus, copenhagen] }, 'zipCodes=8000&zipCodes=1050'],
    [{ energyLabels: ['a', 'B'] as SearchFilters['energyLabels'] }, 'energyLabels=A,B'],
    [
      { preSale: true, addressTypes: ['villa', 'condo'], floorMin: 0, priceMax: null, text: 'have' },
      'presale=true&addressTypes=villa,condo&floorMin=0&freeText=have',
    ],
    [
      { places: [{ name: 'Vesterbro', slug: 'vesterbro' }], municipalities: [{ name: 'Aarhus' }], radius },
      'placeNames=Vesterbro&municipalities=Aarhus&radius=1000|12.568337,55.676097',
    ],
    [
      { scope: 'sold', places: [{ name: 'Vesterbro' }], provinces: ['Fyn'] },
      'additionalCityNames=Vesterbro&provinces=Fyn',
    ],
    [{ polygon }, 'polygon=12.500000,55.600000|12.510000,55.610000'],
  ])('of %j is %s', (filters, query) => {
    expect(buildTileServerQuery(filters)).toBe(query);
  });

  it('has no polygon without corners', () => {
    expect(polygonToQueryParam(undefined)).toBeUndefined();
  });
});
