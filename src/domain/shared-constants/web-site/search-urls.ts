import type { SearchFiltersScope, SearchLocationsFilters } from '@/domain/search/search-filters';

const scopeByWord = [
  ['tilsalg', 'on_market'],
  ['solgte', 'sold'],
  ['alle', 'all'],
  ['leje', 'rent'],
  ['landbrug', 'farm'],
  ['kommer-snart', 'preview'],
] as const satisfies [word: string, scope: SearchFiltersScope][];

export const searchUrlScopeNames: readonly string[] = scopeByWord.map(([word]) => word);

/** Both ways: no word is the name of a scope. */
export const scopesMap: ReadonlyMap<string, string> = new Map<string, string>([
  ...scopeByWord,
  ...scopeByWord.map(([word, scope]) => [scope, word] as const),
]);

export const locationPaths: Readonly<
  Record<Exclude<keyof SearchLocationsFilters, 'customAreas'> | 'additionalCityNames', string>
> = {
  provinces: '/landsdel',
  municipalities: '/kommune',
  cities: '/by',
  zipCodes: '/postnummer',
  places: '/sted',
  additionalCityNames: '/sted',
  roads: '/vej',
};
