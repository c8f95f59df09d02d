import type { SearchFilters } from '@/domain/search/search-filters';
import { hasMapBesideList } from '@/services/mobile-search/scope-defaults';

export function chooseResultsViews(
  scope: SearchFilters['scope'],
  view: SearchFilters['view'],
): { list: boolean; map: boolean } {
  if (hasMapBesideList(scope)) return { list: true, map: true };
  return { list: view !== 'map', map: view === 'map' };
}
