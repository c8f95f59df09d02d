import { firstValueFrom, lastValueFrom, Subject, switchMap } from 'rxjs';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { reset } from '@/state/entity-store';
import { settled } from '../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { until } from '../../../sample-backend/until-for-tests';
import { bboxService } from './bbox-service';
import { mapService } from './map-service';
import { mapStore } from './map-store';
import { searchQuery } from './search-query';
import { searchService } from './search-service';
import { searchStore } from './search-store';

let backend: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());
beforeEach(async () => {
  searchStore.update(reset());
  await backend.reset();
});

const inOdense = { municipalities: [{ name: 'Odense' }], perPage: 3 };

it('finds a place by a few letters, and the homes there', async () => {
  const { municipalities } = await firstValueFrom(searchService.searchCasesByLocations('odens'));
  expect(municipalities).toContainEqual(expect.objectContaining({ name: 'Odense' }));
  expect(await firstValueFrom(searchQuery.query$)).toBe('odens');

  const { totalHits, cases } = await firstValueFrom(searchService.searchListCases(inOdense));
  expect(totalHits).toBeGreaterThan(3);
  expect(cases.map(({ address }) => address?.municipality.name)).toEqual(['Odense', 'Odense', 'Odense']);
});

it('answers a repeated search from memory for a while, whichever of the two case searches asks', async () => {
  const first = await firstValueFrom(searchService.searchListCases(inOdense));
  const otherSorting = { sortBy: 'price', sortAscending: false };
  expect(await firstValueFrom(searchService.searchCases(inOdense, otherSorting))).toBe(first);
  await firstValueFrom(searchService.searchListCases({ ...inOdense, page: 2 }));
  expect((await backend.requests()).map(({ path }) => path)).toEqual([
    '/search/list/cases',
    '/search/list/cases',
  ]);

  // What the results page stores of it makes it no younger.
  searchService.upsertSearchResults(inOdense, first.cases, first.totalHits);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  await firstValueFrom(searchService.searchListCases(inOdense));
  clock.mockRestore();
  expect(await backend.requests()).toHaveLength(3);
  // The second page has left the memory meanwhile.
  expect(searchStore.value.entities.size).toBe(1);
});

it('drops an older search for a newer one', async () => {
  await backend.disturb({ path: '/search/list/cases', times: 1, delayMs: 100 });
  const searches$ = new Subject<{ perPage: number }>();
  const results = lastValueFrom(
    searches$.pipe(switchMap((filters) => searchService.searchListCases(filters))),
  );
  searches$.next({ perPage: 1 });
  await until(async () => (await backend.requests()).length > 0);
  searches$.next({ perPage: 2 });
  searches$.complete();
  expect((await results).cases).toHaveLength(2);
  await settled();
  expect([...searchStore.value.entities.keys()]).toEqual(['{"perPage":2}']);
});

it('keeps neither a failed search nor one that found nothing, so that the next one asks again', async () => {
  await backend.disturb({ path: '/search/cases', times: 1, status: 500 });
  await expect(firstValueFrom(searchService.searchCases(inOdense))).rejects.toThrow('500');
  for (const body of [{}, { cases: [], totalHits: 0 }]) {
    await backend.disturb({ path: '/search/cases', times: 1, body });
    expect(await firstValueFrom(searchService.searchCases(inOdense))).toEqual({ totalHits: 0, cases: [] });
  }
  expect((await firstValueFrom(searchService.searchCases(inOdense))).cases).toHaveLength(3);
});

it('searches rentals, sold homes, homes that come soon and realtors', async () => {
  const perPage = { perPage: 2 };
  const { cases } = await firstValueFrom(searchService.searchListRentals(perPage));
  expect(cases).toMatchObject([{ isNew: false }, { isNew: false }]);

  const { addresses } = await firstValueFrom(searchService.searchListAddresses(perPage, true));
  expect(addresses).toMatchObject([{ events: [] }, { events: [] }]);
  await firstValueFrom(searchService.searchListAddresses(perPage, true, true));
  const queries = (await backend.requests()).map(({ query }) => query);
  expect(queries.at(-2)).toHaveProperty('sold', 'true');
  expect(queries.at(-1)).not.toHaveProperty('sold');

  const { previews } = await firstValueFrom(searchService.searchListPreviews(perPage));
  expect(previews).toHaveLength(2);

  const { totalHits, realtors } = await firstValueFrom(
    searchService.searchRealtors({ locationType: 'municipality', locationName: 'Odense' }),
  );
  expect(totalHits).toBe(realtors.length);
  expect(totalHits).toBeGreaterThan(0);
});

it('knows what it found among homes for rent, though the backend may not say so of each', async () => {
  const body = { cases: [{ caseID: 'a', addressType: 'villa', priceCash: 30_000 }], totalHits: 1 };
  await backend.disturb({ path: '/search/list/rentals', times: 1, body });
  const { cases } = await firstValueFrom(searchService.searchListRentals({}));
  expect(cases.map(isForRent)).toEqual([true]);
});

it('puts another home in front of a stored result, and leaves unknown searches alone', () => {
  const listing = (caseID: string) => ({ caseID, addressType: 'villa' as const });
  searchService.updateSearchResults(inOdense, [listing('b')]);
  expect(searchService.getCachedSearch(inOdense)).toBeUndefined();

  searchService.upsertSearchResults(inOdense, [listing('b')], 40);
  searchService.updateSearchResults(inOdense, [listing('b')], listing('a'));
  expect(searchService.getCachedSearch(inOdense)?.result).toEqual({
    totalHits: 2,
    cases: [listing('a'), listing('b')],
  });
});

it('shows the pins of the last answered search on the map, and keeps them when a search fails', async () => {
  const box = await firstValueFrom(bboxService.fetchBbox({ municipalities: new Set(['Odense']) }));
  const { cases } = await firstValueFrom(mapService.searchCases({}, box));
  const pins = await firstValueFrom(mapStore.entities$);
  expect(pins.length).toBeGreaterThan(0);
  expect(pins.map(({ id }) => id)).toEqual(cases?.map(({ caseID }) => caseID));

  const { addresses, totalHits } = await firstValueFrom(mapService.searchSoldAddresses({}, box, 5));
  await backend.disturb({ path: '/search/map/rentals', cut: true });
  await expect(firstValueFrom(mapService.searchRentCases({}, box))).rejects.toThrow('Network Error');
  expect((await firstValueFrom(mapStore.entities$)).map(({ id }) => id)).toEqual(
    addresses?.map(({ addressID }) => addressID),
  );
  expect(mapStore.value.totalHits).toBe(totalHits);

  mapService.clearMapPins();
  expect(mapStore.value).toMatchObject({ totalHits: 0, bbox: undefined, entities: new Map() });
});
