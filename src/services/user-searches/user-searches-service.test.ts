import { firstValueFrom, NEVER, of, Subject, throwError } from 'rxjs';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import { type User, UserStatus } from '@/data-access/user/user';
import type { UserSearch } from '@/domain/search/user-search';
import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { setProp } from '@/state/entity-store';
import { endSearches, startSearch } from '../start-search-for-tests';

const aarhus = { municipalities: { itemName: 'Aarhus', groupName: 'Kommune' } };
const odense = { municipalities: { itemName: 'Odense', groupName: 'Kommune' } };
const villaInOdense: UserSearch = {
  searchID: 'b-1',
  query: { scope: 'ON_MARKET', municipalities: ['Odense'], addressTypes: ['villa'] },
  metadata: { name: 'Villa i Odense', subscribe: { email: true, pushNotification: false } },
  createdAt: '2026-12-01T08:00:00Z',
};
/** By then the backend can no longer get what was on its way when the app ended, and somebody else has seen to it. */
const TAKEN_OVER_MS = 35_000;

beforeAll(() => {
  jest.useFakeTimers();
  // Of several tabs, each has its turn at another moment.
  let turn = 0;
  jest.spyOn(Math, 'random').mockImplementation(() => (++turn % 10) / 10);
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // What the searches find makes no difference here.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
});

/** The account at the backend answers what a test lets it. */
function start(options?: Parameters<typeof startSearch>[0]) {
  const search = startSearch({
    ...options,
    more: () => ({
      ...(require('@/foundation/mobile-app-state/app-service') as typeof import('@/foundation/mobile-app-state/app-service')),
      ...(require('./user-searches-query') as typeof import('./user-searches-query')),
      ...(require('@/platform/location/location') as typeof import('@/platform/location/location')),
      ...(require('@/platform/http/http-error') as typeof import('@/platform/http/http-error')),
    }),
  });
  const { usersService, userSearchesStore, toastsStore, userStore } = search;
  return {
    ...search,
    /** The saved searches as the screens show them. */
    shown: () => {
      let names: string[] = [];
      search.userSearchesQuery.savedSearches$
        .subscribe((searches) => {
          names = searches.map(({ metadata }) => metadata.name);
        })
        .unsubscribe();
      return names;
    },
    fetchSavedSearches: jest.spyOn(usersService, 'fetchSavedSearches').mockReturnValue(of([])),
    storeSearch: jest
      .spyOn(usersService, 'storeSearch')
      .mockImplementation((sent) => of({ ...sent, searchID: 'new' })),
    saveSearch: jest.spyOn(usersService, 'saveSearch').mockImplementation((sent) => of(sent)),
    deleteSearch: jest.spyOn(usersService, 'deleteSearch').mockReturnValue(of(undefined)),
    names: (list: 'savedSearches' | 'unsavedSearches') =>
      userSearchesStore.value[list].map(({ metadata }) => metadata.name),
    toasts: () => [...toastsStore.value.entities.values()].map(({ title }) => title),
    findHomes: () => {
      const { filters } = search.mobileSearchStore.value;
      search.mobileSearchStore.update(setProp('answered', { list: { filters }, map: { filters } }));
    },
    allow: (searches: boolean) => userStore.update(setProp('consent', { searches, favorites: true })),
  };
}

async function startSignedIn(searches: UserSearch[], options?: Parameters<typeof start>[0]) {
  const app = start(options);
  app.fetchSavedSearches.mockReturnValue(of(searches));
  app.usersService.setStatus(UserStatus.LoggedIn);
  await idle();
  return app;
}

