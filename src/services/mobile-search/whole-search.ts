import type { SearchFilters } from '@/domain/search/search-filters';
import { createMobileSearchInitialState } from './mobile-search-state';

/** All that the given filters don't say is as at the start. */
export function toWholeSearch(filters: Partial<SearchFilters>): SearchFilters {
  const initial = createMobileSearchInitialState(filters.scope).filters;
  // Every search has a sorting and lists of places and types, which one from the backend may lack.
  const given = Object.entries(filters).filter(
    ([field, value]) => (value ?? undefined) !== undefined || !(field in initial),
  );
  return { ...initial, ...Object.fromEntries(given) };
}
