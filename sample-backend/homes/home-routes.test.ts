import fastify from 'fastify';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { CasePreviewsPage, CasesPage } from '@/api-client/records/search-page';
import { timelineOf } from '../records/home-history';
import { marketSeries } from '../records/market-statistics';
import { createWorld } from '../world/create-world';
import type { Home } from '../world/world';
import { registerHomeRoutes } from './register-home-routes';

const world = createWorld();
const server = fastify({ routerOptions: { maxParamLength: 500 } });
let origin = '';

beforeAll(async () => {
  registerHomeRoutes(server, world);
  origin = await server.listen({ port: 0, host: '127.0.0.1' });
});
afterAll(() => server.close());

async function get<Answer>(path: string, query: Record<string, string | string[]> = {}): Promise<Answer> {
  const parameters = Object.entries(query).flatMap(([name, values]) =>
    [values].flat().map((value) => [name, value]),
  );
  const answer = await fetch(`${origin}${path}?${new URLSearchParams(parameters)}`);
  expect(answer.status).toBe(200);
  return answer.json();
}

function metresBetween(home: Home, latitude: number, longitude: number) {
  const east = (home.longitude - longitude) * 111_320 * Math.cos((latitude * Math.PI) / 180);
  return Math.hypot(east, (home.latitude - latitude) * 111_320);
}

/** One of many with this name. */
const skolevej = world.homes.find(
  ({ status, road }) => status === 'forSale' && road.name === 'Skolevej',
)?.road;
const inAarhus = ({ road }: Home) => road.town.municipality.name === 'Aarhus';