describe('recent searches', () => {
  it('hold each search once, and follow the filters while they are active', () => {
    const { appService, findHomes, mobileSearchService, userSearchesService, userSearchesStore, names } =
      start();
    mobileSearchService.addSearchTag(aarhus);
    userSearchesService.store();
    userSearchesService.clearActiveSearch();
    mobileSearchService.resetFilters();
    mobileSearchService.addSearchTag(odense);
    userSearchesService.store();
    expect(names('unsavedSearches')).toEqual(['Odense, alle boligtyper', 'Aarhus, alle boligtyper']);

    userSearchesService.clearActiveSearch();
    mobileSearchService.resetFilters();
    mobileSearchService.addSearchTag(aarhus);
    mobileSearchService.updateFilters({ sortBy: 'price' });
    userSearchesService.store();
    expect(names('unsavedSearches')).toHaveLength(2);
    expect(userSearchesStore.value.activeSearchId).toBe(userSearchesStore.value.unsavedSearches[1]?.searchID);

    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    expect(names('unsavedSearches')).toEqual(['Odense, alle boligtyper', 'Aarhus, villa']);

    const { unsavedSearches } = userSearchesStore.value;
    mobileSearchService.updateFilters({ view: 'map' });
    expect(userSearchesStore.value.unsavedSearches).toBe(unsavedSearches);

    // Another day, people come to the same search by the same road.
    userSearchesService.clearActiveSearch();
    mobileSearchService.resetFilters();
    mobileSearchService.addSearchTag(aarhus);
    userSearchesService.store();
    expect(names('unsavedSearches')).toHaveLength(3);
    appService.setCurrentScreen('SearchResults');
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    findHomes();
    expect(names('unsavedSearches')).toEqual(['Aarhus, villa', 'Odense, alle boligtyper']);
  });

  it('hold what was being chosen when the app was left, and leave the saved search as it was', () => {
    const leaving = new Subject<void>();
    const app = start({
      foreground: {
        onLeave: (listener) => {
          leaving.subscribe(listener);
          return () => {};
        },
      },
    });
    const { appService, mobileSearchService, userSearchesService, userSearchesStore, names } = app;
    appService.setCurrentScreen('Search');
    leaving.next();
    expect(names('unsavedSearches')).toEqual([]);
    mobileSearchService.addSearchTag(aarhus);
    leaving.next();
    expect(names('unsavedSearches')).toEqual(['Aarhus, alle boligtyper']);
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    const [recent] = userSearchesStore.value.unsavedSearches;
    if (recent) userSearchesService.delete(recent);
    leaving.next();
    expect(names('unsavedSearches')).toEqual([]);
    mobileSearchService.updateFilters({ addressTypes: [] });
    leaving.next();
    expect(names('unsavedSearches')).toEqual(['Aarhus, alle boligtyper']);

    const saved = { ...villaInOdense, isSaved: true };
    userSearchesStore.update(setProp('savedSearches', [saved]));
    userSearchesService.search(saved);
    appService.setCurrentScreen('SearchResults');
    mobileSearchService.updateUI({ showFilters: true });
    leaving.next();
    expect(names('unsavedSearches')).toHaveLength(1);
    mobileSearchService.updateFilters({ addressTypes: ['condo'] });
    leaving.next();
    mobileSearchService.updateFilters({ addressTypes: ['villa', 'condo'] });
    expect(names('savedSearches')).toEqual(['Villa i Odense']);
    expect(names('unsavedSearches')).toEqual(['Odense, villa, ejerlejlighed', 'Aarhus, alle boligtyper']);
  });

  it('keep the filters that were reset', () => {
    const { appService, findHomes, mobileSearchService, userSearchesService, names } = start();
    mobileSearchService.addSearchTag(odense);
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    userSearchesService.store();
    appService.setCurrentScreen('SearchResults');
    const { municipalities } = userSearchToSearchFilters(villaInOdense);
    mobileSearchService.resetFilters('on_market', { municipalities });
    findHomes();
    expect(names('unsavedSearches')).toEqual(['Odense, alle boligtyper', 'Odense, villa']);
  });

  it('give way to a saved one that asks for the same homes', async () => {
    const query = { scope: 'ON_MARKET', municipalities: ['Odense'] } as const;
    const saved: UserSearch = { ...villaInOdense, query, isSaved: true };
    const app = start();
    const { mobileSearchService, userSearchesService, userSearchesStore, userSearchesQuery } = app;
    const searchForOdense = () => {
      mobileSearchService.resetFilters();
      mobileSearchService.addSearchTag(odense);
      userSearchesService.store();
    };
    const listed = async () =>
      (await firstValueFrom(userSearchesQuery.allSearches$)).map(({ searchID }) => searchID);
    searchForOdense();
    const [recent] = await listed();

    // Saved on another device.
    app.fetchSavedSearches.mockReturnValue(of([saved]));
    app.usersService.setStatus(UserStatus.LoggedIn);
    await idle();
    const [listedSaved, ...others] = await firstValueFrom(userSearchesQuery.allSearches$);
    expect(others).toEqual([]);
    // It was used a moment ago.
    const [{ updatedAt } = {}] = userSearchesStore.value.unsavedSearches;
    expect(listedSaved).toMatchObject({ searchID: saved.searchID, updatedAt });
    userSearchesService.clearActiveSearch();
    searchForOdense();
    expect(userSearchesStore.value).toMatchObject({
      activeSearchId: saved.searchID,
      isActiveSearchSaved: true,
    });

    userSearchesService.clearActiveSearch();
    userSearchesService.delete(saved);
    await idle();
    expect(await listed()).toEqual([recent]);
  });

  it('stay as they were when other homes are searched for than those that they were about', () => {
    const { mobileSearchService, userSearchesService, userSearchesStore, names } = start();
    mobileSearchService.addSearchTag(odense);
    userSearchesService.store();
    mobileSearchService.addSearchTag(aarhus);
    expect(names('unsavedSearches')).toEqual(['Odense, Aarhus, alle boligtyper']);
    mobileSearchService.updateFilters({ scope: 'rent' });
    userSearchesService.store();
    mobileSearchService.resetAreaFilters();
    expect(userSearchesStore.value.activeSearchId).toBeUndefined();
    const radius = { radius: 1000, centerPoint: { latitude: 55.6, longitude: 12.5 } };
    mobileSearchService.updateFilters({ scope: 'on_market', radius });
    userSearchesService.store();
    mobileSearchService.updateFilters({ radius: undefined });
    mobileSearchService.addSearchTag(odense);
    expect(userSearchesStore.value.unsavedSearches).toMatchObject([
      { query: { scope: 'ON_MARKET', radius: { radius: 1000 } } },
      { query: { scope: 'RENT', municipalities: new Set(['Odense', 'Aarhus']) } },
      { query: { scope: 'ON_MARKET', municipalities: new Set(['Odense', 'Aarhus']) } },
    ]);
  });

  it('take up what people go on to once they see its homes, and not again when they have deleted it', () => {
    const { appService, mobileSearchService, userSearchesService, userSearchesStore, names, ...app } =
      start();
    mobileSearchService.addSearchTag(odense);
    userSearchesService.store();
    appService.setCurrentScreen('Search');
    mobileSearchService.resetAreaFilters();
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    app.findHomes();
    expect(names('unsavedSearches')).toEqual(['Odense, alle boligtyper']);
    appService.setCurrentScreen('SearchResults');
    expect(names('unsavedSearches')).toEqual(['Danmark, villa', 'Odense, alle boligtyper']);

    // Back again before there were any homes of another place.
    mobileSearchService.addSearchTag(aarhus);
    mobileSearchService.resetAreaFilters();
    app.findHomes();
    expect(names('unsavedSearches')).toEqual(['Danmark, villa', 'Aarhus, villa', 'Odense, alle boligtyper']);

    appService.setCurrentScreen('Search');
    for (const search of userSearchesStore.value.unsavedSearches) userSearchesService.delete(search);
    appService.setCurrentScreen('SearchResults');
    mobileSearchService.updateFilters({ view: 'map' });
    app.findHomes();
    mobileSearchService.updateFilters({ perPage: 48 });
    app.findHomes();
    expect(names('unsavedSearches')).toEqual([]);
  });

  it('leave what was typed in the search field until the homes of another search are seen', () => {
    const { appService, findHomes, mobileSearchService, mobileSearchStore } = start();
    const goTo = (screen: string) => appService.setCurrentScreen(screen);
    findHomes();
    goTo('SearchResults');
    goTo('Search');
    mobileSearchService.updateQuery('askevænget 14');
    for (const screen of ['PresentationOnMarketAddress', 'Search', 'SearchResults', 'Search']) goTo(screen);
    expect(mobileSearchStore.value.query).toBe('askevænget 14');

    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    findHomes();
    expect(mobileSearchStore.value.query).toBe('askevænget 14');
    goTo('SearchResults');
    expect(mobileSearchStore.value.query).toBe('');
  });

  it('around people go with them, and stay one', async () => {
    const { appService, findHomes, mobileSearchService, mobileSearchStore, userSearchesService, ...app } =
      start();
    const [copenhagen, aarhus] = [
      { latitude: 55.68, longitude: 12.57 },
      { latitude: 56.16, longitude: 10.21 },
    ];
    const searchedPlace = () => mobileSearchStore.value.filters.radius?.centerPoint;
    const recent = () => app.userSearchesStore.value.unsavedSearches as [UserSearch, ...UserSearch[]];
    mobileSearchService.updateFilters({ radius: { radius: 1000, centerPoint: copenhagen } });
    userSearchesService.store();
    appService.setCurrentScreen('SearchResults');

    const findPosition = jest.spyOn(app.location, 'getCurrentPosition').mockResolvedValue(aarhus);
    userSearchesService.search({ ...recent()[0], isSaved: true });
    await idle();
    expect(searchedPlace()).toEqual(copenhagen);
    userSearchesService.search(recent()[0]);
    await idle();
    expect(searchedPlace()).toEqual(aarhus);
    findHomes();
    expect(recent()).toMatchObject([{ query: { radius: { center: new Set([10.21, 56.16]) } } }]);

    // Their homes are not asked for before it is known where they are, or takes too long.
    findPosition.mockReturnValue(new Promise(() => {}));
    mobileSearchService.resetFilters();
    mobileSearchService.searchAnew();
    await jest.advanceTimersByTimeAsync(1000);
    const search = jest.mocked(fetch).mockClear();
    userSearchesService.search(recent()[0]);
    await jest.advanceTimersByTimeAsync(4000);
    expect(search).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(2000);
    expect(search).toHaveBeenCalled();
    expect(searchedPlace()).toEqual(aarhus);
    expect(app.userSearchesStore.value.activeSearchId).toBe(recent()[0].searchID);
  });

  it('around people leave alone one that is still being saved elsewhere', async () => {
    const { mobileSearchService, userSearchesService, userSearchesStore, storeSearch } = await startSignedIn(
      [],
    );
    storeSearch.mockReturnValue(NEVER);
    for (const latitude of [55.68, 56.16]) {
      mobileSearchService.updateFilters({
        radius: { radius: 1000, centerPoint: { latitude, longitude: 10 } },
      });
      userSearchesService.store();
      const [recent] = userSearchesStore.value.unsavedSearches;
      if (recent) userSearchesService.create(recent);
    }
    expect(userSearchesStore.value.wishes.map(({ search }) => search.query.radius?.center)).toEqual([
      new Set([10, 55.68]),
      new Set([10, 56.16]),
    ]);
  });

  it('tell what sets them apart where their names would be the same, and go on doing so', async () => {
    const { mobileSearchService, userSearchesService, userSearchesStore, names } = await startSignedIn([
      { ...villaInOdense, metadata: { name: 'Odense, villa' } },
    ]);
    const searchFor = (filters: Parameters<typeof mobileSearchService.updateFilters>[0]) => {
      userSearchesService.clearActiveSearch();
      mobileSearchService.resetFilters();
      mobileSearchService.addSearchTag(odense);
      mobileSearchService.updateFilters({ addressTypes: ['villa'], ...filters });
      userSearchesService.store();
    };
    searchFor({ lotAreaMin: 500 });
    searchFor({ lotAreaMin: 1000, elevator: true });
    searchFor({ balcony: true, elevator: true });
    searchFor({ areaMin: 100, terrace: true });
    expect(names('unsavedSearches')).toEqual([
      'Odense, villa, min 100 m²',
      'Odense, altan, villa',
      'Odense, min 1.000 m² grundareal, villa',
      'Odense, min 500 m² grundareal, villa',
    ]);

    // These have nothing to tell that the earlier ones lack.
    searchFor({ balcony: true });
    searchFor({ areaMin: 100 });
    const apart = [
      'Odense, villa, min 100 m²',
      'Odense, altan, villa',
      'Odense, terrasse, villa, min 100 m²',
      'Odense, elevator, villa',
    ];
    expect(names('unsavedSearches').slice(0, 4)).toEqual(apart);

    userSearchesService.delete({ ...villaInOdense, isSaved: true });
    await idle();
    userSearchesService.search(userSearchesStore.value.unsavedSearches[1] as UserSearch);
    userSearchesService.store();
    expect(names('unsavedSearches').slice(0, 4)).toEqual(apart);
  });

  it('tell the least number of rooms from the most', () => {
    const { mobileSearchService, userSearchesService, names } = start();
    for (const rooms of [{ numberOfRoomsMin: 5 }, { numberOfRoomsMax: 5 }]) {
      userSearchesService.clearActiveSearch();
      mobileSearchService.resetFilters();
      mobileSearchService.updateFilters(rooms);
      userSearchesService.store();
    }
    expect(names('unsavedSearches')).toEqual([
      'Danmark, maks 5 værelser, alle boligtyper, 5 værelser',
      'Danmark, alle boligtyper, 5 værelser',
    ]);
  });

  it('tell a town from the municipality that is called after it', () => {
    const { mobileSearchService, userSearchesService, names } = start();
    for (const place of [{ municipalities: [{ name: 'Randers' }] }, { cities: [{ name: 'Randers' }] }]) {
      userSearchesService.clearActiveSearch();
      mobileSearchService.setFilters(place);
      userSearchesService.store();
    }
    expect(names('unsavedSearches')).toEqual([
      'Randers, kun byen, alle boligtyper',
      'Randers, alle boligtyper',
    ]);
  });

  it('tell that they are for sale beside a saved one for rentals', async () => {
    const { mobileSearchService, userSearchesService, names } = await startSignedIn([
      {
        ...villaInOdense,
        query: { ...villaInOdense.query, scope: 'RENT' },
        metadata: { name: 'Odense, villa' },
      },
    ]);
    mobileSearchService.addSearchTag(odense);
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    userSearchesService.store();
    expect(names('unsavedSearches')).toEqual(['Odense, til salg, villa']);
  });

  it('leave out sold homes, and take the next search of another kind unless the filters were reset', () => {
    const { mobileSearchService, userSearchesService, names } = start();
    mobileSearchService.updateFilters({ scope: 'sold' });
    userSearchesService.store();
    mobileSearchService.resetFilters('rent');
    expect(names('unsavedSearches')).toEqual([]);

    mobileSearchService.updateFilters({ scope: 'sold' });
    userSearchesService.store();
    mobileSearchService.updateFilters({ scope: 'rent' });
    expect(names('unsavedSearches')).toEqual(['Danmark, alle lejeboliger']);
  });

  it('hold the area that was drawn, and nothing for a mere tap on the map', () => {
    const { mobileSearchService, mobileSearchStore, userSearchesService, userSearchesStore } = start();
    const draw = (corners: [number, number][]) => {
      mobileSearchService.startMapDraw();
      for (const [latitude, longitude] of corners) {
        mobileSearchService.addMapDrawCoordinate({ latitude, longitude });
      }
      mobileSearchService.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
      mobileSearchService.setMapDrawCoordinates([]);
    };
    draw([[55.6, 12.5]]);
    expect(userSearchesStore.value.unsavedSearches).toEqual([]);

    draw([
      [55.6, 12.5],
      [55.7, 12.5],
      [55.7, 12.8],
    ]);
    const [drawn] = userSearchesStore.value.unsavedSearches;
    expect(drawn?.metadata.name).toBe('Tegnet område, alle boligtyper');
    expect(drawn?.query.polygon?.features).toHaveLength(4);

    userSearchesService.search({ ...drawn, searchID: 'saved', isSaved: true } as UserSearch);
    const { polygon } = mobileSearchStore.value.filters;
    draw([[55.6, 12.5]]);
    mobileSearchService.cancelMapDraw();
    expect(mobileSearchStore.value.filters.polygon).toBe(polygon);
    expect(userSearchesStore.value).toMatchObject({ activeSearchId: 'saved', unsavedSearches: [drawn] });
  });

  it('are there again after a restart, without an active one, and run as they did', async () => {
    const storage = createMemoryStorage();
    const before = start({ storage });
    await idle();
    before.mobileSearchService.addSearchTag(aarhus);
    before.userSearchesService.store();
    before.userSearchesService.updateUIState({ activeTab: 'saved_searches' });
    await idle();

    const after = start({ storage });
    await idle();
    const { unsavedSearches, activeSearchId, ui } = after.userSearchesStore.value;
    expect({ activeSearchId, ui }).toEqual({
      activeSearchId: undefined,
      ui: { activeTab: 'saved_searches' },
    });
    for (const search of unsavedSearches) after.userSearchesService.search(search);
    expect(after.mobileSearchStore.value.filters.municipalities).toEqual([{ name: 'Aarhus' }]);
    after.userSearchesService.store();
    expect(after.userSearchesStore.value.unsavedSearches).toHaveLength(1);
  });

  it('of the app before an update come beside those of today, and once however often they are taken over', async () => {
    const { userSearchesService, names } = start();
    userSearchesService.store();
    for (let round = 0; round < 2; round++) userSearchesService.migrateFromLegacyStore([villaInOdense]);
    await idle();
    expect(names('unsavedSearches')).toEqual(['Danmark, alle boligtyper', 'Villa i Odense']);
  });

  it('survive an odd one among them', async () => {
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const unsavedSearches = [{ searchID: 'odd' }, villaInOdense];
    const storage = createMemoryStorage({ 'userSearches@store': JSON.stringify({ unsavedSearches }) });
    const { names } = start({ storage });
    await idle();
    expect(names('unsavedSearches')).toEqual(['Villa i Odense']);
  });

  it.each([
    ['there are many', 150, 0, 100],
    ['drawn areas make them longer than a phone can read again', 50, 500, 22],
  ])('lose the oldest where %s', async (_, count, corners, kept) => {
    const corner = {
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [10.1234567891, 55.1234567891] },
    };
    const polygon = { type: 'FeatureCollection', features: Array(corners).fill(corner) };
    const unsavedSearches = Array.from({ length: count }, (__, day) => ({
      searchID: `day ${day}`,
      query: { scope: 'ON_MARKET', ...(corners > 0 && { polygon }) },
      metadata: { name: `day ${day}` },
      updatedAt: new Date(2026, 0, day),
    }));
    const storage = createMemoryStorage({ 'userSearches@store': JSON.stringify({ unsavedSearches }) });
    const { mobileSearchService, userSearchesService, names } = start({ storage });
    await idle();
    mobileSearchService.addSearchTag(aarhus);
    userSearchesService.store();
    const newest = unsavedSearches.slice(1 - kept).map(({ searchID }) => searchID);
    expect(names('unsavedSearches')).toEqual(['Aarhus, alle boligtyper', ...newest]);
  });

  it('of two tabs of a browser come together, and stay deleted', async () => {
    const storage = createMemoryStorage();
    const [one, other] = [start({ storage }), start({ storage })];
    await idle();
    const record = async ({ mobileSearchService, userSearchesService }: typeof one, tag: typeof aarhus) => {
      userSearchesService.clearActiveSearch();
      mobileSearchService.resetFilters();
      mobileSearchService.addSearchTag(tag);
      userSearchesService.store();
      await idle();
    };
    await record(one, aarhus);
    await record(other, odense);
    const both = ['Odense, alle boligtyper', 'Aarhus, alle boligtyper'];
    expect(other.names('unsavedSearches')).toEqual(both);

    const [first] = one.userSearchesStore.value.unsavedSearches;
    if (first) one.userSearchesService.delete(first);
    await idle();
    await record(other, odense);
    expect(other.names('unsavedSearches')).toEqual(['Odense, alle boligtyper']);
  });
});

