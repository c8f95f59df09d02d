/*
 * Turns a filter's key and value into a short Danish label. Values that are off are stopped first,
 * and then the key picks its formatter from LABELS. Minimum and maximum bounds share one format
 * through toBounds, while a key without an entry gives undefined.
 */
import { formatCurrency, formatNumber } from '@/domain/shared-formatters/format-number';
import { floorsMap, levelsMap } from './filter-steps';

/** What one active filter is called, as in "Min. 100 m2 boligareal". Nothing for a filter that is off. */
export function filterFormatter(key: string, value: unknown): string | undefined {
  // 0, false, an empty string and an empty list all count as off. formatEnergyLabels relies on
  // this, since it reads the first label without looking whether there is one.
  if (!value || (Array.isArray(value) && value.length === 0)) return undefined;
  // The key decides the type of the value, which the compiler can't follow, hence the cast.
  // Nothing checks the type at run time.
  return LABELS.get(key)?.(value as never);
}

/** Each knows the type of its own filter. */
type Label = (value: never) => string | undefined;

/**
 * The sold years move by one because "efter" and "før" leave out the year they name: from 2020
 * reads "Solgt efter 2019". A floor or level that its map lacks is called "ukendt".
 */
const LABELS: ReadonlyMap<string, Label> = new Map<string, Label>([
  ...toBounds('yearBuiltFrom', 'yearBuiltTo', (year) => `${year} byggeår`),
  ...toBounds('priceMin', 'priceMax', (price) => `${formatCurrency(price)} kr. pris`),
  ...toBounds('areaMin', 'areaMax', (area) => `${formatNumber(area)} m2 boligareal`),
  ...toBounds('numberOfRoomsMin', 'numberOfRoomsMax', (rooms) => `${rooms} V`),
  ...toBounds('lotAreaMin', 'lotAreaMax', (area) => `${formatNumber(area)} m2 grundareal`),
  ...toBounds('costMin', 'costMax', (cost) => `${formatCurrency(cost)} kr. ydelse`),
  ...toBounds('monthlyExpenseMin', 'monthlyExpenseMax', (cost) => `${formatCurrency(cost)} kr. ydelse`),
  ...toBounds('timeOnMarketMin', 'timeOnMarketMax', (days) => `${formatNumber(days)} dage liggetid`),
  ...toBounds('basementAreaMin', 'basementAreaMax', (area) => `${formatNumber(area)} m2 kælderareal`),
  ...toBounds('floorMin', 'floorMax', (floor) => floorsMap[floor] ?? 'ukendt'),
  ...toBounds('levelsMin', 'levelsMax', (levels) => levelsMap[levels] ?? 'ukendt'),
  ['yearSoldFrom', (year: number) => `Solgt efter ${year - 1}`],
  ['yearSoldTo', (year: number) => `Solgt før ${year + 1}`],
  ['polygon', () => 'Tegn på kort'],
  ['energyLabels', formatEnergyLabels],
]);

/**
 * Gives two entries to spread into the map, so areaMin with 100 reads "Min. 100 m2 boligareal" and
 * areaMax uses the same format after "Max.".
 */
function toBounds(min: string, max: string, format: (value: number) => string): [string, Label][] {
  return [
    [min, (value) => `Min. ${format(value)}`],
    [max, (value) => `Max. ${format(value)}`],
  ];
}

/** The labels stand in the order in which the user chose them. */
function formatEnergyLabels(labels: readonly string[]): string | undefined {
  // Only the two ends of the list are read. B to C gives "B - C energimærke", A to C gives "Max. C
  // energimærke", C to G gives "Min. C energimærke", and A to G gives no label.
  const first = labels[0];
  const last = labels.at(-1);
  if (first !== 'A' && last !== 'G') return `${first} - ${last} energimærke`;
  if (last !== 'G') return `Max. ${last} energimærke`;
  if (first !== 'A') return `Min. ${first} energimærke`;
  return undefined;
}
