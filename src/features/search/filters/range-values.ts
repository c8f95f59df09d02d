import type { SearchFilters } from '@/domain/search/search-filters';
import type { RangeRow } from './filter-rows';

type Pair = readonly [from: number, to: number];
type Chosen = number | null | undefined;

/** What a row shows for the ends that are chosen, if one is. The ground floor is 0, and no less chosen than others. */
export function toShownValues({ range }: RangeRow, from: Chosen, to: Chosen): Pair | undefined {
  return (from ?? to ?? undefined) === undefined ? undefined : [from ?? range[0], to ?? range[1]];
}

export function toRangePatch({ fields, range }: RangeRow, [from, to]: Pair): Partial<SearchFilters> {
  return {
    [fields[0]]: from === range[0] ? undefined : from,
    [fields[1]]: to === range[1] ? undefined : to,
  };
}
