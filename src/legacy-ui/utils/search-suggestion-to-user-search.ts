/*
 * Builds a search without an ID from a suggestion: the present filters become a query, and the
 * suggested place replaces the list of its own group there.
 */
import type { SearchFilters } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';

/** The present search, narrowed to a suggested place. */
export function searchSuggestionToUserSearch(
  { name, group }: { name: string; group?: string },
  filters?: Partial<SearchFilters>,
): Omit<UserSearch, 'searchID'> {
  const query = filters ? searchFiltersToSearchQuery(filters) : {};
  const queryKey = group === 'places' ? 'placeNames' : group;
  // Without a group or a name there is nothing to spread below, and the query stays as it is.
  const places = queryKey && name && { [queryKey]: placeNames(name, filters, queryKey) };
  return {
    metadata: { name, subscribe: { email: false, pushNotification: false } },
    query: { ...query, ...places },
  };
}

/**
 * Keeps at most one earlier place: Faaborg on top of Odense and Vejle gives Faaborg and Odense. A
 * name that is already first is not repeated, and a list of plain strings adds nothing.
 */
function placeNames(name: string, filters: Partial<SearchFilters> = {}, queryKey: string) {
  const chosen: unknown = Object.entries(filters).find(([filter]) => filter === queryKey)?.[1];
  const firstName: unknown = Array.isArray(chosen) ? chosen[0]?.name : undefined;
  return typeof firstName === 'string' && firstName && firstName !== name ? [name, firstName] : [name];
}
