import type { MobileSearchScope, SearchFilters } from '@/domain/search/search-filters';
import { isFilterSet } from '@/domain/shared-utils/calc-active-filters-count';
import { FILTER_ROWS, type FilterRow, ROWS_KEPT_FOR_PREVIEWS } from './filter-rows';

/**
 * What people can filter by at present. Homes that come soon keep the filters of the search for sale: without a row of its own,
 * nobody could take away one that hides some of them.
 */
export function offeredRows(filters: SearchFilters): readonly FilterRow[] {
  const rows = FILTER_ROWS[filters.scope as MobileSearchScope];
  if (filters.scope !== 'preview') return rows;
  return [...rows, ...ROWS_KEPT_FOR_PREVIEWS.filter((row) => isRowSet(row, filters))];
}

export function isRowSet(row: FilterRow, filters: SearchFilters): boolean {
  return fieldsOf(row).some((field) => isFilterSet(filters[field]));
}

function fieldsOf(row: FilterRow): readonly (keyof SearchFilters)[] {
  if (row.kind === 'address-types') return ['addressTypes'];
  if (row.kind === 'energy-labels') return ['energyLabels'];
  return row.kind === 'features' ? row.flags : row.fields;
}
