/*
 * Checks the text for one active filter, and undefined where there is nothing to name. A first
 * sale year of 2015 reads "efter 2014", because 2015 itself still counts.
 */
import { filterFormatter } from './filter-formatter';

it.each([
  ['priceMax', 2_500_000, 'Max. 2,5\u00a0mio. kr. pris'],
  ['areaMin', 1200, 'Min. 1.200 m2 boligareal'],
  ['floorMax', -1, 'Max. Kælder'],
  ['floorMin', 0, undefined],
  ['levelsMax', 7, 'Max. ukendt'],
  ['yearSoldFrom', 2015, 'Solgt efter 2014'],
  ['energyLabels', ['A2020', 'C'], 'A2020 - C energimærke'],
  ['energyLabels', ['C', 'A'], 'C - A energimærke'],
  ['energyLabels', ['A', 'C'], 'Max. C energimærke'],
  ['energyLabels', ['B', 'G'], 'Min. B energimærke'],
  ['energyLabels', ['A', 'G'], undefined],
  ['perPage', 24, undefined],
])('names the filter %s %j', (key, value, name) => {
  expect(filterFormatter(key, value)).toBe(name);
});
