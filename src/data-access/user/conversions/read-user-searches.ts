import type { UserSearch } from '@/domain/search/user-search';
import { formatSavedSearchScope, formatSearchName } from '@/domain/shared-formatters/format-search-name';
import { userSearchToSearchFilters } from './user-search-to-search-filters';

/**
 * The searches that came from the backend or out of the device's storage. One that nobody could run is left out, or
 * it would take the others along; one without a name gets the usual one.
 */
export function readUserSearches(searches: readonly UserSearch[]): UserSearch[] {
  return searches.flatMap((search) => {
    try {
      return [readUserSearch(search)];
    } catch (error) {
      console.warn('Left out a search that could not be read due to:', error);
      return [];
    }
  });
}

function readUserSearch(search: UserSearch): UserSearch {
  if (!search.searchID || !search.query) throw new Error('It has no id or no query');
  // These fail on whatever would fail on the screen, such as a kind of search that only a later version knows.
  const name = formatSearchName(search);
  if (search.query.scope) formatSavedSearchScope(search.query.scope);
  userSearchToSearchFilters(search);
  return { ...search, metadata: { ...search.metadata, name: search.metadata?.name || name } };
}
