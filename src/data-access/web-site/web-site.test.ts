import { firstValueFrom, lastValueFrom, map, type Observable, toArray } from 'rxjs';
import type { ZipCode } from '@/api-client/records/location';
import { settings } from '@/settings';
import { reset, setEntities } from '@/state/entity-store';
import { settled } from '../../../sample-backend/settled-for-tests';
import { bannerSystemService } from './banner-system/banner-system-service';
import { citiesService } from './cities/cities-service';
import { facebookConversionsApiService } from './conversion-reporting/facebook-conversions-api-service';
import { InternetConnectionTechnology, toInternetConnections } from './internet/internet-connections';
import { internetQuery } from './internet/internet-query';
import { internetService } from './internet/internet-service';
import { locationsService } from './locations/locations-service';
import { municipalitiesQuery } from './municipalities/municipalities-query';
import { municipalitiesService } from './municipalities/municipalities-service';
import { navigationQuery } from './navigation/navigation-query';
import { navigationService } from './navigation/navigation-service';
import { newsService } from './news/news-service';
import { newsStore } from './news/news-store';
import { mailchimpService } from './newsletter/mailchimp-service';
import { mailchimpStore, NewsletterSignupStatus } from './newsletter/mailchimp-store';
import { provincesService } from './provinces/provinces-service';
import { provincesStore } from './provinces/provinces-store';
import { radonQuery } from './radon/radon-query';
import { radonService } from './radon/radon-service';
import { realtorsService } from './realtors/realtors-service';
import { realtorsStore } from './realtors/realtors-store';
import { regionsQuery } from './regions/regions-query';
import { regionsService } from './regions/regions-service';
import { sitemapsService } from './sitemaps/sitemaps-service';
import { sparEnergiQuery } from './spar-energi/spar-energi-query';
import { sparEnergiService } from './spar-energi/spar-energi-service';
import { sparEnergiStore } from './spar-energi/spar-energi-store';
import { groupZipCodes } from './zip-codes/group-zip-codes';
import { zipCodesService } from './zip-codes/zip-codes-service';
import { zipCodesStore } from './zip-codes/zip-codes-store';

/** The services that only the web site uses, against answers by path. A path without an answer fails. */

const answers = new Map<string, unknown>();
const asked: { url: string; body?: string }[] = [];
jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
  const url = String(input);
  asked.push({ url, body: init?.body?.toString() });
  const [, answer] = [...answers].find(([path]) => url.includes(path)) ?? [];
  if (answer === undefined) return new Response('{}', { status: 500 });
  return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
});
const consoles = (['log', 'warn', 'error'] as const).map((level) =>
  jest.spyOn(console, level).mockImplementation(() => {}),
);

beforeEach(() => {
  answers.clear();
  asked.length = 0;
  for (const spy of consoles) spy.mockClear();
});

const copenhagen: ZipCode[] = [
  { zipCode: 1050, name: 'København K', group: '1000-1499' },
  { zipCode: 1499, name: 'København K', group: '1000-1499' },
  { zipCode: 5000, name: 'Odense C' },
  { zipCode: 1000, name: 'København K', group: '1000-1499' },
];

it('tries the zip codes again after a failure, then keeps them', async () => {
  zipCodesStore.update(reset());
  zipCodesService.load();
  await settled();
  answers.set('/zip_codes', { zipCodes: copenhagen });
  zipCodesService.load();
  await settled();
  zipCodesService.load();
  expect(asked).toHaveLength(2);
  expect(await firstValueFrom(citiesService.fetchCities())).toEqual([
    'København K',
    'København K',
    'København K',
    'Odense C',
  ]);
});

const sitemap = '<?xml version="1.0" encoding="UTF-8"?><sitemapindex/>';

it.each<[string, string, unknown, () => Observable<unknown>]>([
  ['a sitemap', '/sitemap/index', sitemap, () => sitemapsService.fetchSitemapIndex()],
  [
    'names that elsewhere hold something else',
    '/locations/slug',
    { cities: { aarhus: 'Aarhus' }, roads: null },
    () => locationsService.findNamesFromSlugs({ cities: ['aarhus'] }).pipe(map(({ data }) => data)),
  ],
])('hands %s on as it came', async (_, path, answer, fetchIt) => {
  answers.set(path, answer);
  await expect(firstValueFrom(fetchIt())).resolves.toEqual(answer);
});

it.each([
  [1000, 1499],
  ['1000-1499', 1499],
  [5000, 5000],
  [9999, undefined],
])('finds the district of %s under %s', (value, found) => {
  zipCodesStore.update(setEntities(copenhagen));
  expect(zipCodesService.getByZipCode(value)?.zipCode).toBe(found);
});

it('shows a district once, in the place of its highest zip code', () => {
  expect(groupZipCodes(copenhagen).map(({ zipCode }) => zipCode)).toEqual([1499, 5000]);
});

