/*
 * Builds the one-line name of a saved search, and separately the label of its scope. The parts are
 * made in a fixed order: drawn area, places, extra details, address types, then prices, rent,
 * rooms and size. Each part is an empty string when its filter is unset, and the empty ones are
 * dropped before joining, so a new part must keep to that rule.
 */
import { SearchScope } from '@/api-client/enums';
import { toList } from '@/domain/search/to-list';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { mobileAvailableAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';
import { rentalAddressTypesSynonyms } from '@/domain/shared-constants/address-types/address-type-names';
import { formatAddressType } from './format-address-type';
import { formatNumber } from './format-number';
import { formatMinMax, formatPriceRange } from './format-range';

/**
 * The Record type makes the compiler ask for a label whenever the enum gains a scope.
 */
const SCOPE_NAMES: Readonly<Record<SearchScope, string>> = {
  [SearchScope.OnMarket]: 'Til salg',
  [SearchScope.Sold]: 'Solgte',
  [SearchScope.Rent]: 'Til leje',
};

export function formatSavedSearchScope(scope: SearchScope): string {
  const name = SCOPE_NAMES[scope];
  // Scopes can arrive as data that the compiler never checked; an error here keeps "undefined"
  // from being shown as a label.
  if (!name) throw new Error(`Unknown scope: ${scope}`);
  return name;
}

export function formatSearchName(search: Pick<UserSearch, 'query'>): string {
  return formatSearchQueryName(search.query);
}

/** "Aalborg, villa, 50-100 m²". Narrow rows cut its end off, so details stand right behind the places. */
export function formatSearchQueryName(query: SavedSearchQuery, details: string[] = []): string {
  // With only a minimum of 3 rooms the parts are "Danmark", "alle boligtyper" and "3 værelser";
  // the rest are empty and leave no stray commas.
  return [
    query.polygon?.features?.length ? 'Tegnet område' : '',
    locationsName(query),
    ...details,
    addressTypesName(query),
    formatPriceRange(query.priceMin, query.priceMax),
    formatMinMax(query.rentMin, query.rentMax, 'fra', 'til', '', 'kr.', formatNumber),
    formatMinMax(query.numberOfRoomsMin, query.numberOfRoomsMax, '', '', '', 'værelser'),
    formatMinMax(query.areaMin, query.areaMax, 'min', 'maks'),
  ]
    .filter(Boolean)
    .join(', ');
}

function locationsName(query: SavedSearchQuery) {
  // The order of this list is the order in the name: zip code "8000 Aarhus C" comes before road
  // "Skolevej".
  const names = [
    query.provinces,
    query.municipalities,
    query.cities,
    query.zipCodes,
    query.roads,
    query.placeNames,
    query.customAreas,
  ].flatMap(toList);
  // "Danmark" stands for a search without places, but a polygon already limits the area, so the
  // name must not claim the whole country.
  return names.length > 0 || query.polygon ? names.join(', ') : 'Danmark';
}

function addressTypesName(query: SavedSearchQuery) {
  const addressTypes = toList(query.addressTypes);
  const isForRent = query.scope === SearchScope.Rent;
  const names = isForRent ? rentalAddressTypesSynonyms : undefined;
  // Only the number of types is compared, not which they are, so this relies on a query holding no
  // duplicates and no types from outside the list.
  const isAnyType = addressTypes.length === 0 || addressTypes.length === mobileAvailableAddressTypes.length;
  // In a list of searches, nothing else tells it from one for homes for sale.
  if (isAnyType) return isForRent ? 'alle lejeboliger' : 'alle boligtyper';
  return addressTypes
    .map((addressType) => formatAddressType(addressType, 'lower', false, false, names))
    .join(', ');
}
