import type { SearchFilters } from '@/domain/search/search-filters';
import type { RangeRow } from './filter-rows';

type Pair = readonly [from: number, to: number];
type Chosen = number | null | undefined;

/** What a row shows for the ends that are chosen. The ground floor is 0, and no less chosen than others. */
export function toShownValues({ range, unchosen = range }: RangeRow, from: Chosen, to: Chosen): Pair {
  // An end of the range is never stored: with the other end chosen, it was chosen too.
  const others = (from ?? to ?? undefined) === undefined ? unchosen : range;
  return [from ?? others[0], to ?? others[1]];
}

/** Nobody means to find nothing: ends that were typed the wrong way round change places. */
export function toRangePatch({ fields, range }: RangeRow, [one, other]: Pair): Partial<SearchFilters> {
  const from = Math.min(one, other);
  const to = Math.max(one, other);
  return {
    [fields[0]]: from === range[0] ? undefined : from,
    [fields[1]]: to === range[1] ? undefined : to,
  };
}
