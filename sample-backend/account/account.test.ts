import type { UserNotification } from '@/api-client/records/notification';
import { dateText, dayFrom } from '../records/days';
import { createServer } from '../server';
import { createWorld } from '../world/create-world';
import type { Home } from '../world/world';
import { newsAboutHome } from './home-news';
import { newsAboutSearch } from './search-news';

const world = createWorld();
let server: Awaited<ReturnType<typeof createServer>>;
let token: string;

beforeAll(async () => {
  server = await createServer({ port: 0, host: '127.0.0.1', world });
  await ask('PUT', '/control/news', { delayMs: 0 });
});

afterAll(() => server.close());

let accountCount = 0;

beforeEach(async () => {
  const [email, password] = [`ida${accountCount++}@mail.example`, 'hemmelig1'];
  await ask('POST', '/control/accounts', { email, password });
  const answer = await fetch(`${server.listeningOrigin}/identity`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': 'AWSCognitoIdentityProviderService.InitiateAuth',
    },
    body: JSON.stringify({
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: email, PASSWORD: password },
      ClientId: 'app',
    }),
  });
  token = (await answer.json()).AuthenticationResult.AccessToken;
});

function ask(method: string, path: string, body?: unknown) {
  return fetch(server.listeningOrigin + path, {
    method,
    headers: {
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(body !== undefined && { 'Content-Type': 'application/json' }),
    },
    body: JSON.stringify(body),
  });
}

const read = async (path: string) => (await ask('GET', path)).json();

function homeWhere(isWanted: (home: Home) => boolean) {
  const home = world.homes.find(isWanted);
  if (!home) throw new Error('The sample homes lack one of this kind');
  return home;
}

const forSale = () => homeWhere(({ status }) => status === 'forSale');
const sold = () => homeWhere(({ status, sale }) => status === 'sold' && sale !== undefined);

it.each([
  ['GET', '/user/profile'],
  ['GET', '/user/notifications'],
  ['PUT', `/user/addresses/${sold().addressID}/favorite`],
])('refuses %s %s without a sign-in', async (method, path) => {
  token = 'made.up.token';
  expect((await ask(method, path)).status).toBe(401);
});

it('keeps saved homes apart for each account, the latest first', async () => {
  const preview = homeWhere(({ previewID }) => previewID !== undefined);
  await ask('PUT', `/user/addresses/${sold().addressID}/favorite`);
  await ask('PUT', `/user/addresses/${forSale().addressID}/favorite`);
  await ask('PUT', `/user/addresses/${forSale().addressID}/favorite`);
  await ask('PUT', `/user/previews/${preview.previewID}/favorite`);
  await ask('PUT', `/user/addresses/${sold().addressID}/favorite/data`, { note: 'Stor have' });

  expect(await read('/user/favorites/ids')).toEqual({
    addressIDs: [sold().addressID, forSale().addressID],
    previewIDs: [preview.previewID],
  });
  const { favorites, totalHits } = await read('/user/favorites/v2?sortBy=createdAt&sortAscending=false');
  expect(totalHits).toBe(3);
  expect(favorites).toMatchObject([
    { preview: { previewID: preview.previewID } },
    { address: { addressID: forSale().addressID, cases: [{ caseID: forSale().caseID, status: 'open' }] } },
    { address: { addressID: sold().addressID }, note: 'Stor have' },
  ]);
  expect(favorites[2].address).not.toHaveProperty('cases');
  expect((await read('/user/favorites/v2?page=2&per_page=2')).favorites).toHaveLength(1);
  expect(await read('/user/favorites/v2?sold=true')).toMatchObject({ totalHits: 1 });

  await ask('DELETE', `/user/addresses/${sold().addressID}/favorite`);
  expect((await read('/user/favorites/ids')).addressIDs).toEqual([forSale().addressID]);
});

it('keeps places, searches, consent and devices', async () => {
  const place = { name: 'Arbejde|Havnegade 1', location: { lat: 55.7, lon: 12.5, type: 'EPSG4326' } };
  const { userPointOfInterest } = await (await ask('POST', '/user/points_of_interest', place)).json();
  expect(await read('/user/points_of_interest')).toEqual({
    userPointsOfInterest: [{ ...place, userPointOfInterestID: userPointOfInterest.userPointOfInterestID }],
  });

  const search = {
    searchID: '',
    query: { scope: 'ON_MARKET', cities: ['Odense'] },
    metadata: { name: 'Fyn' },
  };
  const { searchID } = await (await ask('POST', '/user/searches', search)).json();
  await ask('PUT', `/user/searches/${searchID}`, { ...search, metadata: { name: 'Odense' } });
  expect((await read('/user/searches?per_page=1000')).searches).toMatchObject([
    { searchID, query: search.query, metadata: { name: 'Odense' } },
  ]);
  await ask('DELETE', `/user/searches/${searchID}`);
  expect(await read('/user/searches')).toEqual({ searches: [] });

  await ask('PUT', '/user/profile', { consent: { favorites: true, searches: false } });
  expect(await read('/user/profile')).toMatchObject({ consent: { favorites: true, searches: false } });

  // The app counts on exactly these.
  expect((await ask('PUT', '/user/token', { token: 'device' })).status).toBe(200);
  expect((await ask('DELETE', '/user/token', { token: 'device' })).status).toBe(204);
});

