import type { OperationParameters } from '@/api-client/operations/operations';
import type { AddressesApi, CasesApi, PreviewsApi, RentalsApi } from '@/api-client/tags';
import { PLAIN_FILTERS, type SentTo } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import {
  allDefaultAddressTypes,
  allSoldAddressTypes,
} from '@/domain/shared-constants/address-types/address-type-lists';
import { searchCasesPerPage } from '@/domain/shared-constants/page-sizes';
import { SearchCasesSortBy } from '@/domain/shared-constants/sort-by';
import { polygonToQueryParam } from '@/domain/shared-utils/polygon-to-query-param';
import { radiusToQueryParam } from '@/domain/shared-utils/radius-to-query-param';
import { toSearchGeoLocationsRequest } from '@/domain/shared-utils/to-search-geo-locations-request';
import { defaultSearchSoldAddressesSorting, type SearchSorting } from './search-sorting';
import { toAddressTypesParam } from './to-address-types-param';

type Filters = Partial<SearchFilters>;
type ParametersOf<Operation extends (...given: never[]) => unknown> = NonNullable<Parameters<Operation>[0]>;

type SearchCasesRequest = ParametersOf<CasesApi['searchCases']>;
type SearchRentalsRequest = ParametersOf<RentalsApi['searchRentals']>;
type SearchPreviewsRequest = ParametersOf<PreviewsApi['searchListPreviews']>;
type SearchAddressesRequest = ParametersOf<AddressesApi['searchAddresses']>;
type SearchMapCasesRequest = ParametersOf<CasesApi['searchMapCases']>;
type SearchMapRentalsRequest = ParametersOf<CasesApi['searchMapRentals']>;
type SearchMapAddressesRequest = ParametersOf<AddressesApi['searchMapAddresses']>;

const OTHER_PAGE_SIZE = 20;

export function toSearchCasesRequest(filters: Filters, sorting: SearchSorting): SearchCasesRequest {
  return {
    ...toCaseFilters(filters),
    ...pickSet(filters, ['realtorID']),
    sortByDistanceCenter: toDistanceCenter(filters),
    ...toPage(filters, searchCasesPerPage),
    ...toSorting(filters, sorting),
  };
}

export function toSearchHighlightedCasesRequest(filters: Filters, pageSize: number): SearchCasesRequest {
  return {
    ...toPlacesOfCases(filters),
    polygon: polygonToQueryParam(filters.polygon),
    addressTypes: toAddressTypesParam(filters),
    highlighted: true,
    sortBy: SearchCasesSortBy.Random,
    perPage: pageSize,
  };
}

export function toSearchRentalsRequest(filters: Filters, sorting: SearchSorting): SearchRentalsRequest {
  return {
    ...toRentalFilters(filters),
    ...toPage(filters, OTHER_PAGE_SIZE),
    ...toSorting(filters, sorting),
  };
}

export function toSearchPreviewsRequest(filters: Filters, sorting: SearchSorting): SearchPreviewsRequest {
  const { roads, ...places } = toPlacesOfCases(filters);
  return {
    ...places,
    addressTypes: toAddressTypesParam(filters),
    ...toPlainParameters(filters, 'previews'),
    freeText: filters.text ?? undefined,
    ...toPage(filters, searchCasesPerPage),
    ...toSorting(filters, sorting),
  };
}

/** Without a flag, sold and unsold addresses alike. */
export function toSearchAddressesRequest(filters: Filters, sold?: boolean): SearchAddressesRequest {
  return {
    ...toPlacesOfAddresses(filters),
    addressTypes: toAddressTypesParam(filters, sold ? allSoldAddressTypes : allDefaultAddressTypes),
    ...toPlainParameters(filters, 'sold'),
    ...pickSet(filters, ['latestRegistrationType', 'soldMonthsBack']),
    registrationTypes: toSet(filters.registrationTypes),
    polygon: polygonToQueryParam(filters.polygon),
    radius: radiusToQueryParam(filters.radius),
    sortByDistanceCenter: toDistanceCenter(filters),
    sold,
    ...toPage(filters, OTHER_PAGE_SIZE),
    ...toSorting(filters, sold ? defaultSearchSoldAddressesSorting : undefined),
  };
}

