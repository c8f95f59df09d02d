import type { MobileSearchScope, SearchFilters } from '@/domain/search/search-filters';
import { createMobileSearchInitialState } from '@/services/mobile-search/mobile-search-state';
import { updateFilters } from '@/services/mobile-search/update-filters';
import { FILTER_ROWS, type RangeRow } from './filter-rows';
import { toRangePatch, toShownValues } from './range-values';

type Pair = readonly [from: number, to: number];
const thisYear = new Date().getFullYear();

it.each<[MobileSearchScope, string, Pair, Partial<SearchFilters>, Pair]>([
  ['on_market', 'Pris', [0, 25_000_000], {}, [0, 25_000_000]],
  [
    'on_market',
    'Pris',
    [2_000_000, 3_000_000],
    { priceMin: 2_000_000, priceMax: 3_000_000 },
    [2_000_000, 3_000_000],
  ],
  ['on_market', 'Antal værelser', [4, 6], { numberOfRoomsMin: 4, numberOfRoomsMax: 6 }, [4, 6]],
  ['on_market', 'Etage', [0, 0], { floorMax: 0 }, [0, 0]],
  // Untouched, it must not hide homes that tell of no levels.
  ['rent', 'Plan', [1, 3], { levelsMax: 3 }, [1, 3]],
  ['rent', 'Depositum', [10_000, 50_000], { depositMin: 10_000, depositMax: 50_000 }, [10_000, 50_000]],
  ['sold', 'Periode', [1992, thisYear], {}, [1992, thisYear]],
  ['sold', 'Periode', [1992, 1996], { yearSoldTo: 1996 }, [1992, 1996]],
  ['sold', 'Periode', [thisYear - 3, thisYear], { yearSoldFrom: thisYear - 3 }, [thisYear - 3, thisYear]],
])('for "%s", %s %j is kept as %j and shown as %j', (scope, title, chosen, kept, shown) => {
  const row = FILTER_ROWS[scope].find((candidate) => candidate.title === title) as RangeRow;
  const { filters } = createMobileSearchInitialState(scope);
  const updated = updateFilters(filters, toRangePatch(row, chosen));
  expect(updated).toEqual({ ...filters, ...kept });
  expect(toShownValues(row, updated[row.fields[0]], updated[row.fields[1]]) ?? row.range).toEqual(shown);
});