describe('news', () => {
  const readNews = async (): Promise<UserNotification[]> => (await read('/user/notifications')).notifications;
  const consent = { favorites: true, searches: true };

  it('tells what happened to saved homes, once there is consent', async () => {
    const reduced = homeWhere(({ lastPriceDropDaysAgo }) => lastPriceDropDaysAgo === 2);
    await ask('PUT', `/user/addresses/${reduced.addressID}/favorite`);
    const soldLately = homeWhere(({ status, sale }) => status === 'sold' && (sale?.daysAgo ?? 99) < 14);
    await ask('PUT', `/user/addresses/${soldLately.addressID}/favorite`);
    expect(await readNews()).toEqual([]);

    await ask('PUT', '/user/profile', { consent });
    const homes = (await readNews()).flatMap(({ favoriteAddresses = [] }) => favoriteAddresses);
    const events = homes.flatMap(({ events }) => events);
    // It was sold before it was saved.
    expect(events.filter(({ type }) => type === 'registered')).toEqual([]);
    const aMonthAgo = dateText(dayFrom(world.today, -30));
    expect(newsAboutHome(soldLately, aMonthAgo, world)).toMatchObject([
      { event: { type: 'registered', registeredPrice: soldLately.sale?.price } },
    ]);
    const change = events.find((event) => event.type === 'price_change');
    expect(change?.priceCash).toBe(reduced.price);
    expect(change?.originalPrice).toBeGreaterThan(reduced.price);

    for (const { notificationID } of events)
      await ask('POST', `/user/notifications/${notificationID}/viewed`);
    const unread = (await readNews()).flatMap(({ favoriteAddresses = [] }) =>
      favoriteAddresses.map(({ newNotificationsAmount }) => newNotificationsAmount),
    );
    expect(Math.max(...unread)).toBe(0);
  });

  it('tells of a saved home that has left the market', async () => {
    await ask('PUT', '/user/profile', { consent });
    const { addressID } = forSale();
    await ask('PUT', `/user/addresses/${addressID}/favorite`);
    await ask('POST', '/control/off-market', { addressID });

    const [home] = (await readNews()).flatMap(({ favoriteAddresses = [] }) => favoriteAddresses);
    expect(home).toMatchObject({ address: { addressID }, events: [{ type: 'off_market' }] });
    expect((await read('/user/favorites/v2')).favorites[0].address).not.toHaveProperty('cases');
    await ask('POST', '/control/reset');
    expect((await read('/user/favorites/v2')).favorites[0].address.cases).toHaveLength(1);
  });

  it('finds new homes for a saved search, and only such that meet it', async () => {
    await ask('PUT', '/user/profile', { consent });
    const query = { scope: 'ON_MARKET', provinces: ['Fyn'], addressTypes: ['villa'], priceMax: 3_000_000 };
    await ask('POST', '/user/searches', { query, metadata: { name: 'Fynsk villa' } });

    const [day] = await readNews();
    const [news] = day?.savedSearches ?? [];
    expect(news?.savedSearchName).toBe('Fynsk villa');
    const path = `/user/notifications/saved-search/${news?.savedSearchID}/${day?.date}`;
    const { isNew, priceChanges, previews } = await read(path);
    expect([isNew.length, priceChanges.length, previews.length]).toEqual([
      news?.newCases,
      news?.priceChanges,
      news?.casePreviews,
    ]);
    for (const { caseID } of [...isNew, ...priceChanges]) {
      const home = world.homeByCaseID(caseID);
      expect(home).toMatchObject({ status: 'forSale', addressType: 'villa' });
      expect(home?.road.town.municipality.province).toBe('Fyn');
      expect(home?.price).toBeLessThanOrEqual(3_000_000);
    }

    expect(news?.newNotificationsAmount).toBeGreaterThan(0);
    await ask('POST', `${path}/viewed`);
    expect((await readNews())[0]?.savedSearches?.[0]?.newNotificationsAmount).toBe(0);
  });
});

it('tells the news of a search on the days on which it happened', () => {
  const news = newsAboutSearch({ query: { provinces: ['Fyn'] } }, world);
  expect([...news.keys()]).toEqual([0, 1, 2, 3].map((daysAgo) => dateText(dayFrom(world.today, -daysAgo))));
  const [, ofYesterday] = [...news.values()];
  const daysAgo = [
    ...(ofYesterday?.isNew ?? []).map(({ daysOnMarket }) => daysOnMarket),
    ...(ofYesterday?.priceChanges ?? []).map(({ lastPriceDropDaysAgo }) => lastPriceDropDaysAgo),
  ];
  expect(new Set(daysAgo)).toEqual(new Set([1]));
});

it('tells of as many new homes as the start page counts, also where weeks are quiet', () => {
  const names = world.municipalities.map(({ name }) => name);
  const told = names.map((name) => {
    const news = newsAboutSearch({ query: { municipalities: [name], addressTypes: ['condo'] } }, world);
    return [name, [...news.values()].flatMap(({ isNew }) => isNew).length];
  });
  const counted = names.map((name) => {
    const isNew = ({ status, addressType, daysOnMarket, road }: Home) =>
      status === 'forSale' &&
      addressType === 'condo' &&
      daysOnMarket <= 3 &&
      road.town.municipality.name === name;
    return [name, world.homes.filter(isNew).length];
  });
  expect(told).toEqual(counted);
});

it('forgets a deleted account and closes its door', async () => {
  expect((await ask('DELETE', '/user/profile')).ok).toBe(true);
  expect((await ask('GET', '/user/profile')).status).toBe(401);
});
