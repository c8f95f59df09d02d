import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { formatSearchDetails } from '@/domain/shared-formatters/format-search-details';
import { mobileFormatSearchName } from '@/foundation/mobile-utils/mobile-format-search-name';
import { deleteSearch, sortSearches, updateSearches } from './user-search-lists';

/** A recent search with the name of another one also tells what sets it apart, the newest one first. */
export function tellApart(recent: readonly UserSearch[], saved: readonly UserSearch[]) {
  return sortSearches([...recent]).reduce((searches, search) => {
    const { searchID, query, metadata } = search;
    const others = deleteSearch(search, searches.concat(saved));
    const namesakes = others.filter((other) => other.metadata.name === metadata.name);
    const details = detailsOf(query).filter((detail) =>
      namesakes.some((other) => !detailsOf(other.query).includes(detail)),
    );
    // One with alerts could not be saved, and people may have named it.
    if (details.length === 0 || metadata.subscribe) return searches;
    const nameWith = (...told: string[]) => mobileFormatSearchName(search, told);
    const isFree = (name: string) => others.every((other) => other.metadata.name !== name);
    const name = details.map((detail) => nameWith(detail)).find(isFree) ?? nameWith(...details);
    return updateSearches(searches, searchID, () => ({ ...search, metadata: { ...metadata, name } }));
  }, recent);
}

/** A saved search for rentals keeps its name, so the one for sale has to tell what it is. */
function detailsOf(query: SavedSearchQuery): string[] {
  const details = formatSearchDetails(query);
  return query.scope === 'RENT' ? details : ['til salg', ...details];
}
