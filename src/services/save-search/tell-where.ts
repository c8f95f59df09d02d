import type { UserSearch } from '@/domain/search/user-search';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { isSameArea } from '../mobile-search/search-area';
import { kindInView } from '../mobile-search/search-question';

/** A search around people stays where they save it, and so tells in which town that was. */
export function tellWhere(search: UserSearch): UserSearch {
  const town = search.query.radius && townOfResults();
  if (!town) return search;
  const name = search.metadata.name.replace(/^Din lokation\b/, `$& i ${town}`);
  return { ...search, metadata: { ...search.metadata, name } };
}

function townOfResults() {
  const { filters, answered, listResults, mapResults } = mobileSearchStore.value;
  // Until the search has found homes, those of the one before are there.
  if (!isSameArea(answered[kindInView(filters)]?.filters, filters)) return undefined;
  const listed = filters.scope === 'rent' ? listResults.rent : listResults.on_market;
  const [home] = (filters.view === 'map' ? mapResults[filters.scope]?.flat() : listed) ?? [];
  const address = home && 'address' in home ? home.address : undefined;
  return address?.zip?.name ?? address?.cityName;
}