describe('saved searches', () => {
  it('keep their places over a restart, and stay as saved beside what they are changed into', async () => {
    const storage = createMemoryStorage();
    const before = start({ storage });
    before.fetchSavedSearches.mockReturnValue(of([villaInOdense]));
    before.usersService.setStatus(UserStatus.LoggedIn);
    await idle();
    await idle();

    const after = start({ storage });
    await idle();
    for (const search of after.userSearchesStore.value.savedSearches)
      after.userSearchesService.search(search);
    expect(after.mobileSearchStore.value.filters).toMatchObject({
      municipalities: [{ name: 'Odense' }],
      addressTypes: ['villa'],
    });
    after.appService.setCurrentScreen('SearchResults');
    const { query } = after.userSearchesStore.value.savedSearches[0] ?? {};
    after.userSearchesService.store();
    after.mobileSearchService.updateUI({ showFilters: true });
    after.mobileSearchService.updateFilters({ priceMax: 3_000_000 });
    after.findHomes();
    expect(after.userSearchesStore.value.savedSearches[0]?.query).toBe(query);
    expect(after.userSearchesStore.value.isActiveSearchSaved).toBe(true);
    expect(after.names('unsavedSearches')).toEqual([]);

    after.mobileSearchService.updateUI({ showFilters: false });
    expect(after.userSearchesStore.value.unsavedSearches).toMatchObject([{ query: { priceMax: 3_000_000 } }]);
    expect(after.userSearchesStore.value.savedSearches[0]?.query).toBe(query);
  });

  it('keep the rent that they were saved with, for which the backend has no room', async () => {
    const storage = createMemoryStorage();
    const before = await startSignedIn([], { storage });
    before.mobileSearchService.resetFilters('rent');
    before.mobileSearchService.updateFilters({ rentMax: 9000 });
    before.userSearchesService.store();
    for (const search of before.userSearchesStore.value.unsavedSearches)
      before.userSearchesService.create(search);
    await idle();

    const after = start({ storage });
    const fetched = { searchID: 'new', query: { scope: 'RENT' }, metadata: { name: 'Lejlighed' } } as const;
    after.fetchSavedSearches.mockReturnValue(of([fetched]));
    after.usersService.setStatus(UserStatus.LoggedIn);
    await idle();
    for (const search of after.userSearchesStore.value.savedSearches)
      after.userSearchesService.search(search);
    expect(after.names('savedSearches')).toEqual(['Lejlighed']);
    expect(after.mobileSearchStore.value.filters).toMatchObject({ scope: 'rent', rentMax: 9000 });
  });

  it('take the place of the recent one, also when that is changed before the backend has answered', async () => {
    const { userSearchesService, userSearchesStore, storeSearch, saveSearch, names, toasts } =
      await startSignedIn([]);
    userSearchesService.store();
    const [recent] = userSearchesStore.value.unsavedSearches;
    if (!recent) throw new Error('Nothing was recorded.');
    const answer$ = new Subject<UserSearch>();
    storeSearch.mockReturnValue(answer$);

    userSearchesService.create(recent);
    userSearchesService.create(recent);
    userSearchesService.update({ ...recent, metadata: { name: 'Hele landet' } });
    expect(toasts()).toEqual([]);
    answer$.next({ ...recent, searchID: 'b-7' });
    answer$.complete();

    expect(storeSearch).toHaveBeenCalledTimes(1);
    expect(storeSearch.mock.calls[0]?.[0]).not.toHaveProperty('searchID');
    expect(saveSearch).toHaveBeenCalledWith(expect.objectContaining({ searchID: 'b-7' }));
    expect(names('savedSearches')).toEqual(['Hele landet']);
    expect(names('unsavedSearches')).toEqual([]);
    expect(userSearchesStore.value).toMatchObject({ activeSearchId: 'b-7', isActiveSearchSaved: true });
    expect(toasts()).toEqual(['Søgning opdateret']);
  });

  it('leave a recent one behind for what they were changed into while they were being saved', async () => {
    const { mobileSearchService, userSearchesService, userSearchesStore, storeSearch, names } =
      await startSignedIn([]);
    userSearchesService.store();
    const answer$ = new Subject<UserSearch>();
    storeSearch.mockReturnValue(answer$);
    for (const search of userSearchesStore.value.unsavedSearches) userSearchesService.create(search);
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    answer$.next({ ...villaInOdense, searchID: 'b-7' });
    expect(names('savedSearches')).toEqual(['Danmark, alle boligtyper']);
    expect(names('unsavedSearches')).toEqual(['Danmark, villa']);
  });

  it.each([
    ['saved at the next start when the app ended before', []],
    ['found at the next start when only the answer was lost', [villaInOdense]],
  ])('are %s', async (_, saved) => {
    const storage = createMemoryStorage();
    const { userSearchesService, storeSearch } = await startSignedIn(saved, { storage });
    storeSearch.mockReturnValue(new Subject());
    const search = { ...villaInOdense, searchID: 'on the device' };
    userSearchesService.create(search);
    userSearchesService.update({ ...search, metadata: { name: 'Vores villa' } });
    await idle();
    endSearches();

    const after = await startSignedIn(saved, { storage });
    after.userSearchesService.create({ searchID: 'r-2', query: { scope: 'RENT' }, metadata: { name: 'Ny' } });
    expect(after.storeSearch).toHaveBeenCalledTimes(1);
    expect(after.shown().sort()).toEqual(['Ny', 'Vores villa']);
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    expect(after.names('savedSearches')).toContain('Vores villa');
    expect(after.storeSearch).toHaveBeenCalledTimes(saved.length > 0 ? 1 : 2);
    expect(after.saveSearch).toHaveBeenCalledTimes(1);
    endSearches();

    const { storeSearch: storeAgain, saveSearch } = await startSignedIn(saved, { storage });
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    expect([...storeAgain.mock.calls, ...saveSearch.mock.calls]).toEqual([]);
  });

  it('are changed and deleted at the next start when the app ended before', async () => {
    const storage = createMemoryStorage();
    const other = { ...villaInOdense, searchID: 'b-2' };
    const before = await startSignedIn([villaInOdense, other], { storage });
    before.saveSearch.mockReturnValue(new Subject());
    before.deleteSearch.mockReturnValue(new Subject());
    for (const name of ['Hos far', 'Hos mor']) {
      before.userSearchesService.update({ ...villaInOdense, isSaved: true, metadata: { name } });
      await jest.advanceTimersByTimeAsync(5000);
    }
    before.userSearchesService.delete({ ...other, isSaved: true });
    await idle();
    endSearches();

    const after = await startSignedIn([villaInOdense, other], { storage });
    expect(after.shown()).toEqual(['Hos mor']);
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    expect(after.names('savedSearches')).toEqual(['Hos mor']);
    expect([...after.saveSearch.mock.calls, ...after.deleteSearch.mock.calls]).toHaveLength(3);
  });

  it('are left to the tab in which people saved them, until that is closed', async () => {
    const storage = createMemoryStorage();
    const one = await startSignedIn([], { storage });
    const other = await startSignedIn([], { storage });
    const save = (name: string) => {
      const answer$ = new Subject<UserSearch>();
      one.storeSearch.mockReturnValueOnce(answer$);
      one.userSearchesService.create({ ...villaInOdense, searchID: name, metadata: { name } });
      return answer$;
    };
    const answer$ = save('Den første');
    await idle();
    other.userSearchesService.store();
    await idle();
    answer$.next(villaInOdense);
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    expect(other.storeSearch).not.toHaveBeenCalled();

    save('Den anden');
    await idle();
    other.userSearchesService.updateUIState({ activeTab: 'saved_searches' });
    await idle();
    endSearches();
    const next = [await startSignedIn([], { storage }), await startSignedIn([], { storage })];
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    const sent = next.flatMap(({ storeSearch }) => storeSearch.mock.calls);
    expect(sent).toMatchObject([[{ metadata: { name: 'Den anden' } }]]);
  });

  it('are never saved for somebody else who signs in after the app has ended', async () => {
    const storage = createMemoryStorage();
    const startFor = async (username: string) => {
      const app = start({ storage });
      app.usersService.setUser({ username } as User);
      app.usersService.setStatus(UserStatus.LoggedIn);
      await idle();
      return app;
    };
    const ida = await startFor('ida');
    ida.storeSearch.mockReturnValue(new Subject());
    ida.userSearchesService.create(villaInOdense);
    await idle();
    endSearches();

    const bo = await startFor('bo');
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    expect(bo.shown()).toEqual([]);
    expect(bo.storeSearch).not.toHaveBeenCalled();
  });

  it('are saved once, though the answer was lost and people try again', async () => {
    const { userSearchesService, fetchSavedSearches, storeSearch, shown, toasts } = await startSignedIn([]);
    storeSearch.mockReturnValueOnce(throwError(() => new Error('timeout')));
    const search = { ...villaInOdense, searchID: 'on the device' };
    userSearchesService.create(search);
    expect(toasts()).toEqual(['Søgning kunne ikke gemmes']);
    fetchSavedSearches.mockReturnValue(of([villaInOdense]));
    userSearchesService.create(search);
    await idle();
    expect(storeSearch).toHaveBeenCalledTimes(1);
    expect(shown()).toEqual(['Villa i Odense']);
    expect(toasts()).toEqual([]);
  });

  it('are as people want them, and no failure is told, when nothing but the answers was lost', async () => {
    const other = { ...villaInOdense, searchID: 'b-2', metadata: { name: 'Hos far' } };
    const app = await startSignedIn([villaInOdense, other]);
    const renamed = { ...villaInOdense, metadata: { name: 'Hos mor' } };
    const sent = { ...villaInOdense, searchID: 'on the device', query: { scope: 'RENT' as const } };
    for (const request of [app.storeSearch, app.saveSearch, app.deleteSearch]) {
      request.mockReturnValue(throwError(() => new Error('timeout')));
    }
    app.fetchSavedSearches.mockReturnValue(of([renamed, { ...sent, searchID: 'b-3' }]));
    app.userSearchesService.create(sent);
    app.userSearchesService.update({ ...renamed, isSaved: true });
    app.userSearchesService.delete({ ...other, isSaved: true });
    await idle();
    expect(app.shown()).toEqual(['Hos mor', 'Villa i Odense']);
    expect(app.toasts().sort()).toEqual(['Søgning er ikke længere gemt', 'Søgning opdateret']);
  });

  it('that another device has deleted are said to be gone when people change them', async () => {
    const { userSearchesService, saveSearch, shown, toasts, HttpError } = await startSignedIn([
      villaInOdense,
    ]);
    const response = { status: 404, data: undefined };
    const gone = new HttpError(
      'Not Found',
      'ERR_BAD_STATUS',
      { method: 'PUT', url: '/', sentAt: 0 },
      response,
    );
    saveSearch.mockReturnValue(throwError(() => gone));
    userSearchesService.update({ ...villaInOdense, isSaved: true, metadata: { name: 'Hos mor' } });
    expect(shown()).toEqual([]);
    expect(toasts()).toEqual(['Søgningen er ikke længere gemt']);
  });

  it('never take the place of another one that asks for the same, however often people try', async () => {
    const { userSearchesService, storeSearch, saveSearch, shown } = await startSignedIn([
      { ...villaInOdense, metadata: { name: 'Hos mor' } },
    ]);
    storeSearch.mockReturnValueOnce(throwError(() => new Error('down')));
    const search = { ...villaInOdense, searchID: 'on the device' };
    userSearchesService.create(search);
    userSearchesService.create(search);
    await idle();
    expect(saveSearch).not.toHaveBeenCalled();
    expect(shown()).toEqual(['Villa i Odense', 'Hos mor']);
  });

  it('are all saved, however soon the next one follows', async () => {
    const { mobileSearchService, userSearchesService, userSearchesQuery, storeSearch, shown } =
      await startSignedIn([]);
    const savePresentSearch = () => {
      userSearchesService.store();
      const search = userSearchesQuery.getActiveSearch();
      if (search) userSearchesService.create(search);
    };
    const answer$ = new Subject<UserSearch>();
    storeSearch.mockReturnValueOnce(answer$);
    savePresentSearch();
    mobileSearchService.updateFilters({ addressTypes: ['villa'] });
    savePresentSearch();
    answer$.next({ ...villaInOdense, searchID: 'b-7' });
    answer$.complete();
    expect(storeSearch).toHaveBeenCalledTimes(2);
    expect(shown().sort()).toEqual(['Danmark, alle boligtyper', 'Danmark, villa']);
  });

  it.each([[undefined], [{}]])('are not taken for saved by the answer %j', async (answer) => {
    const { userSearchesService, storeSearch, saveSearch, shown, toasts } = await startSignedIn([]);
    const answer$ = new Subject<UserSearch>();
    storeSearch.mockReturnValue(answer$);
    userSearchesService.create(villaInOdense);
    userSearchesService.update({ ...villaInOdense, metadata: { name: 'Drømmen' } });
    expect(shown()).toEqual(['Drømmen']);
    answer$.next(answer as UserSearch);
    expect(saveSearch).not.toHaveBeenCalled();
    expect(shown()).toEqual([]);
    expect(toasts()).toEqual(['Søgning kunne ikke gemmes']);
  });

  it('are deleted at the next start when the backend has them though the app ended before', async () => {
    const storage = createMemoryStorage();
    const { userSearchesService, storeSearch } = await startSignedIn([], { storage });
    storeSearch.mockReturnValue(new Subject());
    const search = { ...villaInOdense, searchID: 'on the device' };
    userSearchesService.create(search);
    userSearchesService.delete(search);
    await idle();
    endSearches();

    const after = await startSignedIn([villaInOdense], { storage });
    await jest.advanceTimersByTimeAsync(TAKEN_OVER_MS);
    expect(after.storeSearch).not.toHaveBeenCalled();
    expect(after.deleteSearch).toHaveBeenCalledWith(expect.objectContaining({ searchID: 'b-1' }));
    expect(after.shown()).toEqual([]);
  });

  it('are all there, and no more, when some are saved and deleted while the list is on its way', async () => {
    const { usersService, userSearchesService, fetchSavedSearches, names } = await startSignedIn([
      villaInOdense,
    ]);
    const list$ = new Subject<UserSearch[]>();
    fetchSavedSearches.mockReturnValue(list$);
    usersService.setStatus(UserStatus.Pending);
    usersService.setStatus(UserStatus.LoggedIn);
    userSearchesService.delete({ ...villaInOdense, isSaved: true });
    userSearchesService.create({ ...villaInOdense, searchID: 'r-1', metadata: { name: 'Ny' } });
    list$.next([villaInOdense, { ...villaInOdense, searchID: 'b-2', metadata: { name: 'Fra computeren' } }]);
    expect(names('savedSearches')).toEqual(['Ny', 'Fra computeren']);
  });

  it('have the name that people gave them, also while a list that does not know it is on its way', async () => {
    const { usersService, userSearchesService, fetchSavedSearches, saveSearch, shown } = await startSignedIn([
      villaInOdense,
    ]);
    const list$ = new Subject<UserSearch[]>();
    fetchSavedSearches.mockReturnValue(list$);
    usersService.setStatus(UserStatus.Pending);
    usersService.setStatus(UserStatus.LoggedIn);
    const answer$ = new Subject<UserSearch>();
    saveSearch.mockReturnValueOnce(answer$);
    userSearchesService.update({ ...villaInOdense, isSaved: true, metadata: { name: 'Hos mor' } });
    expect(shown()).toEqual(['Hos mor']);
    answer$.next(villaInOdense);
    list$.next([villaInOdense]);
    expect(shown()).toEqual(['Hos mor']);

    fetchSavedSearches.mockReturnValue(of([{ ...villaInOdense, metadata: { name: 'Hos mor' } }]));
    saveSearch.mockReturnValueOnce(throwError(() => new Error('down')));
    userSearchesService.update({ ...villaInOdense, isSaved: true, metadata: { name: 'Hos far' } });
    expect(shown()).toEqual(['Hos mor']);
  });

  it('are those of another device when people come back to them', async () => {
    const { appService, fetchSavedSearches, names } = await startSignedIn([villaInOdense]);
    for (const name of ['Drøm', 'Drømmen']) {
      fetchSavedSearches.mockReturnValue(of([{ ...villaInOdense, metadata: { name } }]));
      for (const screen of ['Search', 'favorites'] as const) appService.setCurrentScreen(screen);
      await idle();
      expect(names('savedSearches')).toEqual([name]);
    }
  });

  it('are deleted without a word about changes that were still on their way', async () => {
    const { userSearchesService, storeSearch, saveSearch, toasts, names } = await startSignedIn([]);
    const answer$ = new Subject<UserSearch>();
    storeSearch.mockReturnValue(answer$);
    const search = { ...villaInOdense, searchID: 'r-1' };
    userSearchesService.create(search);
    for (const name of ['Drøm', 'Drømmen']) userSearchesService.update({ ...search, metadata: { name } });
    userSearchesService.delete(search);
    answer$.next({ ...search, searchID: 'b-2' });
    answer$.complete();
    expect(saveSearch).not.toHaveBeenCalled();
    expect(names('savedSearches')).toEqual([]);
    expect(toasts()).toEqual(['Søgning er ikke længere gemt']);
  });

  it('leave the backend by whichever copy they are deleted, and their results can be saved again', async () => {
    const { userSearchesService, userSearchesStore, deleteSearch, names, toasts } = await startSignedIn([]);
    userSearchesService.store();
    const [recent] = userSearchesStore.value.unsavedSearches;
    if (!recent) throw new Error('Nothing was recorded.');
    userSearchesService.create(recent);
    userSearchesService.delete(recent);
    expect(deleteSearch).toHaveBeenCalledWith(expect.objectContaining({ searchID: 'new' }));
    expect(names('savedSearches')).toEqual([]);
    expect(names('unsavedSearches')).toEqual(['Danmark, alle boligtyper']);
    expect(userSearchesStore.value).toMatchObject({
      activeSearchId: userSearchesStore.value.unsavedSearches[0]?.searchID,
      isActiveSearchSaved: false,
    });
    expect(toasts()).toEqual(['Søgning er ikke længere gemt']);
  });

  it('stay as they are when the backend fails, and the next command still works', async () => {
    const { userSearchesService, userSearchesStore, storeSearch, saveSearch, deleteSearch, toasts } =
      await startSignedIn([villaInOdense]);
    const [saved] = userSearchesStore.value.savedSearches;
    if (!saved) throw new Error('Nothing was fetched.');
    const failure = throwError(() => new Error('Network Error'));
    storeSearch.mockReturnValueOnce(failure);
    saveSearch.mockReturnValueOnce(failure);
    deleteSearch.mockReturnValueOnce(failure);
    userSearchesService.create({ ...saved, searchID: 'r-1', isSaved: false });
    userSearchesService.update({ ...saved, metadata: { name: 'Anden' } });
    userSearchesService.delete(saved);
    expect(userSearchesStore.value.savedSearches).toEqual([saved]);
    expect(toasts()).toEqual([
      'Søgning kunne ikke slettes',
      'Søgning kunne ikke opdateres',
      'Søgning kunne ikke gemmes',
    ]);
    userSearchesService.delete(saved);
    expect(userSearchesStore.value.savedSearches).toEqual([]);
  });

  it('get the name that people gave them while they were being renamed and then could not be deleted', async () => {
    const { userSearchesService, saveSearch, deleteSearch } = await startSignedIn([villaInOdense]);
    const answer$ = new Subject<UserSearch>();
    saveSearch.mockReturnValueOnce(answer$);
    deleteSearch.mockReturnValueOnce(throwError(() => new Error('down')));
    const search = { ...villaInOdense, isSaved: true };
    for (const name of ['Drøm', 'Drømmen']) userSearchesService.update({ ...search, metadata: { name } });
    userSearchesService.delete(search);
    answer$.next(search);
    expect(deleteSearch).toHaveBeenCalledTimes(1);
    expect(saveSearch.mock.lastCall?.[0].metadata.name).toBe('Drømmen');
  });

  it('keep the error about one while another one succeeds', async () => {
    const other = { ...villaInOdense, searchID: 'b-2', isSaved: true };
    const { userSearchesService, deleteSearch, toasts } = await startSignedIn([villaInOdense, other]);
    const failing$ = new Subject();
    deleteSearch.mockReturnValueOnce(failing$);
    userSearchesService.delete({ ...villaInOdense, isSaved: true });
    userSearchesService.delete(other);
    failing$.error(new Error('down'));
    expect(toasts().sort()).toEqual(['Søgning er ikke længere gemt', 'Søgning kunne ikke slettes']);
    userSearchesService.delete({ ...villaInOdense, isSaved: true });
    expect(toasts()).not.toContain('Søgning kunne ikke slettes');
  });

  it('leave the device with the user, and one who left in the middle of a fetch has none', async () => {
    const { usersService, userSearchesService, userSearchesStore, fetchSavedSearches, names } =
      await startSignedIn([villaInOdense]);
    userSearchesService.store();
    usersService.setStatus(UserStatus.Anonymous);
    expect(names('savedSearches')).toEqual([]);
    expect(names('unsavedSearches')).toHaveLength(1);
    expect(userSearchesStore.value.activeSearchId).toBeUndefined();

    const late$ = new Subject<UserSearch[]>();
    fetchSavedSearches.mockReturnValue(late$);
    usersService.setStatus(UserStatus.LoggedIn);
    usersService.setStatus(UserStatus.Anonymous);
    late$.next([villaInOdense]);
    expect(names('savedSearches')).toEqual([]);
  });

  it('leave nothing on the device that an account still wished when it was deleted', async () => {
    const { usersService, userSearchesService, userSearchesStore, saveSearch } = await startSignedIn([
      villaInOdense,
    ]);
    saveSearch.mockReturnValue(NEVER);
    userSearchesService.update({ ...villaInOdense, isSaved: true, metadata: { name: 'Hos mor' } });
    expect(userSearchesStore.value.wishes).toHaveLength(1);
    jest.mocked(fetch).mockResolvedValueOnce(new Response());
    await firstValueFrom(usersService.deleteUser());
    expect(userSearchesStore.value.wishes).toEqual([]);
  });

  it('reach nobody when they are asked for anew and their user leaves meanwhile', async () => {
    const { usersService, userSearchesService, fetchSavedSearches, deleteSearch, names } =
      await startSignedIn([villaInOdense]);
    const late$ = new Subject<UserSearch[]>();
    fetchSavedSearches.mockReturnValue(late$);
    deleteSearch.mockReturnValueOnce(throwError(() => new Error('down')));
    userSearchesService.delete({ ...villaInOdense, isSaved: true });
    usersService.setStatus(UserStatus.Anonymous);
    late$.next([villaInOdense]);
    expect(names('savedSearches')).toEqual([]);
  });

  it('come to nobody else when the backend answers after their user has left', async () => {
    const { usersService, userSearchesService, storeSearch, saveSearch, names } = await startSignedIn([]);
    const late$ = new Subject<UserSearch>();
    storeSearch.mockReturnValue(late$);
    userSearchesService.create(villaInOdense);
    userSearchesService.update(villaInOdense);
    usersService.setStatus(UserStatus.Anonymous);
    late$.next(villaInOdense);
    late$.complete();
    expect(names('savedSearches')).toEqual([]);
    expect(saveSearch).not.toHaveBeenCalled();
  });

  it('keep their alerts when the profile does not tell about consent', async () => {
    const { userStore, saveSearch } = await startSignedIn([villaInOdense]);
    userStore.update(setProp('consent', { favorites: true }));
    expect(saveSearch).not.toHaveBeenCalled();
  });

  it('lose their alerts without consent, as the backend knows them and not as the device did', async () => {
    const { usersService, userSearchesStore, fetchSavedSearches, saveSearch, allow } = await startSignedIn([
      villaInOdense,
    ]);
    const fetch$ = new Subject<UserSearch[]>();
    fetchSavedSearches.mockReturnValue(fetch$);
    usersService.setStatus(UserStatus.Pending);
    usersService.setStatus(UserStatus.LoggedIn);
    allow(false);
    expect(saveSearch).not.toHaveBeenCalled();

    const renamed = { ...villaInOdense, metadata: { ...villaInOdense.metadata, name: 'Nyt navn' } };
    fetch$.next([renamed, { ...villaInOdense, searchID: 'b-2', metadata: { name: 'Uden besked' } }]);
    expect(saveSearch).toHaveBeenCalledTimes(1);
    const noAlerts = { name: 'Nyt navn', subscribe: { email: false, pushNotification: false } };
    expect(saveSearch).toHaveBeenCalledWith(expect.objectContaining({ metadata: noAlerts }));
    expect(userSearchesStore.value.savedSearches).toMatchObject([
      { metadata: noAlerts, isSaved: true, updatedAt: new Date('2026-12-01T08:00:00Z') },
      { searchID: 'b-2' },
    ]);
  });
});

/** Lets the device read and write its storage. */
function idle() {
  return jest.advanceTimersByTimeAsync(1);
}
