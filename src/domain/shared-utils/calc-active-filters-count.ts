import type { SearchFilters } from '@/domain/search/search-filters';
import { toBoolean } from './to-boolean';

type FilterGroup = readonly (keyof SearchFilters)[];

/** What the user sees as one filter, and so counts as one. */
const BASE_GROUPS: readonly FilterGroup[] = [
  ['numberOfRoomsMin', 'numberOfRoomsMax'],
  ['lotAreaMin', 'lotAreaMax'],
  ['energyLabels'],
  ['yearBuiltFrom', 'yearBuiltTo'],
  ['costMin', 'costMax'],
  ['timeOnMarketMin', 'timeOnMarketMax'],
  ['text'],
  ['filterBasement', 'filterPriceDecrease', 'filterOpenHouse', 'balcony', 'terrace', 'elevator'],
  ['floorMin', 'floorMax'],
  ['levelsMin', 'levelsMax'],
  ['preSale'],
  ['depositMin', 'depositMax'],
];

const EXTENDED_GROUPS: readonly FilterGroup[] = [
  ...BASE_GROUPS,
  ['priceMin', 'priceMax'],
  ['areaMin', 'areaMax'],
  ['rentMin', 'rentMax'],
  ['addressTypes'],
  ['registrationTypes'],
  ['yearSoldFrom', 'yearSoldTo'],
];

/** How many filters are in use. The extended count includes those that have a place of their own on the web site. */
export function calcActiveFiltersCount(
  filters: Partial<SearchFilters>,
  { useExtendedFilters = false }: { useExtendedFilters?: boolean } = {},
): number {
  const groups = useExtendedFilters ? EXTENDED_GROUPS : BASE_GROUPS;
  return groups.filter((fields) => fields.some((field) => isFilterSet(filters[field]))).length;
}

export function isFilterSet(value: unknown): boolean {
  return Array.isArray(value) ? value.length > 0 : toBoolean(value);
}
