/*
 * Describes the backend's address routes as rows of data: single addresses by various keys,
 * details about one address, and searches over addresses. Nothing is sent from here; each row is
 * built once, when the module loads, by `answers` or `unread`, which read the parameters out of
 * the path's braces and the `query` list. `operations` spreads this table after the case table, so
 * a name used in both would resolve to the row here.
 */
import type { Address } from '@/api-client/records/address';
import type { AddressTimelineEvent } from '@/api-client/records/address-timeline';
import type { EnergyLabelRecommendation } from '@/api-client/records/energy-label';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { MunicipalityPlan } from '@/api-client/records/municipality';
import type { AddressesPage } from '@/api-client/records/search-page';
import { answers, unread } from './operation';

/**
 * Shared by `searchAddresses` and `searchListAddresses`. No name is marked "!", so all are
 * optional and their order here is also their order as positional arguments. `priceMax` precedes
 * `priceMin` and both are numbers, so swapping them would still compile for positional callers.
 * `as const` keeps the literal names, without which the list would be a `string[]` that `query`
 * rejects.
 */
const SOLD_ADDRESS_FILTERS = [
  'provinces',
  'municipalities',
  'zipCodes',
  'roads',
  'cities',
  'perPage',
  'page',
  'priceMax',
  'priceMin',
  'yearSoldFrom',
  'yearSoldTo',
  'soldMonthsBack',
  'registrationTypes',
  'latestRegistrationType',
  'addressTypes',
  'bbox',
  'areaMin',
  'areaMax',
  'sold',
  'sortAscending',
  'polygon',
  'radius',
  'customAreas',
  'additionalCityNames',
  'text',
  'sortBy',
  'sortByDistanceCenter',
  'numberOfRoomsMin',
  'numberOfRoomsMax',
] as const;

/**
 * Marked parameters move to the front of the positions but keep their place in the query.
 * `searchAddressesByLocations` thus takes `text`, `addressTypes`, `sold`, while its query is
 * written as `addressTypes`, `sold`, `text`.
 */
export const addressOperations = {
  /** Takes the 19-character address key that ends some slugs. */
  addressGstkvhx: answers<Address>().get('/address/{gstkvhx}'),
  addressLightCaseID: answers<Address>().get('/address/case/{caseID}'),
  addressesAddressID: answers<Address>().get('/addresses/{addressID}'),
  addressesAddressIDDescription: unread().get('/addresses/{addressID}/description'),
  addressesAddressIDLight: unread().get('/addresses/{addressID}/light'),
  getAddressByLegacyID: answers<Address>().get('/addresses/legacy/{legacyId}'),
  getAddressTimeline: answers<AddressTimelineEvent[]>().get('/addresses/{addressID}/timeline'),
  getEnergyLabelRecommendation: unread<EnergyLabelRecommendation | undefined>().get(
    '/address/{addressID}/energy_label_recommendation',
  ),
  getMunicipalityPlans: unread<MunicipalityPlan[]>().get('/municipalities/{addressID}/plans'),
  getObliqueByAddressID: unread().get('/address/{addressID}/oblique', { query: ['direction'] }),

  searchAddresses: answers<AddressesPage>().get('/search/addresses', { query: SOLD_ADDRESS_FILTERS }),
  searchListAddresses: answers<AddressesPage>().get('/search/list/addresses', {
    query: SOLD_ADDRESS_FILTERS,
  }),
  searchMapAddresses: answers<AddressesPage>().get('/search/map/addresses', {
    query: [
      'bbox!',
      'limit',
      'provinces',
      'municipalities',
      'zipCodes',
      'roads',
      'cities',
      'sold',
      'yearSoldFrom',
      'yearSoldTo',
      'priceMax',
      'priceMin',
      'registrationTypes',
      'latestRegistrationType',
      'addressTypes',
      'areaMin',
      'areaMax',
      'polygon',
      'radius',
      'additionalCityNames',
      'customAreas',
      'numberOfRoomsMin',
      'numberOfRoomsMax',
    ],
  }),
  searchAddressesByLocations: answers<LocationSearchResult>().get('/search/locations/addresses', {
    query: ['addressTypes', 'sold', 'text!', 'additionalCityNames', 'customAreas'],
  }),
};
