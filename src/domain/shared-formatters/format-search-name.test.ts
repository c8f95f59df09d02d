/*
 * Checks the names made from saved searches, from the whole country to a drawn area, and the error
 * for an unknown scope. The queries hold places and address types both as sets and as plain
 * arrays.
 */
import { AddressType, type SearchScope } from '@/api-client/enums';
import type { SavedSearchQuery } from '@/domain/search/user-search';
import { mobileAvailableAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';
import { formatSavedSearchScope, formatSearchQueryName } from './format-search-name';

const point = { type: 'Feature', geometry: { type: 'Point', coordinates: [12.5, 55.6] } } as const;
/**
 * Holds each type in the list, which the name treats like no choice of type at all.
 */
const everyType = new Set(mobileAvailableAddressTypes.map(({ type }) => type));

// The deposit in one row is missing from the expected name on purpose: it belongs to the details,
// not to the name.
it.each<[query: SavedSearchQuery, name: string]>([
  [{ addressTypes: everyType, numberOfRoomsMin: 3 }, 'Danmark, alle boligtyper, 3 værelser'],
  [
    {
      municipalities: new Set(['Aalborg']),
      addressTypes: new Set([AddressType.Villa]),
      areaMin: 50,
      areaMax: 100,
    },
    'Aalborg, villa, 50-100 m²',
  ],
  [{ scope: 'RENT', addressTypes: new Set([AddressType.Condo]) }, 'Danmark, lejlighed'],
  [{ scope: 'RENT', rentMax: 9500 }, 'Danmark, alle lejeboliger, til 9.500 kr.'],
  [{ rentMax: 9500, depositMax: 20_000 }, 'Danmark, alle boligtyper, til 9.500 kr.'],
  // As the backend sends it.
  [
    { zipCodes: ['8000 Aarhus C'], roads: ['Skolevej'], addressTypes: [] },
    '8000 Aarhus C, Skolevej, alle boligtyper',
  ],
  [{ polygon: { type: 'FeatureCollection', features: [point] } }, 'Tegnet område, alle boligtyper'],
])('names the search %#', (query, name) => {
  expect(formatSearchQueryName(query)).toBe(name);
});

it('refuses a scope that no saved search has', () => {
  expect(formatSavedSearchScope('RENT')).toBe('Til leje');
  // The cast gets a value past the compiler that the enum does not offer for saved searches, so
  // the check at run time is what is tested.
  expect(() => formatSavedSearchScope('PREVIEW' as SearchScope)).toThrow('Unknown scope: PREVIEW');
});
