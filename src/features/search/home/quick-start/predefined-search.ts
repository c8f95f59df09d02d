import type { SearchFilters } from '@/domain/search/search-filters';

export type PredefinedSearch = Partial<SearchFilters> & Pick<SearchFilters, 'scope'>;

const MUNICIPALITIES = [
  'København',
  'Århus',
  'Odense',
  'Aalborg',
  'Esbjerg',
  'Randers',
  'Horsens',
  'Kolding',
];

const PLACES: readonly Partial<SearchFilters>[] = [
  ...MUNICIPALITIES.map((name) => ({ municipalities: [{ name }] })),
  {},
];

const toPredefinedSearches = (scope: 'on_market' | 'rent') =>
  PLACES.map((places): PredefinedSearch => ({ ...places, scope }));

/** A quick start for people who haven't searched yet. */
export const PREDEFINED_SEARCHES = {
  on_market: toPredefinedSearches('on_market'),
  rent: toPredefinedSearches('rent'),
};

export function predefinedSearchLabel({ municipalities }: PredefinedSearch): string {
  return municipalities?.[0]?.name ?? 'Hele Danmark';
}
