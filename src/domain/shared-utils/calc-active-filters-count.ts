import { FILTER_GROUPS } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import { toBoolean } from './to-boolean';

type FilterGroup = readonly (keyof SearchFilters)[];

const { price, area, rent, yearSold, ...otherGroups } = FILTER_GROUPS;

const BASE_GROUPS: readonly FilterGroup[] = [...Object.values(otherGroups), ['energyLabels'], ['text']];

const EXTENDED_GROUPS: readonly FilterGroup[] = [
  ...BASE_GROUPS,
  price,
  area,
  rent,
  yearSold,
  ['addressTypes'],
  ['registrationTypes'],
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