it('keeps the plans of the first address for the whole municipality', async () => {
  answers.set('/municipalities/a/plans', [{ type: 'local', status: 'adopted' }]);
  answers.set('/municipalities', { municipalities: [{ municipalityCode: 461, name: 'Odense' }] });
  municipalitiesService.load();
  await settled();
  for (const [code, addressID] of [
    [461, 'a'],
    [461, 'b'],
    [999, 'a'],
  ] as const) {
    municipalitiesService.loadPlans(code, addressID);
    await settled();
  }
  expect(asked.map(({ url }) => new URL(url).pathname)).toEqual([
    '/municipalities',
    '/municipalities/a/plans',
    '/municipalities/a/plans',
  ]);
  expect(await firstValueFrom(municipalitiesQuery.municipalities$)).toMatchObject([
    { name: 'Odense', plans: [{ type: 'local' }] },
  ]);
});

it('shows the provinces of the last load only, and the regions at once', async () => {
  answers.set('/provinces', { provinces: [{ provinceCode: 1, name: 'Fyn' }] });
  provincesService.load();
  provincesService.load();
  expect(provincesStore.value.isLoading).toBe(true);
  await settled();
  expect(provincesStore.value).toMatchObject({ isLoading: false, entities: { size: 1 } });

  regionsService.load();
  expect(regionsQuery.getRegions().map(({ slug }) => slug)).toContain('region-sjaelland');
});

it('draws a banner once for all readers, and has one to show when none comes', async () => {
  const fallback = firstValueFrom(bannerSystemService.fetchBanner());
  bannerSystemService.fetchBanner();
  expect((await fallback).bannerID).toBe('fallback');
  expect(asked).toHaveLength(1);

  answers.set('/banner', { bannerID: 'summer' });
  bannerSystemService.reset();
  bannerSystemService.fetchBanner();
  await settled();
  expect((await firstValueFrom(bannerSystemService.fetchBanner())).bannerID).toBe('summer');
});

it('reports a conversion without its token in the log, and refuses one without a name', async () => {
  const token = 'secret-token';
  const before = { ...settings };
  Object.assign(settings, { facebookGraphHost: 'graph.test', facebookPixelAccessToken: token });
  answers.set('graph.test', {});
  expect(await firstValueFrom(facebookConversionsApiService.sendEvents('Lead'))).toBe(true);
  expect(() => facebookConversionsApiService.sendEvents('  ')).toThrow('event_name is required');
  Object.assign(settings, before);

  expect(asked).toHaveLength(1);
  expect(asked[0]?.url).toContain(token);
  expect(JSON.parse(asked[0]?.body ?? '')).toEqual({
    data: [
      {
        event_name: 'Lead',
        action_source: 'website',
        event_id: expect.stringMatching(/^[\da-f-]{36}$/),
        event_time: expect.any(Number),
        user_data: { client_ip_address: '0.0.0.0' },
      },
    ],
  });
  expect(JSON.stringify(consoles.map(({ mock }) => mock.calls))).not.toContain(token);
});

it('reads the broadband of an entrance, and asks again only after a failure', async () => {
  internetService.load('e1');
  internetService.load('e1');
  await settled();
  expect(asked).toHaveLength(1);
  const fiber = {
    teknologi: 'FIBER og Kabel-tv',
    download_udt_privat_mbits: 1000,
    upload_udt_privat_mbits: 500,
  };
  answers.set('/api/tjekditnet?entryAddressID=e1', { daekninger: [{}, { daekning: [fiber] }] });
  internetService.load('e1');
  await settled();
  const speeds = { downloadSpeed: 1000, uploadSpeed: 500 };
  expect(await firstValueFrom(internetQuery.selectByEntryAddressID('e1'))).toEqual([
    { technology: InternetConnectionTechnology.Fiber, ...speeds },
    { technology: InternetConnectionTechnology.Cobber },
    { technology: InternetConnectionTechnology.Cable, ...speeds },
    { technology: InternetConnectionTechnology.Wireless },
  ]);
  expect(toInternetConnections({ daekninger: [] })).toHaveLength(4);
});

it('asks for each place once by its slug', async () => {
  answers.set('/locations/slug', {});
  await lastValueFrom(locationsService.findNamesFromSlugs({ places: ['noerrebro', 'noerrebro'] }));
  expect(new URL(asked[0]?.url ?? '').search).toBe('?placeNames=noerrebro');
});

