import type { MobileSearchScope } from '@/domain/search/search-filters';
import { FILTER_ROWS, type RangeRow } from './filter-rows';
import { RangeFilter } from './range-filter';
import { useFilter } from './use-filter';
import { useResetCount } from './use-reset-count';

const PRICES: readonly string[] = ['priceMin', 'rentMin'];

/** What a home may cost: its price, or the rent for a month. */
export function PriceFilter() {
  const rows = FILTER_ROWS[useFilter('scope') as MobileSearchScope];
  const row = rows.find((each): each is RangeRow => 'fields' in each && PRICES.includes(each.fields[0]));
  const round = useResetCount();
  return row && <RangeFilter key={`${row.title} ${round}`} row={row} />;
}
