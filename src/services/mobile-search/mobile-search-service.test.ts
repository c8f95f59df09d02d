import type { SearchFilters } from '@/domain/search/search-filters';
import { SearchCasesSortBy } from '@/domain/shared-constants/sort-by';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { until } from '../../../sample-backend/until-for-tests';
import { endSearches, startSearch } from '../start-search-for-tests';

const aarhus = { municipalities: { itemName: 'Aarhus', groupName: 'Kommune' } };
const odense = { municipalities: { itemName: 'Odense', groupName: 'Kommune' } };
const inCopenhagen = { latitude: 55.6761, longitude: 12.5683 };
const HELLERUP_AND_KLAMPENBORG = [
  { zipCode: 2900, name: 'Hellerup' },
  { zipCode: 2930, name: 'Klampenborg' },
];
const TABLET = { os: 'ios', isPad: true } as const;

let backend: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());
afterEach(async () => {
  endSearches();
  // What has been sent before still gets there.
  await rest(50);
  await backend.reset();
});

describe('the list', () => {
  it('shows the whole country right after the start, with what comes soon and what is highlighted', async () => {
    const { mobileSearchStore: store } = await start();
    const { listResults, listTotalHits, hasMoreResults } = store.value;
    expect(listResults.on_market).toHaveLength(24);
    expect(listResults.preview?.length).toBeGreaterThan(0);
    expect(listTotalHits.on_market).toBeGreaterThan(24);
    expect(hasMoreResults.on_market).toBe(true);
    await until(() => store.value.listHighlighted.on_market.length > 0);
  });

  it('has none that come soon from outside an area on the map', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ radius: { radius: 5000, centerPoint: inCopenhagen } });
    await isListed(store);
    expect(store.value.listResults.on_market?.length).toBeGreaterThan(0);
    expect(store.value.listResults.preview).toEqual([]);
    expect(store.value.listTotalHits.preview).toBe(0);
  });

  it('shows the newest search only, and loads until that one is answered', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    await backend.reset();
    await backend.disturb({ path: '/search/list/cases', times: 1, delayMs: 200 });
    service.addSearchTag(aarhus);
    await until(async () => (await asked()).includes('/search/list/cases'));
    service.resetSearchTags();
    service.addSearchTag(odense);
    const towns = new Set<string | undefined>();
    const watching = store
      .select(({ listResults }) => listResults)
      .subscribe(({ on_market: cases }) => {
        for (const { address } of cases ?? []) towns.add(address?.municipality.name);
      });
    towns.clear();
    await isListed(store);
    await rest(250);
    watching.unsubscribe();
    expect([...towns]).toEqual(['Odense']);
    expect((await asked()).filter((path) => path === '/search/list/cases')).toHaveLength(2);
  });

  it('is there without a request when the user comes back from the map or changes nothing', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const { listResults } = store.value;
    service.updateFilters({ view: 'map' });
    await until(() => (store.value.mapTotalHits.on_market ?? 0) > 0);
    await backend.reset();
    service.updateFilters({ view: 'list' });
    service.updateFilters({ priceMin: 0 });
    await rest();
    expect(store.value.listResults).toBe(listResults);
    expect(await asked()).toEqual([]);
  });

  it('is brought up to date without a word for whoever comes back to it after a while', async () => {
    const { mobileSearchService: service, mobileSearchStore: store, installReachability } = await start();
    const [home] = store.value.listResults.on_market ?? [];
    await backend.reset();
    service.refresh();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    installReachability({ fetch: async () => ({ isInternetReachable: false }) });
    service.refresh();
    await rest(50);
    installReachability({ fetch: async () => ({ isInternetReachable: true }) });
    await backend.disturb({ path: '/search/list/cases', status: 500, times: 1 });
    service.refresh();
    await until(async () => (await asked()).includes('/search/list/cases'));
    await rest();
    expect(store.value).toMatchObject({ hasSearchFailed: false, isListElsewhere: false });
    expect(store.value.listResults.on_market).toHaveLength(24);

    await backend.disturb({ path: '/search/list/cases', status: 200, body: { cases: [home], totalHits: 1 } });
    const said = new Set<boolean>();
    const watching = store.select(({ loading }) => loading.results).subscribe((is) => said.add(is));
    service.refresh();
    await until(() => store.value.listTotalHits.on_market === 1);
    await rest();
    service.refresh();
    watching.unsubscribe();
    clock.mockRestore();
    expect([...said]).toEqual([false]);
    expect((await asked()).filter((path) => path === '/search/list/cases')).toHaveLength(2);
  });

  it('goes on being searched for during a look at the map', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    await backend.reset();
    await backend.disturb({ path: '/search/list/cases', times: 1, delayMs: 200 });
    service.addSearchTag(odense);
    await until(async () => (await asked()).includes('/search/list/cases'));
    service.updateFilters({ view: 'map' });
    await until(() => !store.value.isListElsewhere);
    service.updateFilters({ view: 'list' });
    expect(store.value.loading.results).toBe(false);
    expect((await asked()).filter((path) => path === '/search/list/cases')).toHaveLength(1);
  });

  it('is as before after a look at homes that come soon, unless the search was changed there', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const byPrice = { sortBy: SearchCasesSortBy.Price, sortAscending: true };
    service.updateFilters(byPrice);
    await isListed(store);
    service.fetchMoreResults();
    await until(() => store.value.listResults.on_market?.length === 48);
    const { listResults } = store.value;
    for (const priceMin of [undefined, 1_000_000]) {
      service.showComingSoon();
      await isListed(store);
      expect(store.value.listResults.on_market).toBeUndefined();
      service.updateFilters({ priceMin });
      service.returnToOnMarket();
      expect(store.value.isListElsewhere).toBe(priceMin !== undefined);
      if (priceMin) continue;
      expect(store.value.listResults).toBe(listResults);
      expect(store.value.filters).toMatchObject(byPrice);
    }
    await isListed(store);
    expect(store.value.listResults.on_market).toHaveLength(24);
  });

  it('is that of another place from the very moment in which one is chosen', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(odense);
    expect(store.value.isListElsewhere).toBe(true);
    service.resetSearchTags();
    expect(store.value.isListElsewhere).toBe(false);
  });

  it('grows to its end', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const shown = () => store.value.listResults.on_market?.length;
    service.addSearchTag({ municipalities: { itemName: 'Samsø', groupName: 'Kommune' } });
    await isListed(store);
    const total = store.value.listTotalHits.on_market ?? 0;
    expect(total).toBeGreaterThan(24);
    for (let pages = Math.ceil(total / 24); pages > 1; pages--) {
      service.fetchMoreResults();
      await isListed(store);
    }
    expect(shown()).toBe(total);
    const { filters } = store.value;
    service.fetchMoreResults();
    expect(store.value.filters).toBe(filters);
  });

  it('has ended when the backend gives fewer homes than it was asked for, though it counts more', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.setFilters({ perPage: 1008 });
    await isListed(store);
    service.fetchMoreResults();
    await isListed(store);
    const { filters, listResults, listTotalHits } = store.value;
    expect(listResults.on_market?.length).toBeLessThan(listTotalHits.on_market ?? 0);
    service.fetchMoreResults();
    expect(store.value.filters).toBe(filters);
  });

  it('goes on beyond an odd home that was left out', async () => {
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const cases = [{}, ...(store.value.listResults.on_market ?? []).slice(1)];
    await backend.disturb({ path: '/search/list/cases', times: 1, body: { cases, totalHits: 100 } });
    service.updateFilters({ priceMin: 1 });
    await isListed(store);
    expect(store.value.listResults.on_market).toHaveLength(23);
    service.fetchMoreResults();
    await isListed(store);
    expect(store.value.listResults.on_market).toHaveLength(48);
  });

  it('holds its homes once while it grows', async () => {
    const { mobileSearchService: service, mobileSearchStore: store, searchStore } = await start();
    const { on_market: first = [] } = store.value.listResults;
    service.fetchMoreResults();
    await isListed(store);
    const { on_market: more = [] } = store.value.listResults;
    expect(more).toHaveLength(48);
    expect(more.filter((home) => first.includes(home))).toHaveLength(24);
    const stored = [...searchStore.value.entities.values()].map(({ result }) => result.cases);
    expect(stored).toEqual([more]);
    expect(stored[0]?.[0]).toBe(first[0]);
  });

  it.each(['/search/list/cases', '/search/list/previews'])(
    'keeps its homes when %s fails, and lets the same search run again',
    async (path) => {
      const error = jest.spyOn(console, 'error').mockImplementation(() => {});
      const { mobileSearchService: service, mobileSearchStore: store } = await start();
      const { listResults } = store.value;
      await backend.disturb({ path, times: 1, cut: true });
      service.addSearchTag(odense);
      await until(() => error.mock.calls.length > 0);
      expect(error).toHaveBeenCalledWith('Failed to search cases due to:', expect.anything());
      expect(store.value).toMatchObject({ listResults, loading: { results: false }, hasSearchFailed: true });
      expect(store.value.isListElsewhere).toBe(true);

      service.searchAgain();
      await until(() => store.value.listResults !== listResults);
      expect(store.value).toMatchObject({ hasSearchFailed: false, isListElsewhere: false });
      expect(store.value.listResults.on_market?.[0]?.address?.municipality.name).toBe('Odense');
      error.mockRestore();
    },
  );

  it('keeps its highlighted homes when no others can be had, unless they lie elsewhere', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation(() => {});
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    await until(() => store.value.listHighlighted.on_market.length > 0);
    const { listHighlighted } = store.value;
    await backend.disturb({ path: '/search/cases', status: 500 });
    service.fetchMoreResults();
    await until(() => error.mock.calls.length === 1);
    expect(store.value.listHighlighted).toBe(listHighlighted);
    service.addSearchTag(odense);
    await until(() => error.mock.calls.length === 2);
    expect(store.value.listHighlighted.on_market).toEqual([]);
    error.mockRestore();
  });

  it.each(['floorMax', 'timeOnMarketMax'])('is searched anew up to a %s of 0', async (bound) => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ [bound]: 0 });
    await isListed(store);
    expect((await backend.requests()).map(({ query }) => query)).toContainEqual(
      expect.objectContaining({ [bound]: '0' }),
    );
    expect(store.value.activeFiltersCount).toBe(1);
  });

  it.each<[string, [before: Partial<SearchFilters>, now: Partial<SearchFilters>], string]>([
    [
      'another zip code of the same town',
      [
        { zipCodes: [{ zipCode: 1050, name: 'København K' }] },
        { zipCodes: [{ zipCode: 1051, name: 'København K' }] },
      ],
      '"1051"',
    ],
    [
      'another road in place of one that is there in two towns',
      [
        { roads: ['Strandvejen', 'Strandvejen'], zipCodes: HELLERUP_AND_KLAMPENBORG },
        { roads: ['Strandvejen', 'Dyrehavevej'], zipCodes: HELLERUP_AND_KLAMPENBORG },
      ],
      'Dyrehavevej',
    ],
  ])('is searched anew for %s', async (_, [before, now], asksFor) => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.setFilters(before);
    await isListed(store);
    service.setFilters(now);
    await until(async () =>
      (await backend.requests()).some(
        ({ path, query }) => path === '/search/list/cases' && JSON.stringify(query).includes(asksFor),
      ),
    );
  });

  it.each([
    ['sold', 'sold'],
    ['rent', 'rent'],
    ['preview', 'preview'],
  ] as const)('shows homes of the kind "%s"', async (scope, list) => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.resetFilters(scope);
    await isListed(store);
    expect(Object.keys(store.value.listResults)).toEqual([list]);
    expect(store.value.listResults[list]?.length).toBeGreaterThan(0);
  });
});

