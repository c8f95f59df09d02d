import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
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

function readUserSearch(given: UserSearch): UserSearch {
  if (!given.searchID || !given.query) throw new Error('It has no id or no query');
  const search = { ...given, query: { ...given.query, ...namedPlaces(given.query) } };
  // These fail on whatever would fail on the screen, such as a kind of search that only a later version knows.
  const name = formatSearchName(search);
  if (search.query.scope) formatSavedSearchScope(search.query.scope);
  const { polygon } = userSearchToSearchFilters(search);
  // Older versions of the app have lost the corners of drawn areas, which then lie nowhere.
  if (polygon?.features.some(({ geometry }) => geometry.coordinates[1] === undefined))
    throw new Error('Its area has no corners');
  return { ...search, metadata: { ...search.metadata, name: search.metadata?.name || name } };
}

const PLACES = [
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'placeNames',
  'customAreas',
] as const satisfies readonly (keyof SavedSearchQuery)[];

/** A place may come as the record that the filters hold, in place of its name. */
function namedPlaces(query: SavedSearchQuery) {
  const toName = (place: string | { zipCode?: number; name: string }) =>
    typeof place === 'string' ? place : [place.zipCode, place.name].filter(Boolean).join(' ');
  return Object.fromEntries(
    PLACES.flatMap((field) => {
      const places = [...(query[field] ?? [])];
      return places.every((place) => typeof place === 'string') ? [] : [[field, new Set(places.map(toName))]];
    }),
  );
}
