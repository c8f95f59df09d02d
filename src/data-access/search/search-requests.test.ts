import { AddressType, RegistrationType } from '@/api-client/enums';
import type { SearchFilters } from '@/domain/search/search-filters';
import { toSearchGeoLocationsRequest } from '@/domain/shared-utils/to-search-geo-locations-request';
import { toSearchRealtorsRequest } from './search-realtors-request';
import {
  toSearchAddressesRequest,
  toSearchCasesRequest,
  toSearchHighlightedCasesRequest,
  toSearchMapAddressesRequest,
  toSearchMapCasesRequest,
  toSearchMapRentalsRequest,
  toSearchPreviewsRequest,
  toSearchRentalsRequest,
} from './search-requests';
import { toAddressTypesParam } from './to-address-types-param';

const sorting = { sortBy: 'price', sortAscending: true };
const box = [12, 55, 12, 56];
const everyType = toAddressTypesParam({});
const soldTypes = new Set([
  'villa',
  'condo',
  'terraced house',
  'holiday house',
  'farm',
  'villa apartment',
  'hobby farm',
]);

/** One filter of every sort, so that each kind of search shows which it takes. */
const filters: Partial<SearchFilters> = {
  places: [{ name: 'Nørrebro' }],
  roads: ['Skolevej'],
  zipCodes: [{ zipCode: 7000, name: 'Fredericia' }],
  text: 'havudsigt',
  priceMax: 0,
  priceMin: null,
  rentMax: 9000,
  balcony: false,
  preSale: true,
  filterPriceDecrease: true,
  energyLabels: [],
  registrationTypes: [RegistrationType.Normal],
  soldMonthsBack: 12,
  sortByDistanceCenter: [10, 10],
  radius: { radius: 500, centerPoint: { longitude: 10, latitude: 56 } },
  monthlyExpenseMax: 5000,
};

const road = new Set(['Skolevej, 7000 Fredericia']);
const place = new Set(['Nørrebro']);
const radius = '500|10.000000,56.000000';

it.each<[string, object, object]>([
  [
    'homes for sale',
    toSearchCasesRequest(filters, sorting),
    {
      roads: road,
      placeNames: place,
      addressTypes: everyType,
      freeText: 'havudsigt',
      priceMax: 0,
      balcony: false,
      presale: true,
      filterPriceDrop: true,
      sortByDistanceCenter: [10, 10],
      radius,
      perPage: 50,
      page: 1,
      ...sorting,
    },
  ],
  [
    'highlighted homes',
    toSearchHighlightedCasesRequest(filters, 7),
    {
      roads: road,
      placeNames: place,
      addressTypes: everyType,
      highlighted: true,
      sortBy: 'random',
      perPage: 7,
    },
  ],
  [
    'rentals',
    toSearchRentalsRequest(filters, sorting),
    {
      roads: road,
      placeNames: place,
      addressTypes: everyType,
      rentMax: 9000,
      balcony: false,
      radius,
      perPage: 20,
      page: 1,
      ...sorting,
    },
  ],
  [
    'homes that come soon',
    toSearchPreviewsRequest(filters, sorting),
    {
      placeNames: place,
      addressTypes: everyType,
      freeText: 'havudsigt',
      priceMax: 0,
      perPage: 50,
      page: 1,
      ...sorting,
    },
  ],
  [
    'sold homes',
    toSearchAddressesRequest(filters, true),
    {
      roads: road,
      additionalCityNames: place,
      addressTypes: soldTypes,
      priceMax: 0,
      registrationTypes: new Set(['normal']),
      soldMonthsBack: 12,
      sortByDistanceCenter: [10, 10],
      radius,
      sold: true,
      perPage: 20,
      page: 1,
      sortBy: 'soldDate',
      sortAscending: false,
    },
  ],
  [
    'addresses, sold or not',
    toSearchAddressesRequest({ perPage: 3, page: 2 }),
    { addressTypes: everyType, perPage: 3, page: 2 },
  ],
  [
    'homes on the map, without a box',
    toSearchMapCasesRequest({ sortBy: 'areaMax' }, [], sorting),
    { addressTypes: everyType, sortBy: 'areaMax', sortAscending: true },
  ],
  [
    'rentals on the map',
    toSearchMapRentalsRequest({}, [], sorting),
    { addressTypes: everyType, bbox: [], ...sorting },
  ],
  [
    'sold homes on the map',
    toSearchMapAddressesRequest(filters, box, 90),
    {
      roads: road,
      additionalCityNames: place,
      addressTypes: everyType,
      priceMax: 0,
      radius,
      sold: true,
      bbox: box,
      limit: 90,
    },
  ],
])('asks for %s', (_, request, expected) => {
  expect(request).toEqual(expected);
});

it('searches hobby farms with farms', () => {
  expect(everyType.size).toBe(11);
  expect(toAddressTypesParam({ addressTypes: [AddressType.Farm] })).toEqual(new Set(['farm', 'hobby farm']));
});

const district = { zipCode: 1473, name: 'København K', group: '1050-1473' };

it.each<[string, Partial<SearchFilters>, object]>([
  ['a district by its group', { zipCodes: [district] }, { zipCodes: new Set(['1050-1473']) }],
  [
    'a road of a district',
    { roads: ['Bredgade'], zipCodes: [district], cities: [{ name: 'Odense' }] },
    { roads: new Set(['Bredgade, 1050-1473 København K']) },
  ],
  [
    'a town without its zip code as a town',
    { zipCodes: [{ name: 'Vejle' }, { zipCode: 7000, name: 'Fredericia' }] },
    { cities: new Set(['Vejle']), zipCodes: new Set(['7000']) },
  ],
  [
    'the road that has lost its zip code by its name',
    { roads: ['Skolevej', 'Nygade'], zipCodes: [{ zipCode: 7000, name: 'Fredericia' }] },
    { roads: new Set(['Skolevej, 7000 Fredericia', 'Nygade']) },
  ],
  [
    'a road of a city',
    { roads: ['Nygade'], zipCodes: [], cities: [{ name: 'Odense' }, { name: 'Vejle' }] },
    { roads: new Set(['Nygade, Odense']) },
  ],
])('names %s', (_, places, expected) => {
  expect(toSearchGeoLocationsRequest(places)).toEqual(expected);
});

it.each([
  ['zip_code', '2100 København Ø', '2100'],
  ['zip_code', '1050-1473 København K', '1050'],
  ['zip_code', 'Aarhus', 'Aarhus'],
  ['municipality', '2100 København Ø', '2100 København Ø'],
])('looks for realtors of the %s "%s" under "%s"', (locationType, locationName, sent) => {
  expect(toSearchRealtorsRequest({ locationType, locationName, sortBy: 'name' }, sorting)).toEqual({
    locationType,
    locationName: sent,
    ...sorting,
  });
});
