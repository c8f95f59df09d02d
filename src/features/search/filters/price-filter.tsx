import type { MobileSearchScope } from '@/domain/search/search-filters';
import { FILTER_ROWS, type RangeRow } from './filter-rows';
import { RangeFilter } from './range-filter';
import { useFilter } from './use-filter';

const PRICES: readonly string[] = ['priceMin', 'rentMin'];

/** What a home may cost: its price, or the rent for a month. */
export function PriceFilter() {
  const rows = FILTER_ROWS[useFilter('scope') as MobileSearchScope];
  const row = rows.find((each): each is RangeRow => 'fields' in each && PRICES.includes(each.fields[0]));
  return row && <RangeFilter key={row.title} row={row} />;
}