describe('the newsletter', () => {
  const reader = { email: 'anna+hus@mail.example', name: 'Anna Ø' };

  it.each([
    [
      { result: 'success', msg: 'Tak' },
      { status: NewsletterSignupStatus.Success, error: null, result: 'Tak' },
    ],
    [
      { result: 'error', msg: 'Findes' },
      { status: NewsletterSignupStatus.Error, error: 'Findes' },
    ],
    [{}, { status: NewsletterSignupStatus.Error, error: '' }],
  ])('tells how a sign-up went: %j', async (answer, outcome) => {
    answers.set('api/newsletter', answer);
    mailchimpService.signup(reader);
    expect(mailchimpStore.value.status).toBe(NewsletterSignupStatus.Loading);
    await settled();
    expect(mailchimpStore.value).toMatchObject(outcome);
    expect(JSON.parse(asked[0]?.body ?? '').url).toMatch(
      /\/subscribe\/post-json\?u=\w+&id=\w+&MERGE0=anna%2Bhus%40mail\.example&MERGE1=Anna%20%C3%98$/,
    );
  });
});

it('loads a menu until it has come once', async () => {
  navigationService.loadHeaderNavigation();
  await settled();
  answers.set('/wp_navigation_top.json', { items: [{ ID: 1, menu_item_parent: '0', title: 'Nyheder' }] });
  navigationService.loadHeaderNavigation();
  await settled();
  navigationService.loadHeaderNavigation();
  expect(asked).toHaveLength(2);
  expect(await firstValueFrom(navigationQuery.headerNavigation$)).toMatchObject({
    items: [{ menuItemParent: '0', title: 'Nyheder' }],
  });
});

it('loads the news that are chosen at the time, and none when they are broken', async () => {
  const article = { title: 'Renten falder', images: { large: 'a.webp' }, link: '/a', excerpt: '' };
  answers.set('/wp_news_popular.json', [{ ...article, timestamp: '86400000' }]);
  answers.set('/wp_news_latest_20.json', [{ title: 'Uden billede' }]);
  newsService.setIncreaseListLenght(true);
  newsService.setFilter('popular');
  newsService.load();
  await settled();
  expect(newsStore.value.articles).toMatchObject([{ date: new Date('1970-01-02'), tags: [] }]);
  newsService.setFilter('latest');
  newsService.load();
  await settled();
  expect(newsStore.value).toMatchObject({ articles: [], isLoading: false });
});

it.each([
  ['3', 3],
  ['', -1],
  ['ukendt', -1],
  [undefined, -1],
])('rates the radon of a place that answers "%s" with %d', async (answer, rating) => {
  const addressID = `radon ${answer}`;
  if (answer !== undefined) answers.set('/radonklassebylonlat', answer);
  radonService.fetchRating({ addressID, coordinates: { lon: 10.4, lat: 55.4 } });
  await settled();
  radonService.fetchRating({ addressID });
  expect(await firstValueFrom(radonQuery.selectRatingByAddressID(addressID))).toBe(rating);
  expect(asked).toHaveLength(1);
});

it('holds the latest energy recommendation of a public address', async () => {
  const told: (string | undefined)[] = [];
  const listening = sparEnergiQuery.energyLabelRecommendation$.subscribe((held) =>
    told.push(held?.addressID),
  );
  answers.set('/address/a/', { energyLabelCurrent: 'd', energyLabelRecommended: 'b', savings: 1 });
  sparEnergiService.load({ addressID: 'a', isPublic: false });
  expect(asked).toEqual([]);
  sparEnergiService.load({ addressID: 'a', isPublic: true });
  await settled();
  sparEnergiService.load({ addressID: 'a', isPublic: true });
  sparEnergiService.load({ addressID: 'b', isPublic: true });
  await settled();
  expect(sparEnergiStore.value.isLoading).toBe(false);
  expect(sparEnergiStore.getEntity('a')).toMatchObject({ currentEnergyLabel: 'D', newEnergyLabel: 'B' });
  expect(told).toEqual([undefined, 'a']);
  listening.unsubscribe();
});

describe('a realtor', () => {
  it('comes with its number of open cases, or as null with the reason in the store', async () => {
    answers.set('/realtors/r1/count', 7);
    answers.set('/realtors/r1', { realtorID: 'r1', slug: 'hus-og-have#2' });
    const found = await lastValueFrom(realtorsService.fetch('r1').pipe(toArray()));
    expect(found).toMatchObject([{ slug: 'hus-og-have', openCasesCount: 7 }]);

    answers.set('/realtors/r2/count', 1);
    expect(await firstValueFrom(realtorsService.fetch('r2'))).toBeNull();
    expect(realtorsStore.value).toMatchObject({
      activeId: 'r1',
      loading: false,
      error: 'Failed to fetch realtor with ID "r2"',
    });
  });

  it.each([
    ['hus-5d0f4b1e7c524a869b3d2e61c8f0a974', '5d0f4b1e-7c52-4a86-9b3d-2e61c8f0a974'],
    ['hus-5d0f4b1e-7c52-4a86-9b3d-2e61c8f0a974', null],
    [undefined, null],
  ])('of the slug %s has the id %s', (slug, realtorID) => {
    expect(realtorsService.extractIDfromSlug(slug)).toBe(realtorID);
  });
});