it('suggests places for the text at which typing stops', async () => {
  const { mobileSearchService: service, mobileSearchStore: store } = await start();
  service.resetFilters('preview');
  await isListed(store);
  await backend.reset();
  for (const text of ['o', 'od', 'ode ']) service.updateQuery(text);
  await until(() => Boolean(store.value.suggestions.rent?.municipalities?.length));
  expect(store.value.suggestions.rent?.municipalities?.[0]?.name).toBe('Odense');
  expect(await backend.requests()).toMatchObject([
    { path: '/search/locations/rentals', query: { text: 'ode' } },
  ]);

  // The same text in another kind of search, where it fails at first.
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  await backend.disturb({ path: '/search/locations/*', times: 1, status: 500 });
  service.resetFilters('sold');
  await until(() => store.value.lastSuggested.hasFailed);
  logged.mockRestore();
  service.suggestAgain();
  expect(store.value.lastSuggested.hasFailed).toBe(false);
  await until(() => Boolean(store.value.suggestions.sold?.municipalities?.length));
  expect(store.value.lastSuggested).toEqual({ text: 'ode ', scope: 'sold', hasFailed: false });
});

describe('the map', () => {
  it('goes to the chosen place, and drops it when the user moves on', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map' });
    const country = store.value.filtersBbox;
    await until(() => store.value.filtersBbox !== country);

    // Its box is still that of Aarhus while the next place is looked up.
    service.resetAreaFilters();
    service.addSearchTag(odense);
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    expect(store.value.filters.municipalities).toEqual([{ name: 'Odense' }]);

    const boxOfAarhus = store.value.filtersBbox;
    await until(() => store.value.filtersBbox !== boxOfAarhus);
    const [west, south, east, north] = store.value.filtersBbox;
    service.updateMapBboxFromRegion({
      latitude: (south + north) / 2,
      longitude: (west + east) / 2,
      latitudeDelta: north - south,
      longitudeDelta: east - west,
    });
    expect(store.value.filters.municipalities).toEqual([{ name: 'Odense' }]);
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    expect(store.value.filters.municipalities).toEqual([]);
  });

  it('has not gone to an area yet while it shows the whole country around it', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.setFilters({ radius: { radius: 1000, centerPoint: inCopenhagen } });
    service.updateMapBboxFromRegion({ latitude: 56, longitude: 11, latitudeDelta: 4, longitudeDelta: 8 });
    expect(store.value.area).not.toHaveProperty('isReached');
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.05, longitudeDelta: 0.05 });
    expect(store.value.area).toHaveProperty('isReached', true);
  });

  it('spends none of the few sold homes that it shows on those beyond its edge', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.resetFilters('sold');
    service.updateFilters({ view: 'map' });
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    await until(() => Boolean(store.value.mapResults.sold?.length));
    const isInSight = ({ coordinates }: PinGroup[0]) =>
      Math.abs(coordinates.lat - inCopenhagen.latitude) <= 0.05 &&
      Math.abs(coordinates.lon - inCopenhagen.longitude) <= 0.05;
    const pins = store.value.mapResults.sold?.flat() ?? [];
    expect(pins.length).toBeGreaterThan(50);
    expect(pins.every(isInSight)).toBe(true);
  });

  it('goes to the places of a search again when that is chosen again', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const search = (): Partial<SearchFilters> => ({ municipalities: [{ name: 'Aarhus' }], view: 'map' });
    service.setFilters(search());
    await until(() => Boolean(store.value.area?.box));
    const box = store.value.area?.box;
    service.updateSelectedMapPinIds(['a home']);
    service.setFilters(search());
    expect(store.value.selectedMapPinIds).toEqual([]);
    expect(store.value.area?.box).toEqual(box);
    expect(store.value.area?.box).not.toBe(box);
  });

  it('is there without a request for whoever has read on in the list meanwhile', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ view: 'map' });
    await until(() => (store.value.mapTotalHits.on_market ?? 0) > 0);
    service.updateFilters({ view: 'list' });
    service.fetchMoreResults();
    await isListed(store);
    expect(store.value.listResults.on_market).toHaveLength(48);
    await backend.reset();
    service.updateFilters({ view: 'map' });
    await rest();
    expect(await asked()).not.toContain('/search/map/cases');
  });

  it('knows where the places of the list lie before anybody opens it', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ view: 'list' });
    service.addSearchTag(odense);
    await until(() => Boolean(store.value.area?.box));
  });

  it('keeps the chosen place while a single home of it is in sight, or much more than it', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(odense);
    service.updateFilters({ view: 'map' });
    await until(() => Boolean(store.value.area?.box));
    const [west, south, east, north] = store.value.filtersBbox;
    const atEdge = { latitude: (south + north) / 2, longitude: east - (east - west) / 100 };
    for (const delta of [1, 0.002, 10]) {
      service.updateMapBboxFromRegion({ ...atEdge, latitudeDelta: delta, longitudeDelta: delta });
      expect(store.value.filters.municipalities).toEqual([{ name: 'Odense' }]);
    }
  });

  it('keeps the chosen place while a fair part of the map lies within it, and drops it once it is out of sight', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(odense);
    service.updateFilters({ view: 'map' });
    await until(() => Boolean(store.value.area?.box));
    const [, south, east, north] = store.value.filtersBbox;
    const moveBeyondEdge = (delta: number, part: number) =>
      service.updateMapBboxFromRegion({
        latitude: (south + north) / 2,
        longitude: east + delta * part,
        latitudeDelta: delta,
        longitudeDelta: delta,
      });
    moveBeyondEdge(0.05, 0.2);
    expect(store.value.filters.municipalities).toEqual([{ name: 'Odense' }]);
    moveBeyondEdge(1, 0.6);
    expect(store.value.filters.municipalities).toEqual([]);
  });

  it('keeps the chosen place while the camera is on its way, unless it stays elsewhere', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map' });
    const country = store.value.filtersBbox;
    await until(() => store.value.filtersBbox !== country);
    for (const longitude of [12.5, 12, 11.5]) {
      service.updateMapBboxFromRegion({ latitude: 55.6, longitude, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    }
    await until(() => store.value.filters.municipalities?.length === 0);
    const [search] = (await backend.requests()).filter(({ path }) => path === '/search/map/cases');
    expect(search?.query).toMatchObject({ municipalities: 'Aarhus' });
  });

  it('goes on to the next place after a stop on the way to the one before', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ view: 'map' });
    for (const place of [aarhus, odense]) {
      const { filtersBbox } = store.value;
      service.resetAreaFilters();
      service.addSearchTag(place);
      await until(() => store.value.filtersBbox !== filtersBbox);
      if (place === aarhus) {
        service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
      }
    }
    await rest(1500);
    expect(store.value.filters.municipalities).toEqual([{ name: 'Odense' }]);
  });

  it('knows whether the list beside it holds the whole search', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = startSearch({
      origin: backend.origin,
      device: TABLET,
    });
    const seen = async () => {
      await until(() => !store.value.loading.results && !store.value.isListElsewhere);
      return { homes: store.value.listTotalHits.on_market, isPartial: store.value.isListPartial };
    };
    await until(() => Boolean(store.value.listTotalHits.on_market));
    expect(await seen()).toMatchObject({ isPartial: false });
    // Where a phone's map comes to rest when it is sent to the whole country.
    const country = mapBboxToRegion(store.value.mapBbox);
    service.updateMapBboxFromRegion({ ...country, longitudeDelta: country.longitudeDelta * 0.99 });
    await until(() => store.value.loading.results);
    expect(await seen()).toMatchObject({ isPartial: false });

    service.addSearchTag(odense);
    await until(() => store.value.isListElsewhere);
    const whole = await seen();
    expect(whole.isPartial).toBe(false);
    const { latitude, longitude } = mapBboxToRegion(store.value.filtersBbox);
    const lookAt = (delta: number) =>
      service.updateMapBboxFromRegion({ latitude, longitude, latitudeDelta: delta, longitudeDelta: delta });
    lookAt(1);
    lookAt(0.02);
    await until(() => store.value.isListPartial);
    expect((await seen()).homes).toBeLessThan(whole.homes ?? 0);
    lookAt(1);
    await until(() => !store.value.isListPartial);
    expect(await seen()).toEqual(whole);
  });

  it('finds no homes of a place where the map was before', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = startSearch({
      origin: backend.origin,
      device: TABLET,
    });
    await until(() => Boolean(store.value.listResults.on_market?.length));
    const counts = new Set<number | undefined>();
    const watching = store
      .select(({ listTotalHits }) => listTotalHits.on_market)
      .subscribe((count) => counts.add(count));
    for (const place of [odense, aarhus, odense]) {
      // Right before, so that the search of the old part and that of the place are due at the same time.
      service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: counts.size, longitudeDelta: 1 });
      await rest(100);
      service.resetSearchTags();
      service.addSearchTag(place);
      await until(() => !store.value.isListElsewhere);
    }
    watching.unsubscribe();
    expect([...counts]).not.toContain(0);
  });

  it.each([
    ['could not be had', { status: 500 }],
    ['is long in coming', { delayMs: 3000 }],
  ])('finds the homes of a place whose box %s, wherever it lies itself', async (_, disturbance) => {
    const logged = jest.spyOn(console, 'warn').mockImplementation();
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    await backend.disturb({ path: '/bbox', times: 1, ...disturbance });
    const { filtersBbox } = store.value;
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map' });
    await until(() => (store.value.mapTotalHits.on_market ?? 0) > 0);
    expect(store.value).toMatchObject({ filtersBbox, hasSearchFailed: false, loading: { results: false } });

    service.updateFilters({ priceMin: 1_000_000 });
    await until(() => store.value.filtersBbox !== filtersBbox);
    logged.mockRestore();
  });

  it.each(['circle', 'drawing'])('finds the homes of a %s at once, wherever it lies itself', async (kind) => {
    const { mobileSearchService: service, mobileSearchStore: store } = startSearch({
      origin: backend.origin,
      device: TABLET,
    });
    // Around Aarhus, where there are homes too.
    service.updateMapBboxFromRegion({
      latitude: 56.15,
      longitude: 10.2,
      latitudeDelta: 0.1,
      longitudeDelta: 0.1,
    });
    await until(() => Boolean(store.value.listTotalHits.on_market));
    const counts: (number | undefined)[] = [];
    store
      .selectProps('listTotalHits', 'isListElsewhere')
      .subscribe(
        ({ listTotalHits, isListElsewhere }) => !isListElsewhere && counts.push(listTotalHits.on_market),
      );
    counts.length = 0;
    if (kind === 'circle') {
      service.updateFilters({ radius: { radius: 5000, centerPoint: inCopenhagen } });
    } else {
      service.startMapDraw();
      for (const point of triangle) service.addMapDrawCoordinate(point);
      service.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
    }
    expect(store.value.isListElsewhere).toBe(true);
    await until(() => !store.value.isListElsewhere);
    expect(counts.length).toBeGreaterThan(0);
    expect(counts).not.toContain(0);
  });

  it('finds the homes of places of several kinds', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = startSearch({
      origin: backend.origin,
      device: TABLET,
    });
    const vesterbro = { places: [{ name: 'Vesterbro' }], municipalities: [{ name: 'København' }] };
    service.setFilters({ provinces: ['Bornholm'], ...vesterbro });
    await until(() => Boolean(store.value.answered.list));
    const found = store.value.listResults.on_market?.map(({ address }) => address?.municipality.name);
    expect(new Set(found)).toEqual(new Set(['Bornholm', 'København']));
  });

  it.each([
    ['one municipality', ['Taulov', 'Snoghøj'], ['Fredericia']],
    ['two', ['Strib', 'Taulov', 'Snoghøj'], ['Middelfart', 'Fredericia']],
  ])(
    'finds the homes of all neighbourhoods of %s, which a stored search names once',
    async (_, names, towns) => {
      const { mobileSearchService: service, mobileSearchStore: store } = startSearch({
        origin: backend.origin,
        device: TABLET,
      });
      const toNamed = (name: string) => ({ name });
      service.setFilters({ places: names.map(toNamed), municipalities: towns.map(toNamed) });
      await until(() => Boolean(store.value.answered.list));
      const found = store.value.listResults.on_market?.map(({ address }) => address?.placeName);
      expect(new Set(found)).toEqual(new Set(names));
    },
  );

  it('shows the whole country for a place that the backend has no box for', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    await backend.disturb({ path: '/bbox', body: [] });
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map' });
    await until(() => (store.value.mapTotalHits.on_market ?? 0) > 0);
  });

  it('keeps a radius that lies elsewhere than the place chosen before', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map' });
    const country = store.value.filtersBbox;
    await until(() => store.value.filtersBbox !== country);

    const radius = { radius: 1000, centerPoint: inCopenhagen };
    service.resetSearchTags();
    service.updateFilters({ radius });
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.02, longitudeDelta: 0.02 });
    expect(store.value.filters.radius).toBe(radius);
  });

  it('shows all homes at the pressed pin, also those that a map of many homes had no room for', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ scope: 'on_market', view: 'map', addressTypes: ['condo'] });
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.02, longitudeDelta: 0.02 });
    const groups = () => store.value.mapResults.on_market?.filter(({ length }) => length > 1) ?? [];
    await until(() => groups().length > 0);
    const ids = groups()[0]?.map(({ id }) => id) ?? [];
    service.updateSelectedMapPinIds(ids.slice(0, 1));
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.03, longitudeDelta: 0.03 });
    await until(() => store.value.selectedMapPinIds.length > 1);
    expect(store.value.selectedMapPinIds).toEqual(ids);
  });

  it('goes to the same place again after it was opened anew', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const country = store.value.filtersBbox;
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map', priceMin: 2_000_000 });
    await until(() => store.value.filtersBbox !== country);
    service.resetMap();
    expect(store.value.filtersBbox).toBe(country);
    service.updateFilters({ view: 'map' });
    await until(() => store.value.filtersBbox !== country);
    expect(store.value.mapTilesUrl).toContain('priceMin=2000000');
  });

  it('is searched again after a failure, which is none of the list', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation(() => {});
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    await backend.disturb({ path: '/search/map/cases', cut: true });
    service.updateFilters({ view: 'map' });
    await until(() => store.value.hasSearchFailed);
    service.updateFilters({ view: 'list' });
    await until(() => !store.value.hasSearchFailed);
    await backend.reset();
    service.updateFilters({ view: 'map' });
    await until(() => (store.value.mapTotalHits.on_market ?? 0) > 0);
    error.mockRestore();
  });

  it('says nothing about the list, however late and however badly it would have ended', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    await backend.disturb({ path: '/search/map/cases', delayMs: 300, status: 500 });
    service.updateFilters({ view: 'map' });
    await until(async () => (await asked()).includes('/search/map/cases'));
    await backend.disturb({ path: '/search/list/cases', delayMs: 2000 });
    const { listResults } = store.value;
    service.updateFilters({ view: 'list' });
    service.addSearchTag(odense);
    await rest();
    const searching = { listResults, loading: { results: true }, hasSearchFailed: false };
    expect(store.value).toMatchObject({ ...searching, isListElsewhere: true });
    service.updateFilters({ view: 'map' });
    expect(store.value).toMatchObject(searching);
  });

  it('shows pins for few homes, counts each, and tells details of the pressed ones in their order', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    // There are houses with several flats.
    service.addSearchTag({ municipalities: { itemName: 'Glostrup', groupName: 'Kommune' } });
    service.updateFilters({ view: 'map' });
    expect(store.value.ui.mapResultsView).toBe('tiles');
    await until(() => store.value.ui.mapResultsView === 'pins');
    const pins = store.value.mapResults.on_market ?? [];
    const ids = pins.flat().map(({ id }) => id);
    expect(pins.length).toBeLessThan(ids.length);
    expect(store.value.mapTotalHits.on_market).toBe(ids.length);
    const pressed = ids.slice(0, 3).reverse();
    service.updateSelectedMapPinIds(pressed);
    expect(store.value.loading.pins).toBe(true);
    await until(() => !store.value.loading.pins);
    expect(store.value.selectedMapPins.map(({ id }) => id)).toEqual(pressed);
    expect(store.value.selectedMapPins[0]).toHaveProperty('caseID', pressed[0]);
  });

  it('tells of a home that was sold several times the sale that was looked for', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.setFilters({ scope: 'sold', municipalities: [{ name: 'Samsø' }] });
    service.updateFilters({ view: 'map', yearSoldFrom: 2010, yearSoldTo: 2013 });
    await until(() => (store.value.mapResults.sold ?? []).length > 0);
    const pressed = store.value.mapResults.sold?.flat().map(({ id }) => id) ?? [];
    service.updateSelectedMapPinIds(pressed.slice(0, 5));
    await until(() => store.value.selectedMapPins.length > 0);
    for (const pin of store.value.selectedMapPins) {
      expect(pin).toHaveProperty('registrations.0.date', expect.stringMatching(/^201[0-3]/));
    }
  });

  it('searches within the line that a finger drew, in place of what was chosen before', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(aarhus);
    service.updateFilters({ view: 'map', addressTypes: ['villa'] });
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    const allVillas = /c=1&z={z}&tileX={x}&tileY={y}&addressTypes=villa$/;
    service.startMapDraw();
    // The line goes around dots of homes that it will find.
    expect(store.value.mapTilesUrl).toMatch(allVillas);
    service.cancelMapDraw();
    service.updateFilters({ radius: { radius: 1000, centerPoint: inCopenhagen } });
    service.startMapDraw();
    expect(store.value.mapTilesUrl).toMatch(allVillas);
    for (const point of triangle) service.addMapDrawCoordinate(point);
    service.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
    service.setMapDrawCoordinates([]);
    expect(store.value.filters.municipalities).toEqual([]);
    expect(store.value.filters.polygon?.features).toHaveLength(4);

    expect(store.value.filters.radius).toBeUndefined();

    service.deleteMapDraw();
    expect(store.value.filters).toMatchObject({
      municipalities: [{ name: 'Aarhus' }],
      radius: { radius: 1000 },
    });
    expect(store.value.filters.polygon).toBeUndefined();
  });

  it('is as it was before a drawing that is given up, also where it showed a part of another one', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    const draw = () => {
      service.startMapDraw();
      for (const point of triangle) service.addMapDrawCoordinate(point);
      service.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
    };
    service.updateFilters({ view: 'map' });
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    draw();
    const { polygon } = store.value.filters;
    expect(polygon).toBeDefined();
    const found = async () => {
      await until(() => store.value.answered.map !== undefined && !store.value.loading.results);
      return store.value.mapTotalHits.on_market ?? 0;
    };
    const all = await found();
    for (const delta of [0.2, 0.02])
      service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: delta, longitudeDelta: delta });
    await until(() => store.value.loading.results);
    const part = await found();
    expect(part).toBeLessThan(all);
    service.startMapDraw();
    service.cancelMapDraw();
    expect(await found()).toBe(part);

    draw();
    expect(store.value.filters.polygon).not.toBe(polygon);
    service.deleteMapDraw();
    expect(store.value.filters.polygon).toBe(polygon);
  });

  it('loses a drawing that is deleted after another one was given up', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.addSearchTag(aarhus);
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    service.startMapDraw();
    for (const point of triangle) service.addMapDrawCoordinate(point);
    service.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
    expect(store.value.filters.municipalities).toEqual([]);
    service.startMapDraw();
    service.cancelMapDraw();
    service.deleteMapDraw();
    expect(store.value.filters).toMatchObject({ polygon: undefined, municipalities: [{ name: 'Aarhus' }] });
  });

  it('has no pins during a drawing, and has them back when it is given up', async () => {
    const { mobileSearchService: service, mobileSearchStore: store } = await start();
    service.updateFilters({ view: 'map', priceMin: 2_000_000 });
    await until(() => Boolean(store.value.mapResults.on_market?.length));
    service.updateUI({ mapResultsView: 'pins' });
    service.startMapDraw();
    // The map takes the place of the header, and so shows more.
    service.updateMapBboxFromRegion({ ...inCopenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    await rest();
    // The homes are dots, also where they had prices.
    expect(store.value).toMatchObject({ mapResults: { on_market: [] }, ui: { mapResultsView: 'tiles' } });
    service.addMapDrawCoordinate(inCopenhagen);
    service.updateUI({ isMapDrawingFinished: true, isMapDrawing: false });
    // The finger has slipped.
    expect(store.value.ui).toMatchObject({ isMapDrawing: true, isMapDrawingFinished: false });
    service.cancelMapDraw();
    expect(store.value.mapTilesUrl).toContain('priceMin=2000000');
    await until(() => Boolean(store.value.mapResults.on_market?.length));
  });

  it('stands beside the list on a tablet, right from the start', async () => {
    const search = startSearch({ origin: backend.origin, device: TABLET });
    const { mobileSearchService: service, mobileSearchStore: store } = search;
    expect(store.value.filters.view).toBe('map');
    await until(() => Boolean(store.value.listResults.on_market?.length));
    expect(store.value.mapResults.on_market?.flat()).toHaveLength(
      store.value.listResults.on_market?.length ?? 0,
    );
    expect(await asked()).toContain('/search/map/cases');
    expect(await asked()).not.toContain('/search/list/cases');

    // "Se boliger" on the start page asks for the list, and both go on showing the same homes.
    service.updateFilters({ view: 'list', priceMax: 2_000_000 });
    expect(store.value.mapTilesUrl).toContain('priceMax=2000000');
  });

  it('fills the list beside it again after a look at homes that come soon, and the other way round', async () => {
    const search = startSearch({ origin: backend.origin, device: TABLET });
    const { mobileSearchService: service, mobileSearchStore: store } = search;
    for (const scope of ['on_market', 'preview', 'on_market', 'preview'] as const) {
      service.updateFilters(scope === 'preview' ? { scope, view: 'list' } : { scope });
      await until(() => Boolean(store.value.listResults[scope]?.length) && !store.value.isListElsewhere);
    }
  });
});

const triangle = [inCopenhagen, { latitude: 55.7, longitude: 12.5683 }, { latitude: 55.7, longitude: 12.6 }];

async function start() {
  const search = startSearch({
    origin: backend.origin,
    more: () =>
      require('@/platform/reachability/reachability') as typeof import('@/platform/reachability/reachability'),
  });
  await isListed(search.mobileSearchStore);
  return search;
}

type Store = ReturnType<typeof startSearch>['mobileSearchStore'];

async function isListed(store: Store) {
  await rest(5);
  await until(() => !store.value.loading.results);
}

function rest(timeMs = 400) {
  return new Promise((resolve) => setTimeout(resolve, timeMs));
}

async function asked() {
  return (await backend.requests()).map(({ path }) => path);
}
