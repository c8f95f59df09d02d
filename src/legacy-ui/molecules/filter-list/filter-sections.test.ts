import type { SearchFilters } from '@/domain/search/search-filters';
import { filterSections } from './filter-sections';

type Filters = Partial<SearchFilters>;

/** The section of this title, and what it makes of a new value. */
function sectionOf(title: string, filters: Filters) {
  const patches: Filters[] = [];
  const section = filterSections(filters, (patch) => patches.push(patch)).find((box) => box.title === title);
  return {
    section,
    change(value: unknown) {
      if (section && 'onValueChange' in section) section.onValueChange?.(value as never);
      return patches[0];
    },
  };
}

it.each<[SearchFilters['scope'], number]>([
  ['on_market', 11],
  ['sold', 3],
  ['rent', 3],
])('has sections for the scope %s', (scope, count) => {
  expect(filterSections({ scope }, jest.fn())).toHaveLength(count);
});

const ON_MARKET: Filters = { scope: 'on_market' };

it.each<[string, Filters, [number, number]]>([
  ['Antal værelser', ON_MARKET, [0, 6]],
  ['Byggeår', ON_MARKET, [0, 12]],
  ['Byggeår', { ...ON_MARKET, yearBuiltFrom: 1954, yearBuiltTo: 2026 }, [5, 12]],
  ['Byggeår', { ...ON_MARKET, yearBuiltFrom: 1850, yearBuiltTo: 1990 }, [0, 9]],
  ['Etage', ON_MARKET, [0, 7]],
  ['Etage', { ...ON_MARKET, floorMin: 0, floorMax: 2 }, [1, 3]],
  ['Plan', ON_MARKET, [0, 3]],
  ['Plan', { ...ON_MARKET, levelsMin: 2, levelsMax: 3 }, [1, 2]],
])('puts the thumbs of %s in their places for %j', (title, filters, values) => {
  expect(sectionOf(title, filters).section).toMatchObject({ sliderProps: { values } });
});

it.each<[string, unknown, Filters]>([
  ['Hvad må boligen koste?', [1_500_000, 0], { priceMin: 1_500_000, priceMax: undefined }],
  ['Byggeår', [3, 12], { yearBuiltFrom: 1930, yearBuiltTo: 2020 }],
  ['Etage', [0, 7], { floorMin: -1, floorMax: 6 }],
  ['Plan', [0, 3], { levelsMin: 1, levelsMax: 4 }],
])('makes filters of what is chosen for %s', (title, value, patch) => {
  expect(sectionOf(title, ON_MARKET).change(value)).toEqual(patch);
});
