import { isFilterSet } from '@/domain/shared-utils/calc-active-filters-count';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { FILTER_ROWS } from './filter-rows';

/** How many filters people find set behind the button. Homes that come soon keep those of homes for sale, and have fewer. */
export function useFilterCount(): number {
  const filters = useStored(mobileSearchQuery.filters$);
  const count = useStored(mobileSearchQuery.activeFiltersCount$);
  if (filters.scope !== 'preview') return count;
  return FILTER_ROWS.preview.filter((row) => {
    const fields = 'fields' in row ? row.fields : (['addressTypes'] as const);
    return fields.some((field) => isFilterSet(filters[field]));
  }).length;
}
