import { firstValueFrom, type Observable } from 'rxjs';
import { mapService } from '@/data-access/search/map-service';
import type { SearchFilters } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { findHomes } from '../../../sample-backend/search/search-homes';
import { readQuery } from '../../../sample-backend/search/search-query';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { createWorld } from '../../../sample-backend/world/create-world';
import type { HomeStatus } from '../../../sample-backend/world/world';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { createMobileSearchInitialState } from './mobile-search-state';

const { DEFAULT_BOUNDING_BOX: denmark, MOBILE_MAX_PINS_ON_MAP } = MAP_CONSTANTS;
const world = createWorld();
let backend: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  backend = await startForTests({ world });
});
afterAll(() => backend.close());

type Search = Partial<SearchFilters>;
type Kind = {
  status: HomeStatus;
  find: (filters: SearchFilters) => Observable<{ totalHits?: number }>;
  searches: Search[];
};

const PLACES: Search[] = [
  { provinces: ['Københavns omegn'] },
  { zipCodes: [{ zipCode: 1473, name: 'København K', group: '1050' }] },
  { municipalities: [{ name: 'København' }], places: [{ name: 'Vesterbro' }] },
  { roads: ['Skolevej'], cities: [{ name: 'Ribe' }] },
  { radius: { radius: 4000, centerPoint: { longitude: 12.568, latitude: 55.676 } } },
];
const KINDS: { [scope in 'on_market' | 'rent' | 'sold']: Kind } = {
  on_market: {
    status: 'forSale',
    find: (filters) => mapService.searchCases(filters, denmark),
    searches: [
      { addressTypes: ['farm'] },
      { filterPriceDecrease: true },
      { text: 'kælder' },
      { text: 'have & kælder' },
      { preSale: true },
    ],
  },
  rent: {
    status: 'toRent',
    find: (filters) => mapService.searchRentCases(filters, denmark),
    searches: [{ rentMax: 9000, balcony: true }],
  },
  sold: {
    status: 'sold',
    find: (filters) => mapService.searchSoldAddresses(filters, denmark, MOBILE_MAX_PINS_ON_MAP),
    searches: [{ addressTypes: ['farm'] }, { yearSoldFrom: 2020, yearSoldTo: 2022, priceMax: 2_000_000 }],
  },
};
const scopes = ['on_market', 'rent', 'sold'] as const;
const searches = scopes.flatMap((scope) =>
  [...PLACES, ...KINDS[scope].searches].map((search) => [scope, search] as const),
);

it.each(searches)('draws the homes that the search finds: %s, %j', async (scope, search) => {
  const filters = { ...createMobileSearchInitialState(scope).filters, ...search };
  const { status, find } = KINDS[scope];
  const { totalHits } = await firstValueFrom(find(filters));
  const { searchParams } = new URL(buildMapTilesUrl(filters));
  const query = Array.from(searchParams.keys(), (key) => [key, searchParams.getAll(key)]);
  expect(findHomes(world, status, readQuery(Object.fromEntries(query)))).toHaveLength(totalHits ?? 0);
});