describe('a search for homes for sale', () => {
  it.each<[string, Record<string, string | string[]>, (home: Home) => boolean]>([
    ['without filters', {}, () => true],
    [
      'by price and size',
      { priceMin: '2000000', priceMax: '3000000', areaMin: '120', numberOfRoomsMax: '4' },
      (home) => home.price >= 2e6 && home.price <= 3e6 && home.livingArea >= 120 && home.rooms <= 4,
    ],
    [
      'by kind and energy label',
      { addressTypes: 'condo,terraced house', energyLabels: 'A,B' },
      (home) =>
        ['condo', 'terraced house'].includes(home.addressType) && /^[AB]/.test(home.energyLabel ?? ''),
    ],
    ['by a municipality in its old spelling', { municipalities: 'Århus' }, inAarhus],
    [
      'by two places that have nothing in common',
      { provinces: 'Bornholm', cities: 'Skagen' },
      ({ road }) => road.town.municipality.name === 'Bornholm' || road.town.name === 'Skagen',
    ],
    [
      'by a range of zip codes',
      { zipCodes: '1050' },
      ({ road }) => road.zipCode >= 1050 && road.zipCode <= 1473,
    ],
    [
      'by a place and its municipality',
      { placeNames: 'Vesterbro', municipalities: 'København' },
      ({ road }) => road.town.name === 'Vesterbro',
    ],
    [
      'by a road in one town',
      { roads: `Skolevej, ${skolevej?.zipCode} ${skolevej?.town.zip.name}` },
      ({ road }) => road === skolevej,
    ],
    [
      'around a position',
      { radius: '5000|10.203921,56.162939' },
      (home) => metresBetween(home, 56.162939, 10.203921) <= 5000,
    ],
    [
      'in a drawn triangle, as far as the map shows it',
      { polygon: '10.0,56.0|10.4,56.0|10.0,56.4|10.0,56.0', bbox: '10.1,55,12,58' },
      ({ longitude, latitude }) =>
        longitude >= 10.1 && latitude >= 56 && longitude - 10 + (latitude - 56) <= 0.4,
    ],
    [
      'with an open house and a fresh price drop',
      { filterOpenHouse: 'true', lastPriceDropAtMax: '30' },
      (home) => home.openHouseInDays !== undefined && (home.lastPriceDropDaysAgo ?? 99) <= 30,
    ],
    ['with a balcony left open', { balcony: 'false', municipalities: 'Aarhus' }, inAarhus],
  ])('%s finds what a look at every home finds', async (_, query, matches) => {
    const expected = world.homes.filter((home) => home.status === 'forSale' && matches(home));
    const { totalHits, cases = [] } = await get<CasesPage>('/search/list/cases', {
      ...query,
      per_page: '1000',
    });

    expect(expected.length).toBeGreaterThan(0);
    expect(totalHits).toBe(expected.length);
    expect(cases).toHaveLength(Math.min(expected.length, 1000));
    const ids = new Set(expected.map(({ caseID }) => caseID));
    expect(cases.filter(({ caseID }) => !ids.has(caseID))).toEqual([]);
  });

  it('finds every home of a place within the box of the place', async () => {
    const place = { municipalities: 'Odense' };
    const box = await get<number[]>('/bbox', place);
    const { totalHits } = await get<CasesPage>('/search/list/cases', place);
    expect(await get<CasesPage>('/search/map/cases', { ...place, bbox: box.join() })).toMatchObject({
      totalHits,
    });
  });

  it('gives the whole island for a place that has it to itself, though its town is small', async () => {
    const [west = 0, south = 0, east = 0, north = 0] = await get<number[]>('/bbox', {
      municipalities: 'Samsø',
    });
    expect([east - west, north - south].every((degrees) => degrees > 0.15 && degrees < 0.3)).toBe(true);
  });

  it('begins with the newest homes', async () => {
    const { cases = [] } = await get<CasesPage>('/search/list/cases');
    const { previews = [] } = await get<CasePreviewsPage>('/search/list/previews');
    expect(cases[0]?.timeOnMarket?.total?.days).toBe(0);
    expect(world.homeByPreviewID(previews[0]?.previewID ?? '')?.daysOnMarket).toBe(0);
  });

  it.each(['price', 'numRooms', 'totalTimeOnMarket', 'address'])(
    'sorted by %s gives every home once over all pages, also backwards',
    async (sortBy) => {
      const list = async (sortAscending: string, page: number, perPage: number) => {
        const query = { municipalities: 'Horsens', sortBy, sortAscending };
        const paging = { page: String(page), per_page: String(perPage) };
        const { cases = [] } = await get<CasesPage>('/search/list/cases', { ...query, ...paging });
        return cases.map(({ caseID }) => caseID);
      };
      const all = await list('true', 1, 1000);
      const pages: string[] = [];
      for (let page = 1; page <= Math.ceil(all.length / 20); page++)
        pages.push(...(await list('true', page, 20)));

      expect(new Set(pages).size).toBe(all.length);
      expect(pages).toEqual(all);
      expect(await list('false', 1, 1000)).toEqual([...all].reverse());
    },
  );

  it('sorts by the monthly payment that the page of a home shows', async () => {
    const query = { municipalities: 'Horsens', addressTypes: 'villa', sortBy: 'monthlyExpense' };
    const { cases = [] } = await get<CasesPage>('/search/list/cases', { ...query, sortAscending: 'true' });
    const payments = cases.map(({ realEstate }) => realEstate?.grossMortgage ?? Number.NaN);
    expect(payments.length).toBeGreaterThan(10);
    expect(payments).toEqual(payments.toSorted((one, other) => one - other));
  });

  it('sorts by the distance from a point', async () => {
    const query = { sortBy: 'distance', sortAscending: 'true', sortByDistanceCenter: ['9.472', '55.491'] };
    const { cases = [] } = await get<CasesPage>('/search/cases', query);
    const distances = cases.map(({ caseID }) => {
      const home = world.homeByCaseID(caseID);
      return home ? metresBetween(home, 55.491, 9.472) : Number.NaN;
    });
    expect(distances).toEqual([...distances].sort((one, other) => one - other));
    expect(distances[0]).toBeLessThan(1000);
  });
});

