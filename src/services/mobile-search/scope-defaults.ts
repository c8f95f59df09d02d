import {
  defaultSearchCasesSorting,
  defaultSearchPreviewsSorting,
  defaultSearchRentalsSorting,
  defaultSearchSoldAddressesSorting,
  type SearchSorting,
} from '@/data-access/search/search-sorting';
import type { SearchFilters, SearchFiltersScope } from '@/domain/search/search-filters';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';

const SORTINGS: { [scope in SearchFiltersScope]?: SearchSorting } = {
  sold: defaultSearchSoldAddressesSorting,
  rent: defaultSearchRentalsSorting,
  preview: defaultSearchPreviewsSorting,
};

export function getDefaultSortingFromScope(scope: SearchFiltersScope): SearchSorting {
  return SORTINGS[scope] ?? defaultSearchCasesSorting;
}

/** Only searches for these homes are remembered, and can be saved. */
export function isRecordable(scope: SearchFiltersScope): boolean {
  return scope === 'on_market' || scope === 'rent';
}

/** A tablet has room for the list beside the map, though not of sold homes. */
export function hasMapBesideList(scope: SearchFiltersScope): boolean {
  return isTablet && (scope === 'on_market' || scope === 'rent');
}

/** Where both stand side by side, the view is that of the map. */
export function getViewFromScope(
  scope: SearchFiltersScope,
  currentView: SearchFilters['view'] = 'list',
): SearchFilters['view'] {
  return hasMapBesideList(scope) ? 'map' : currentView;
}
