import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { calcActiveFiltersCount } from './calc-active-filters-count';
import { compareSets } from './compare-sets';
import { filtersToLocationsCount, hasMoreFilters } from './filter-counts';
import { isIntersecting } from './is-intersecting';
import { searchFiltersComparator } from './search-filters-comparator';

type Filters = Partial<SearchFilters>;
const radiusOf = (metres: number, latitude = 55.6): Filters => ({
  radius: { radius: metres, centerPoint: { longitude: 12.5, latitude } },
});

it.each<[Filters, Filters, boolean]>([
  [{ priceMin: 0, text: '', balcony: false }, { elevator: null }, true],
  [{ provinces: [] }, {}, false],
  [{ priceMin: 1 }, { priceMax: 1 }, false],
  [{ provinces: ['A', 'A'] }, { provinces: ['A', 'B'] }, true],
  [{ provinces: ['A', 'B'] }, { provinces: ['A', 'A'] }, false],
  [{ places: [{ name: 'Vesterbro', slug: 'vesterbro' }] }, { places: [{ name: 'Vesterbro' }] }, true],
  [
    { zipCodes: [{ zipCode: 8000, name: 'Aarhus' }] },
    { zipCodes: [{ zipCode: 8200, name: 'Aarhus' }] },
    true,
  ],
  [radiusOf(500), radiusOf(500), true],
  [radiusOf(500), radiusOf(500, 55.7), false],
])('%j and %j are the same search: %s', (first, second, isSame) => {
  expect(searchFiltersComparator(first, second)).toBe(isSame);
});

it.each([
  [new Set([1, 2]), new Set([2, 1]), true],
  [new Set(), new Set(), true],
  [new Set([1]), new Set([1, 2]), false],
  [new Set([1]), undefined, false],
])('%p and %p are equal sets: %s', (first, second, isEqual) => {
  expect(compareSets(first, second)).toBe(isEqual);
});

it.each<[Filters, number, number]>([
  [{ costMin: 0 }, 1, 1],
  [{ text: 'False' }, 0, 0],
  [{ balcony: true, terrace: true, elevator: false }, 1, 1],
  [{ priceMin: 1, addressTypes: [], monthlyExpenseMin: 1 }, 0, 1],
  [{ addressTypes: ['villa'], registrationTypes: ['normal'], energyLabels: ['A'] }, 1, 3],
])('%j counts as %d filters, as %d on the app’s filter button', (filters, base, extended) => {
  expect(calcActiveFiltersCount(filters)).toBe(base);
  expect(calcActiveFiltersCount(filters, { useExtendedFilters: true })).toBe(extended);
});

it('counts places of every kind, and tells places from filters', () => {
  const filters: Filters = { municipalities: [{ name: 'Odense' }, { name: 'Vejle' }], roads: ['Skolevej'] };
  expect(filtersToLocationsCount(filters)).toBe(3);
  expect(filtersToLocationsCount({})).toBe(0);
  expect(hasMoreFilters({ ...filters, ...radiusOf(500) })).toBe(false);
  expect(hasMoreFilters({ ...filters, basementAreaMin: 10 })).toBe(true);
});

it.each<[string, BoundingBox, BoundingBox, boolean]>([
  ['within it', [1, 1, 2, 2], [0, 0, 10, 10], true],
  ['over a quarter of it', [5, 5, 15, 15], [0, 0, 10, 10], false],
  ['over more than a quarter of it', [4, 5, 15, 15], [0, 0, 10, 10], true],
  ['beside it', [11, 0, 20, 10], [0, 0, 10, 10], false],
  ['round a box without any size', [0, 0, 10, 10], [5, 5, 5, 5], false],
])('a map %s covers the searched area: %s', (_, map, searched, isCovered) => {
  expect(isIntersecting(map, searched)).toBe(isCovered);
});
