import { EMPTY, map, switchMap } from 'rxjs';
import { searchService } from '@/data-access/search/search-service';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import { logFailure } from '@/data-access/utils/log-failure';
import type { RadiusFilter } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import type { MobileSearchState } from '../mobile-search/mobile-search-state';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { isSameArea } from '../mobile-search/search-area';
import { kindInView } from '../mobile-search/search-question';

/** Out at the coast, the next home can be far. */
const NEARBY_METRES = 20_000;

/** Of people around whom a search has found no home. */
let townNearby: { circle: RadiusFilter; name?: string } | undefined;

/** A search around people stays where they save it, and so tells in which town that is, if its homes were the last ones seen. */
export function tellWhere(search: UserSearch): UserSearch {
  const town = search.query.radius && townOfResults(search);
  if (!town) return search;
  // One that could not be saved tells it already.
  const name = search.metadata.name.replace(/^Din lokation(?=,|$)/, `$& i ${town}`);
  return { ...search, metadata: { ...search.metadata, name } };
}

/** Asks where people are as soon as a search has no home to tell it. */
export function findTownsWithoutHomes(): void {
  mobileSearchStore
    .select(emptyCircle)
    .pipe(switchMap((circle) => (circle ? fetchNearestTown(circle) : EMPTY)))
    .subscribe((town) => {
      townNearby = town;
    });
}

function townOfResults(search: UserSearch) {
  const { filters, answered, listResults, mapResults } = mobileSearchStore.value;
  const found = answered[kindInView(filters)]?.filters;
  if (!found || !isSameArea(userSearchToSearchFilters(search), found)) return undefined;
  const listed = found.scope === 'rent' ? listResults.rent : listResults.on_market;
  const [home] = (filters.view === 'map' ? mapResults[found.scope]?.flat() : listed) ?? [];
  const address = home && 'address' in home ? home.address : undefined;
  const nearby = townNearby?.circle === found.radius ? townNearby?.name : undefined;
  return address?.zip?.name ?? address?.cityName ?? nearby;
}

function emptyCircle({ filters, answered, listTotalHits, mapTotalHits }: MobileSearchState) {
  const kind = kindInView(filters);
  const found = answered[kind]?.filters;
  const hits = (kind === 'map' ? mapTotalHits : listTotalHits)[filters.scope];
  return found?.scope === filters.scope && hits === 0 ? found.radius : undefined;
}

function fetchNearestTown(circle: RadiusFilter) {
  const { latitude, longitude } = circle.centerPoint;
  const nearest = {
    radius: { ...circle, radius: NEARBY_METRES },
    sortBy: 'distance',
    sortByDistanceCenter: [longitude, latitude] as [number, number],
    sortAscending: true,
    perPage: 1,
  };
  return searchService.searchListAddresses(nearest, false, true).pipe(
    map(({ addresses: [address] }) => ({ circle, name: address?.zip?.name ?? address?.cityName })),
    logFailure('warn', 'Failed to find the town of a search, due to:'),
  );
}