it('finds a sold home by each of its sales, with the price and the day of that one', async () => {
  type Sold = { addresses?: Address[]; totalHits: number };
  const soldIn = async (yearSoldFrom: string, yearSoldTo: string) => {
    const query = { municipalities: 'Samsø', yearSoldFrom, yearSoldTo, per_page: '1000' };
    const { addresses = [] } = await get<Sold>('/search/list/addresses', query);
    return new Map(addresses.map(({ addressID, registrations }) => [addressID, registrations?.[0]]));
  };
  const homes = world.homes.filter(
    ({ status, road }) => status === 'sold' && road.town.municipality.name === 'Samsø',
  );
  const found = [await soldIn('2010', '2014'), await soldIn('1992', '2100')] as const;
  for (const { addressID } of homes) {
    const { registrations = [] } = await get<Address>(`/addresses/${addressID}`);
    const inPeriod = registrations.find(({ date = '' }) => date >= '2010' && date < '2015');
    expect(found.map((sales) => sales.get(addressID))).toEqual([inPeriod, registrations[0]]);
  }
  expect(found[0].size).toBeGreaterThan(1);
});

it.each(['/search/list/cases', '/search/list/rentals', '/search/list/addresses', '/search/list/previews'])(
  '%s finds homes for every ready-made search',
  async (path) => {
    const towns = ['Århus', 'Odense', 'Aalborg', 'Esbjerg', 'Randers', 'Horsens', 'Kolding'];
    const searches = [
      { provinces: 'Københavns omegn' },
      ...towns.map((municipalities) => ({ municipalities })),
    ];
    for (const search of searches) {
      expect((await get<CasesPage>(path, search)).totalHits).toBeGreaterThan(10);
    }
  },
);

it('has the three photos of its card for every highlighted home', async () => {
  const { cases = [] } = await get<CasesPage>('/search/cases', { highlighted: 'true', per_page: '1000' });
  const counts = cases.map(({ images = [] }) => images.length);
  expect(counts.length).toBeGreaterThan(100);
  expect(Math.min(...counts)).toBe(3);
});

describe('suggestions', () => {
  it.each([
    'aarh',
    'København',
    'vest',
    '8000',
    '1620',
    'noerre nebel',
    'norrebro',
    'Region Nordjylland',
    'falkoner alle',
    'Skolevej',
    'Klitbakken Hundested',
    'Lolland-Falster',
    'als',
  ])('for "%s" promise as many homes as their search finds', async (text) => {
    const found = await get<LocationSearchResult>('/search/locations/cases', { text });
    const { addresses = [], places = [], ...groups } = found;
    const searches = [
      ...Object.entries(groups).flatMap(([group, hits]) =>
        hits.map(({ name, count }) => ({ query: { [group]: name }, count })),
      ),
      ...places.map(({ name, municipality = '', count }) => ({
        query: { placeNames: name, municipalities: municipality },
        count,
      })),
    ];
    expect(searches.length).toBeGreaterThan(0);
    for (const { query, count } of searches) {
      const { totalHits } = await get<CasesPage>('/search/list/cases', { ...query, per_page: '0' });
      expect({ query, count: totalHits }).toEqual({ query, count });
    }
    for (const { caseID = '' } of addresses) expect(world.homeByCaseID(caseID)).toBeDefined();
  });

  it.each([
    ['vestsjæl', 'Vest- og Sydsjælland'],
    ['vest og syd', 'Vest- og Sydsjælland'],
    ['sønderjylland', 'Sydjylland'],
    ['jylland', 'Nordjylland'],
  ])('find for "%s" the part of the country %s', async (text, name) => {
    const { provinces } = await get<LocationSearchResult>('/search/locations/cases', { text });
    expect(provinces).toContainEqual(expect.objectContaining({ name }));
  });

  it.each(['8700 horsens', 'horsens 87'])('find the postal district for "%s"', async (text) => {
    const { zipCodes } = await get<LocationSearchResult>('/search/locations/cases', { text });
    expect(zipCodes).toMatchObject([{ name: '8700 Horsens' }]);
  });

  it('have a road on which nothing is for sale, but not beside others of its name', async () => {
    const busy = new Set(world.homes.flatMap(({ status, road }) => (status === 'forSale' ? road : [])));
    const isBusyName = (name: string) => [...busy].some((road) => road.name.startsWith(name));
    const quiet = world.roads.find((road) => !busy.has(road) && !isBusyName(road.name));
    const find = async (text = '') =>
      (await get<LocationSearchResult>('/search/locations/cases', { text })).roads;
    expect(await find(quiet?.name)).toContainEqual(expect.objectContaining({ count: 0 }));
    expect((await find('Skolevej'))?.filter(({ count }) => count === 0)).toEqual([]);
  });

  it('lead from a typed address, with or without commas, to that home', async () => {
    const home = world.homes.find(({ status, floor }) => status === 'sold' && floor === undefined);
    const line = `${home?.road.name} ${home?.houseNumber} ${home?.road.zipCode}`;
    const { addresses } = await get<LocationSearchResult>('/search/locations/addresses', { text: line });
    expect(addresses?.map(({ addressID }) => addressID)).toContain(home?.addressID);
  });

  it.each([
    ['Søndergade rosk', /^Søndergade \d+, .*4000 Roskilde$/],
    ['Søndergade 93, 4000', /^Søndergade 93, st\. th, 4000 Roskilde$/],
    ['birkevænget 34 roskilde', /^Birkevænget 34, .*4000 Roskilde$/],
    ['Birkevænget 34, 1.tv', /^Birkevænget 34, 1\. tv, /],
    ['Ny Østergade 44, Vindinge, 4000 Roskilde', /^Ny Østergade 44, 4000 Roskilde$/],
    ['Algade 4', /^Algade 4\d*, /],
  ])('find for "%s" only the addresses that it means', async (text, name) => {
    const { addresses = [] } = await get<LocationSearchResult>('/search/locations/addresses', { text });
    expect(addresses.length).toBeGreaterThan(0);
    for (const address of addresses) expect(address.name).toMatch(name);
  });
});

