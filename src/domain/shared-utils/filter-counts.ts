import type { AddressType } from '@/api-client/enums';
import { filtersWith } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import { isFilterSet } from './calc-active-filters-count';
import { LOCATION_FIELDS } from './tagged-fields';

const MORE_FILTERS = [
  ...filtersWith('narrows'),
  'energyLabels',
  'text',
  'radius',
  'polygon',
  'registrationTypes',
] as const;

export function filtersToAddressType(filters?: Partial<SearchFilters> | null): AddressType | undefined {
  return filters?.addressTypes?.[0];
}

export function filtersToAddressTypesCount(filters?: Partial<SearchFilters> | null): number {
  return filters?.addressTypes?.length ?? 0;
}

export function filtersToLocationsCount(filters: Partial<SearchFilters>): number {
  return LOCATION_FIELDS.reduce((count, field) => count + (filters[field]?.length ?? 0), 0);
}

/** Whether the search is narrowed by more than places and kinds of home. */
export function hasMoreFilters(filters: Partial<SearchFilters>): boolean {
  return MORE_FILTERS.some((field) => isFilterSet(filters[field]));
}
