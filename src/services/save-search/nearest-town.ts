import { EMPTY, map, switchMap } from 'rxjs';
import { searchService } from '@/data-access/search/search-service';
import { logFailure } from '@/data-access/utils/log-failure';
import type { RadiusFilter } from '@/domain/search/search-filters';
import type { MobileSearchState } from '../mobile-search/mobile-search-state';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { kindInView } from '../mobile-search/search-question';

/** Out at the coast, the next home can be far. */
const NEARBY_METRES = 20_000;

let last: { circle: RadiusFilter; name?: string } | undefined;

/** Of people around whom the last search has found no home. */
export function nearestTown(circle: RadiusFilter | null | undefined): string | undefined {
  return last?.circle === circle ? last?.name : undefined;
}

/** Looks for it as soon as a search around people has found no home, as its homes tell the town of any other. */
export function findNearestTowns(): void {
  mobileSearchStore
    .select(emptyCircle)
    .pipe(switchMap((circle) => (circle ? fetchNearestTown(circle) : EMPTY)))
    .subscribe((town) => {
      last = town;
    });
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
