import type { Home, HomeStatus, World } from '../world/world';
import { createHomeFilter } from './home-filter';
import { distanceFrom } from './map-areas';
import type { SearchQuery } from './search-query';
import { homesInOrder } from './sort-homes';

const MOST_PER_PAGE = 1000;

type Sorting = { sortBy: string; isAscending: boolean };

/** Where a query names no order, the newest home comes first. */
const DEFAULT_SORTING: Record<HomeStatus, Sorting> = {
  forSale: { sortBy: 'totalTimeOnMarket', isAscending: true },
  toRent: { sortBy: 'createdAt', isAscending: true },
  sold: { sortBy: 'soldDate', isAscending: false },
  comingSoon: { sortBy: 'createdAt', isAscending: false },
};

/** Every home that meets the query, in its order. */
export function findHomes(world: World, status: HomeStatus, query: SearchQuery): readonly Home[] {
  const matches = createHomeFilter(world, query);
  const { sortBy, isAscending } = sortingOf(status, query);
  const isOfPeriod = status === 'sold' && (query.has('yearSoldFrom') || query.has('yearSoldTo'));
  const found = isOfPeriod
    ? latestOfEachHome(homesInOrder(world, sortBy, 'everySale').filter(matches))
    : homesInOrder(world, sortBy, status).filter(matches);

  const [longitude, latitude] = query.list('sortByDistanceCenter').map(Number);
  if (sortBy === 'distance' && longitude !== undefined && latitude !== undefined) {
    const distance = distanceFrom([longitude, latitude]);
    const distances = new Map(found.map((home) => [home, distance(home.longitude, home.latitude)]));
    found.sort((one, other) => (distances.get(one) ?? 0) - (distances.get(other) ?? 0));
  }
  return isAscending ? found : found.reverse();
}

/** A home that was sold several times in a period stands there once. */
function latestOfEachHome(sales: readonly Home[]) {
  const latest = new Map<number, Home>();
  const daysAgo = (home?: Home) => home?.sale?.daysAgo ?? Infinity;
  for (const home of sales) {
    if (daysAgo(home) < daysAgo(latest.get(home.index))) latest.set(home.index, home);
  }
  return sales.filter((home) => latest.get(home.index) === home);
}

/** The page that the query asks for, counted from 1. */
export function pageOf(homes: readonly Home[], query: SearchQuery, defaultSize: number) {
  const size = Math.min(Math.max(query.number('perPage') ?? defaultSize, 0), MOST_PER_PAGE);
  const page = Math.max(query.number('page') ?? 1, 1);
  return homes.slice((page - 1) * size, page * size);
}

function sortingOf(status: HomeStatus, query: SearchQuery): Sorting {
  const { sortBy, isAscending } = DEFAULT_SORTING[status];
  const wanted = query.text('sortBy') ?? sortBy;
  const direction = query.text('sortAscending');
  const wantsAscending = direction === undefined ? isAscending : direction === 'true';
  // A coming-soon home counts its age from its date, so that a descending order begins with the newest.
  const countsFromDate = status === 'comingSoon' && wanted === 'createdAt';
  return { sortBy: wanted, isAscending: countsFromDate ? !wantsAscending : wantsAscending };
}
