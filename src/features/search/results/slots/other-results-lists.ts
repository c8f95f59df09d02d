import type { ComponentType } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';

/** The lists of rentals, sold homes and homes that come soon. */
export const OTHER_RESULTS_LISTS: { [scope in Exclude<SearchFiltersScope, 'on_market'>]?: ComponentType } =
  {};