it('keeps the road of a home that is coming soon to itself', async () => {
  const { previews = [] } = await get<CasePreviewsPage>('/search/previews', { per_page: '1000' });
  const told = previews.filter((preview) => {
    const road = world.homeByPreviewID(preview.previewID)?.road.name ?? '';
    return `${preview.title} ${preview.description}`.includes(road);
  });
  expect(previews).toHaveLength(1000);
  expect(told).toEqual([]);
});

it('tells the same story on the page of a home, in its history and in its address', async () => {
  const home = world.homes.find((candidate) => candidate.priceChangePercentage < -5);
  const record = await get<Case>(`/cases/${home?.caseID}`);
  const events = await get<{ type: string; price?: number; aux?: { difference?: number } }[]>(
    `/addresses/${record.address?.addressID}/timeline`,
  );
  const drop = events.find(({ type }) => type === 'price_change');
  const firstPrice = (drop?.price ?? 0) - (drop?.aux?.difference ?? 0);
  expect(drop?.price).toBe(record.priceCash);
  expect(events).toContainEqual(expect.objectContaining({ type: 'open', price: firstPrice }));
  expect(((record.priceCash ?? 0) / firstPrice - 1) * 100).toBeCloseTo(record.priceChangePercentage ?? 0, 0);
});

it.each(['Lolland', 'Aalborg', 'København'])(
  'tells of %s how long homes were for sale there on average, as their histories do',
  async (locationName) => {
    const sold = world.homes.filter(
      ({ status, addressType, road }) =>
        status === 'sold' && addressType === 'condo' && road.town.municipality.name === locationName,
    );
    const days = sold.slice(0, 300).flatMap((home) => {
      const events = timelineOf(home, world.today).toSorted((one, other) => other.at.localeCompare(one.at));
      const [, closed, open] = events.map(({ type, at }) => ({ type, at: Date.parse(at) }));
      return closed?.type === 'closed' && open ? [(closed.at - open.at) / (24 * 60 * 60 * 1000)] : [];
    });
    const average = days.reduce((sum, count) => sum + count, 0) / days.length;

    const place = { addressType: 'condo', locationType: 'municipality', locationName } as const;
    const period = { from: '2026-01-01', to: '2026-01-31' };
    const [month] = marketSeries({ type: 'sold_time_on_market', ...place, ...period }, world);
    expect(Math.abs((month?.value ?? 0) / average - 1)).toBeLessThan(0.2);
  },
);

it('answers "not found" for a home that does not exist', async () => {
  const { status } = await fetch(`${origin}/cases/00000000-0000-4000-a000-000000000000`);
  expect(status).toBe(404);
});
