import type { SearchFilters } from '@/domain/search/search-filters';

/** A tablet has room for the list beside the map, though not of sold homes. */
export function chooseResultsViews(
  scope: SearchFilters['scope'],
  view: SearchFilters['view'],
  isTablet: boolean,
): { list: boolean; map: boolean } {
  if (isTablet && (scope === 'on_market' || scope === 'rent')) return { list: true, map: true };
  return { list: view !== 'map', map: view === 'map' };
}