export function toSearchMapCasesRequest(
  filters: Filters,
  box: readonly number[],
  sorting: SearchSorting,
): SearchMapCasesRequest {
  return {
    ...toCaseFilters(filters),
    bbox: box.length > 0 ? box : undefined,
    ...toSorting(filters, sorting),
  };
}

export function toSearchMapRentalsRequest(
  filters: Filters,
  box: readonly number[],
  sorting: SearchSorting,
): SearchMapRentalsRequest {
  return { ...toRentalFilters(filters), bbox: box, ...toSorting(filters, sorting) };
}

export function toSearchMapAddressesRequest(
  filters: Filters,
  box: readonly number[],
  limit: number,
): SearchMapAddressesRequest {
  return {
    ...toPlacesOfAddresses(filters),
    addressTypes: toAddressTypesParam(filters),
    ...toPlainParameters(filters, 'sold'),
    ...pickSet(filters, ['latestRegistrationType']),
    polygon: polygonToQueryParam(filters.polygon),
    radius: radiusToQueryParam(filters.radius),
    sold: true,
    bbox: box,
    limit,
  };
}

function toCaseFilters(filters: Filters) {
  return {
    ...toPlacesOfCases(filters),
    addressTypes: toAddressTypesParam(filters),
    ...toPlainParameters(filters, 'cases'),
    energyLabels: toSet(filters.energyLabels),
    freeText: filters.text ?? undefined,
    polygon: polygonToQueryParam(filters.polygon),
    radius: radiusToQueryParam(filters.radius),
  };
}

function toRentalFilters(filters: Filters) {
  return {
    ...toPlacesOfCases(filters),
    addressTypes: toAddressTypesParam(filters),
    ...toPlainParameters(filters, 'rentals'),
    polygon: polygonToQueryParam(filters.polygon),
    radius: radiusToQueryParam(filters.radius),
  };
}

function toPlacesOfCases(filters: Filters) {
  const { additionalCityNames, ...places } = toSearchGeoLocationsRequest(filters);
  return places;
}

function toPlacesOfAddresses(filters: Filters) {
  const { placeNames, ...places } = toSearchGeoLocationsRequest(filters);
  return places;
}

/** An operation leaves out what it has no parameter for, so a filter that it doesn't know does not compile here. */
type PlainParameters = {
  cases: Pick<OperationParameters<'searchCases' | 'searchListCases' | 'searchMapCases'>, SentTo<'cases'>>;
  rentals: Pick<
    OperationParameters<'searchRentals' | 'searchListRentals' | 'searchMapRentals'>,
    SentTo<'rentals'>
  >;
  previews: Pick<OperationParameters<'searchListPreviews'>, SentTo<'previews'>>;
  sold: Pick<
    OperationParameters<'searchAddresses' | 'searchListAddresses' | 'searchMapAddresses'>,
    SentTo<'sold'>
  >;
};

function toPlainParameters<Reader extends keyof PlainParameters>(filters: Filters, reader: Reader) {
  const sent = PLAIN_FILTERS.filter(([, { sentTo }]) => sentTo.includes(reader));
  return Object.fromEntries(
    sent.map(([field, { sentAs = field }]) => [sentAs, filters[field] ?? undefined]),
  ) as PlainParameters[Reader];
}

/** Zero and false are values; the app clears a filter with null. */
function pickSet<const Field extends keyof SearchFilters>(filters: Filters, fields: readonly Field[]) {
  const values = fields.flatMap((field) => {
    const value = filters[field];
    return value === undefined || value === null ? [] : [[field, value]];
  });
  return Object.fromEntries(values) as { [field in Field]?: NonNullable<SearchFilters[field]> };
}

function toSet<Value>(values?: readonly Value[] | null): Set<Value> | undefined {
  return values?.length ? new Set(values) : undefined;
}

/** A list, since a set would lose one of two equal numbers. */
function toDistanceCenter({ sortByDistanceCenter: center }: Filters) {
  return center?.length === 2 ? center : undefined;
}

function toPage({ perPage, page }: Filters, pageSize: number) {
  return { perPage: perPage ?? pageSize, page: page ?? 1 };
}

function toSorting({ sortBy, sortAscending }: Filters, sorting?: SearchSorting) {
  return {
    sortBy: sortBy ?? sorting?.sortBy,
    sortAscending: sortAscending ?? sorting?.sortAscending,
  };
}
