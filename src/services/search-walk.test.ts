import { firstValueFrom, map, NEVER, type Observable, of } from 'rxjs';
import { mapService } from '@/data-access/search/map-service';
import { searchService } from '@/data-access/search/search-service';
import { UserStatus } from '@/data-access/user/user';
import type { BoundingBox, MobileSearchScope, SearchFilters } from '@/domain/search/search-filters';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { searchFiltersToSearchQuery } from '@/domain/shared-utils/search-filters-to-search-query';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import { serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import { mobileFormatSearchName } from '@/foundation/mobile-utils/mobile-format-search-name';
import { mobileToSearchTags } from '@/foundation/mobile-utils/mobile-to-search-tags';
import type { Region } from '@/platform/map/map-view.types';
import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { startForTests } from '../../sample-backend/start-for-tests';
import { Chance } from '../../sample-backend/world/chance';
import type { MobileSearchState, PerScope } from './mobile-search/mobile-search-state';
import { endSearches, startSearch } from './start-search-for-tests';

/**
 * Wanders through the search at random, as impatient people do, over a connection that is slow and fails now and then.
 * Whenever it comes to rest, all that speaks of the search has to speak of the same one. Time is the test's own: hours
 * pass in seconds, and the same seed takes the same way.
 */
it.each([
  ['phone', {}],
  ['tablet', { os: 'ios', isPad: true }],
])('speaks of one search wherever the way through it ends on a %s', async (_, device) => {
  chance = new Chance(`walk ${SEED}`);
  account = [];
  const storage = createMemoryStorage();
  let app = start(device, storage);
  for (let rests = 0; rests < RESTS; rests++) {
    const way: string[] = [];
    connection = 'rough';
    for (let steps = chance.pick([1, 2, 3, 4]); steps > 0; steps--) {
      const [name, take] = chance.pick(Object.entries(STEPS));
      way.push(name);
      take(app);
      await pass(chance.pick([0, 0, 100, 500, 2000]));
    }
    if (chance.happens(1 / 15)) {
      way.push('restart');
      endSearches();
      app = start(device, storage);
    }
    connection = 'steady';
    await pass(REST_MS);
    if (app.mobileSearchStore.value.hasSearchFailed) app.mobileSearchService.searchAgain();
    await pass(REST_MS);
    expect({ way, ...whatIsSaid(app) }).toEqual({ way, ...(await whatIsAsked(app)) });
  }
});

const SEED = 1;
const RESTS = 40;
/** Longer than the slowest answers, one after the other. */
const REST_MS = 5000;
const DENMARK = MAP_CONSTANTS.DEFAULT_BOUNDING_BOX;

const municipality = (name: string) => ({ municipalities: { itemName: name, groupName: 'Kommune' } });
const PLACES = [
  ...['Aarhus', 'Odense', 'Svendborg', 'Samsø'].map(municipality),
  { provinces: { itemName: 'Bornholm', groupName: 'Landsdel' } },
];
const FILTERS: Partial<SearchFilters>[] = [
  { priceMax: 2_000_000 },
  { priceMax: undefined },
  { addressTypes: ['villa'] },
  { addressTypes: [] },
];

/** What people do, by the commands that the screens give for it. */
const STEPS: Record<string, (app: App) => void> = {
  'choose a place': ({ mobileSearchService, userSearchesService }) => {
    mobileSearchService.updateFilters({ radius: undefined, polygon: undefined });
    mobileSearchService.addSearchTag(chance.pick(PLACES));
    userSearchesService.store();
  },
  'take a place away': ({ mobileSearchService, mobileSearchStore }) => {
    const [tag] = mobileToSearchTags(mobileSearchStore.value.filters);
    if (tag) mobileSearchService.removeSearchTag(toSearchLocationsFiltersRecord(tag));
  },
  'look around where they are': ({ mobileSearchService }) => {
    mobileSearchService.resetSearchTags();
    const centerPoint = { latitude: 55.676, longitude: 12.568 };
    mobileSearchService.updateFilters({
      scope: 'on_market',
      view: 'map',
      radius: { radius: 1000, centerPoint },
    });
  },
  'change a filter': ({ mobileSearchService }) => mobileSearchService.updateFilters(chance.pick(FILTERS)),
  'look at more homes': ({ mobileSearchService }) => mobileSearchService.fetchMoreResults(),
  'choose another kind of home': ({ mobileSearchService }) =>
    mobileSearchService.resetFilters(chance.pick(['on_market', 'rent', 'sold'])),
  'turn to the map or the list': ({ mobileSearchService, mobileSearchStore, isSplit }) => {
    const { view, scope } = mobileSearchStore.value.filters;
    if (isSplit() || scope === 'preview') return;
    mobileSearchService.updateFilters({ view: view === 'map' ? 'list' : 'map' });
  },
  'move the map': ({ map }) => {
    const { latitude, longitude, latitudeDelta, longitudeDelta } = map.region();
    const zoom = chance.pick([0.25, 1, 1, 4]);
    map.goTo(
      {
        latitude: latitude + (chance.pick([-1, 0, 1]) * latitudeDelta) / 2,
        longitude: longitude + (chance.pick([-1, 0, 1]) * longitudeDelta) / 2,
        latitudeDelta: Math.min(zoom * latitudeDelta, 10),
        longitudeDelta: Math.min(zoom * longitudeDelta, 10),
      },
      100,
    );
  },
  'press a pin': ({ map, mobileSearchStore }) => {
    const pins = Object.values(mobileSearchStore.value.mapResults).flat();
    if (!map.isThere() || pins.length === 0) return;
    const { lat, lon } = chance.pick(pins)[0].coordinates;
    map.goTo({ latitude: lat, longitude: lon, latitudeDelta: 0.005, longitudeDelta: 0.0012 }, 500);
  },
  'draw an area': ({ mobileSearchService, mobileSearchStore, map }) => {
    if (!map.isThere() || mobileSearchStore.value.filters.scope === 'sold') return;
    const { latitude, longitude, latitudeDelta } = map.region();
    mobileSearchService.startMapDraw();
    for (const [up, right] of [
      [0, 0],
      [0.3, 0],
      [0.3, 0.3],
    ] as const) {
      mobileSearchService.addMapDrawCoordinate({
        latitude: latitude + up * latitudeDelta,
        longitude: longitude + right * latitudeDelta,
      });
    }
    mobileSearchService.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
    // The map was still on its way, and the finger has drawn next to nothing.
    if (mobileSearchStore.value.ui.isMapDrawing) mobileSearchService.cancelMapDraw();
    mobileSearchService.setMapDrawCoordinates([]);
  },
  'begin to draw, and give it up': ({ mobileSearchService, mobileSearchStore, map }) => {
    if (!map.isThere() || mobileSearchStore.value.filters.scope === 'sold') return;
    mobileSearchService.startMapDraw();
    jest.advanceTimersByTime(500);
    mobileSearchService.cancelMapDraw();
  },
  'delete a drawing': ({ mobileSearchService, mobileSearchStore }) => {
    if (mobileSearchStore.value.filters.polygon) mobileSearchService.deleteMapDraw();
  },
  'look for homes that come soon, or come back': ({ mobileSearchService, mobileSearchStore }) => {
    const { scope } = mobileSearchStore.value.filters;
    if (scope === 'on_market') mobileSearchService.showComingSoon();
    if (scope === 'preview') mobileSearchService.returnToOnMarket();
  },
  'open an earlier search': ({ userSearchesService, userSearchesStore }) => {
    const { savedSearches, unsavedSearches } = userSearchesStore.value;
    const searches = [...savedSearches, ...unsavedSearches];
    if (searches.length > 0) userSearchesService.search(chance.pick(searches));
  },
  'save the search': ({ handleSaveSearch, saveSearchService, mobileSearchStore }) => {
    if (!['on_market', 'rent'].includes(mobileSearchStore.value.filters.scope)) return;
    handleSaveSearch();
    saveSearchService.closeModal();
  },
  'go to the start page, and on to the results': ({ appService }) => {
    appService.setCurrentScreen('SearchIndex');
    appService.setCurrentScreen('SearchResults');
  },
};

type App = ReturnType<typeof start>;

function start(device: object, storage: ReturnType<typeof createMemoryStorage>) {
  const search = startSearch({
    origin: backend.origin,
    device,
    storage,
    more: () => {
      const { usersService } =
        require('@/data-access/user/users-service') as typeof import('@/data-access/user/users-service');
      // Who is signed in stays so.
      jest.spyOn(usersService, 'fetchUser').mockReturnValue(NEVER);
      usersService.setStatus(UserStatus.LoggedIn);
      jest.spyOn(usersService, 'fetchSavedSearches').mockImplementation(() => of(account));
      jest.spyOn(usersService, 'storeSearch').mockImplementation((sent) => {
        const saved = { ...sent, searchID: `saved-${account.length}` };
        account = [...account, saved];
        return of(saved);
      });
      return {
        ...(require('@/foundation/mobile-app-state/app-service') as typeof import('@/foundation/mobile-app-state/app-service')),
        ...(require('./save-search/handle-save-search') as typeof import('./save-search/handle-save-search')),
        ...(require('./save-search/save-search-service') as typeof import('./save-search/save-search-service')),
        ...(require('./user-searches/present-search') as typeof import('./user-searches/present-search')),
        ...(require('./user-searches/user-searches-query') as typeof import('./user-searches/user-searches-query')),
      };
    },
  });
  const { mobileSearchStore, appService } = search;
  appService.setSearchServices(search);
  appService.setCurrentScreen('SearchResults');
  const isTablet = 'isPad' in device;
  const isSplit = () => isTablet && ['on_market', 'rent'].includes(mobileSearchStore.value.filters.scope);
  return { ...search, isSplit, map: followSearch(search) };
}

/** The map as the search knows it: it goes to each area that is found, and tells where it has come to rest. */
function followSearch({ mobileSearchStore, mobileSearchService }: ReturnType<typeof startSearch>) {
  let region = mapBboxToRegion(DENMARK);
  let arrival: ReturnType<typeof setTimeout>;
  const isThere = () => mobileSearchStore.value.filters.view === 'map';
  const goTo = (next: Region, travelMs: number) => {
    clearTimeout(arrival);
    arrival = setTimeout(() => {
      if (!isThere()) return;
      region = next;
      mobileSearchService.updateMapBboxFromRegion(next);
    }, travelMs);
  };
  mobileSearchStore.select(isThere).subscribe(() => {
    const { area } = mobileSearchStore.value;
    goTo(area?.box ? mapBboxToRegion(area.box) : region, 50);
  });
  mobileSearchStore
    .select(({ area }) => area?.box)
    .subscribe((box) => box && goTo(mapBboxToRegion(box), 500));
  return { isThere, region: () => region, goTo };
}

/** By all that people see of it. */
function whatIsSaid(app: App) {
  const { mobileSearchStore, userSearchesStore, userSearchesQuery, findPresentSavedSearch, isSplit, map } =
    app;
  const state = mobileSearchStore.value;
  const scope = state.filters.scope as MobileSearchScope;
  const onMap = state.mapResults[scope]?.flat();
  const active = userSearchesQuery.getActiveSearch();
  const { savedSearches, unsavedSearches } = userSearchesStore.value;
  const earlier = [...savedSearches, ...unsavedSearches];
  const question = questionOf(searchFiltersToSearchQuery(state.filters));
  return {
    isSearching: state.loading.results,
    hasFailed: state.hasSearchFailed,
    isListElsewhere: state.isListElsewhere && (!map.isThere() || isSplit()),
    homes: idsOf(map.isThere() ? onMap : state.listResults[scope]),
    homesBesideMap: isSplit() ? idsOf(state.listResults[scope]) : undefined,
    recent: active && questionOf(active.query),
    isForgotten: isAnythingChosen(state) && !earlier.some(({ query }) => questionOf(query) === question),
    isSaved: Boolean(findPresentSavedSearch()),
  };
}

/** Homes that were sold or come soon leave no trace. */
function isAnythingChosen({ filters, activeFiltersCount }: MobileSearchState) {
  const canBeRecent = filters.scope === 'on_market' || filters.scope === 'rent';
  return canBeRecent && (activeFiltersCount > 0 || mobileToSearchTags(filters).length > 0);
}

/** Somebody else, with a search service of their own, asks the backend for what the filters say. */
async function whatIsAsked({ mobileSearchStore, userSearchesQuery, isSplit, map }: App) {
  const { filters, mapBbox, area } = mobileSearchStore.value;
  // Where the places lie could not be found out, so they may be anywhere.
  const box = area?.box === null ? DENMARK : mapBbox;
  const ask = map.isThere() ? ON_MAP[filters.scope] : IN_LIST[filters.scope];
  const homes = idsOf(ask && (await firstValueFrom(ask(filters, box))));
  const question = questionOf(searchFiltersToSearchQuery(filters));
  return {
    isSearching: false,
    hasFailed: false,
    isListElsewhere: false,
    homes,
    homesBesideMap: isSplit() ? homes : undefined,
    recent: userSearchesQuery.getActiveSearch() && question,
    isForgotten: false,
    isSaved: account.some(({ query }) => questionOf(query) === question),
  };
}

type Ask = (filters: SearchFilters, box: BoundingBox) => Observable<readonly object[] | undefined>;

const IN_LIST: PerScope<Ask> = {
  on_market: (filters) => searchService.searchListCases(filters).pipe(map(({ cases }) => cases)),
  rent: (filters) => searchService.searchListRentals(filters).pipe(map(({ cases }) => cases)),
  sold: (filters) => searchService.searchListAddresses(filters, true).pipe(map(({ addresses }) => addresses)),
  preview: (filters) => searchService.searchPreviews(filters).pipe(map(({ previews }) => previews)),
};
const ON_MAP: PerScope<Ask> = {
  on_market: (filters, box) => mapService.searchCases(filters, box).pipe(map(({ cases }) => cases)),
  rent: (filters, box) => mapService.searchRentCases(filters, box).pipe(map(({ cases }) => cases)),
  sold: (filters, box) =>
    mapService.searchSoldAddresses(filters, box, 90).pipe(map(({ addresses }) => addresses)),
};

function idsOf(homes: readonly object[] = []) {
  return homes
    .map(
      (home: { caseID?: string; addressID?: string; previewID?: string }) =>
        home.caseID ?? home.addressID ?? home.previewID,
    )
    .sort();
}

/** What a search is about, in one text. */
function questionOf(query: SavedSearchQuery) {
  const words = mobileFormatSearchName({ query }).split(', ').sort();
  return [query.scope, ...words, serializeUserSearches([query.polygon, query.radius])].join();
}

let backend: Awaited<ReturnType<typeof startForTests>>;
let account: UserSearch[] = [];
let chance: Chance;
let connection: 'rough' | 'steady' = 'steady';
let underWay = 0;

beforeAll(async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  backend = await startForTests();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (connection === 'rough') {
      const isLost = chance.happens(1 / 7);
      await new Promise((resolve) => setTimeout(resolve, chance.pick([20, 200, 800, 3000])));
      if (isLost) throw new TypeError('Failed to fetch');
    }
    options?.signal?.throwIfAborted();
    underWay++;
    try {
      const response = await fetch(url, options);
      return new Response(await response.text(), response);
    } finally {
      underWay--;
    }
  });
});
afterAll(() => backend.close());

/** Lets time pass, and waits for the backend whenever it is asked, so that its own pace changes nothing. */
async function pass(timeMs: number) {
  for (let passedMs = 0; passedMs <= timeMs; passedMs += 50) {
    jest.advanceTimersByTime(50);
    do await new Promise((resolve) => setImmediate(resolve));
    while (underWay > 0);
  }
}
