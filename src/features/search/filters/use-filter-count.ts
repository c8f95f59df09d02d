import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { isRowSet, offeredRows } from './offered-rows';

/** How many filters people find set behind the button. Homes that come soon have fewer than the search that they belong to. */
export function useFilterCount(): number {
  const filters = useStored(mobileSearchQuery.filters$);
  const count = useStored(mobileSearchQuery.activeFiltersCount$);
  if (filters.scope !== 'preview') return count;
  return offeredRows(filters).filter((row) => isRowSet(row, filters)).length;
}
