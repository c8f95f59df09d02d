import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { isSameArea } from '../mobile-search/search-area';
import { kindInView } from '../mobile-search/search-question';
import { nearestTown } from './nearest-town';

/** A search around people stays where they save it, and so tells in which town that is, if its homes were the last ones seen. */
export function tellWhere(search: UserSearch): UserSearch {
  const town = search.query.radius && townOfResults(search);
  if (!town) return search;
  // One that could not be saved tells it already.
  const name = search.metadata.name.replace(/^Din lokation(?=,|$)/, `$& i ${town}`);
  return { ...search, metadata: { ...search.metadata, name } };
}

function townOfResults(search: UserSearch) {
  const { filters, answered, listResults, mapResults } = mobileSearchStore.value;
  const found = answered[kindInView(filters)]?.filters;
  if (!found || !isSameArea(userSearchToSearchFilters(search), found)) return undefined;
  const listed = found.scope === 'rent' ? listResults.rent : listResults.on_market;
  const [home] = (filters.view === 'map' ? mapResults[found.scope]?.flat() : listed) ?? [];
  const address = home && 'address' in home ? home.address : undefined;
  return address?.zip?.name ?? address?.cityName ?? nearestTown(found.radius);
}
