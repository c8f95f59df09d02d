/*
 * Covers ranges with both bounds, one bound and none, for areas, years and prices. The first table
 * calls the formatters while it is being built, so its rows hold finished texts.
 */
import {
  formatAreaFilter,
  formatMinMax,
  formatPriceFilter,
  formatPriceRange,
  formatYearsPeriod,
} from './format-range';

it.each([
  [formatMinMax(50, 0), 'Min 50 m²'],
  [formatMinMax(undefined, 1000), 'Maks 1.000 m²'],
  [formatMinMax(50, 100), '50-100 m²'],
  [formatMinMax(3, 0, '', '', '', 'værelser'), '3 værelser'],
  [formatAreaFilter(0, 0), 'Størrelse'],
  [formatYearsPeriod(1990, undefined), 'fra 1990'],
  [formatYearsPeriod(1990, 2000), '1990 - 2000'],
  [formatYearsPeriod(undefined, undefined), 'Periode'],
  [formatPriceFilter(0, 0), 'Pris'],
])('writes a range: %s', (text, expected) => {
  expect(text).toBe(expected);
});

// 500,000 and 999,999 have six digits each, so both are shortened, but the upper one rounds to "1
// mio." and the units no longer match; each then keeps its own.
it.each([
  [1_000_000, 0, 'fra 1 mio.'],
  [0, 750_000, 'til 750 t'],
  [1_500_000, 2_500_000, '1,5-2,5 mio.'],
  [1_000_000, 3_000_000, '1-3 mio.'],
  [500_000, 2_500_000, '500.000-2.500.000'],
  [500_000, 999_999, '500 t-1 mio.'],
  [0, 0, ''],
])('writes prices from %d to %d', (min, max, text) => {
  expect(formatPriceRange(min, max).replace(/\u00A0/g, ' ')).toBe(text);
});
