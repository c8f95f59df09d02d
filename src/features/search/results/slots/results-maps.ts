import type { ComponentType } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';

/** The map of each kind of results. Without one, nothing offers to show it. With them, `HAS_RESULTS_MAPS` is true. */
export const RESULTS_MAPS: { [scope in SearchFiltersScope]?: ComponentType } = {};
