/*
 * Calls the API classes against a stub client and compares the requests that would have gone out,
 * down to the exact URL, headers and body. The stub appends every request to one shared list,
 * which is emptied before each test, so a test sees only its own calls. Written-out cases come
 * first, for the finer points of queries, paths, bodies and refusals. After them a sweep walks
 * over every exported tag and every operation in it, and derives the expected request from the
 * operation's own row.
 */
import type { HttpClient, HttpRequest } from '@/platform/http/http-client';
import type { Operation } from './operations/operation';
import { type OperationName, operations } from './operations/operations';
import type { QueryForm } from './operations/query-parameters';
import { Configuration } from './request/configuration';
import type { BuiltRequest, RequestOptions } from './request/request-options';
import * as tags from './tags';

/**
 * Filled by the stub client below and read by the assertions. It is one array for the whole run,
 * so a test that ran without the reset would also see the calls of those before it.
 */
const sent: HttpRequest[] = [];
/**
 * Only `request` exists here, and the double cast hides that from the compiler: a class that used
 * anything else of the client would fail when the test runs.
 */
const httpClient = {
  request: async (request: HttpRequest) => {
    sent.push(request);
    return { status: 200, headers: {}, data: undefined };
  },
} as unknown as HttpClient;

/**
 * The key in the base headers is expected on every request built with this configuration, whereas
 * the token shows up only where an operation asks for a bearer.
 */
const configuration = new Configuration({
  basePath: 'https://backend.test',
  baseOptions: { headers: { 'X-API-Key': 'key' } },
  // A function rather than a text, as in the real setup. Its result is expected as `Bearer token`.
  accessToken: async () => 'token',
});

function create<Api>(Api: new (...settings: [Configuration, string, HttpClient]) => Api) {
  return new Api(configuration, 'https://elsewhere.test', httpClient);
}

const addresses = create(tags.AddressesApi);
const cases = create(tags.CasesApi);
const previews = create(tags.PreviewsApi);
const promotions = create(tags.PromotionsApi);
const tiles = create(tags.TilesApi);
const users = create(tags.UsersApi);
const zipCodes = create(tags.ZipCodesApi);

beforeEach(() => {
  // Setting the length empties the array in place. The stub holds on to this very array, which is
  // also a constant, so a new one can't take its place.
  sent.length = 0;
});

// Each row holds a title, a call, and the expected URL without its host. The second row shows the
// two ways to write a set: `zipCodes` repeats its key for each value, while `addressTypes` joins
// them into one, with the comma as `%2C` and the space as a plus. Its parameters are given in
// reverse, so the expected order can't come from the caller's record.
it.each<[string, () => Promise<unknown>, string]>([
  ['nothing', () => cases.searchCases(), '/search/cases'],
  [
    'sets, numbers and flags in the order of the operation',
    () =>
      cases.searchCases({
        sortBy: 'price',
        sortAscending: true,
        page: 1,
        perPage: 50,
        priceMax: 3_000_000,
        addressTypes: new Set(['villa', 'terraced house'] as const),
        zipCodes: new Set(['8000', '8200']),
      }),
    '/search/cases?zipCodes=8000&zipCodes=8200&addressTypes=villa%2Cterraced+house&priceMax=3000000' +
      '&per_page=50&page=1&sortAscending=true&sortBy=price',
  ],
  [
    'empty sets, of which only a joined one leaves its key',
    () => cases.searchCases({ zipCodes: new Set(), addressTypes: new Set(), multiPolygon: [] }),
    '/search/cases?addressTypes=',
  ],
  [
    'zero, false and empty texts, but no empty polygon',
    () => cases.searchListCases({ floorMax: 0, balcony: false, freeText: '', multiPolygon: '' }),
    '/search/list/cases?floorMax=0&freeText=&balcony=false',
  ],
  [
    'a date as its day in UTC, and a text as it stands',
    () =>
      cases.searchCases({ yearSoldMin: new Date('2024-01-31T23:30:00-03:00'), yearSoldMax: '2024-06-30' }),
    '/search/cases?yearSoldMin=2024-02-01&yearSoldMax=2024-06-30',
  ],
  [
    'several drawn areas',
    () => cases.searchMapCases({ multiPolygon: ['9,55|10,56', '12,55'], bbox: [9, 55, 9, 56.5] }),
    '/search/map/cases?bbox=9%2C55%2C9%2C56.5&multiPolygon=9%2C55%7C10%2C56&multiPolygon=12%2C55',
  ],
  [
    'text with every character that forms and paths write in their own way',
    () => cases.searchCasesByLocations({ text: "Ærø (syd) + 'A~B'!*-._" }),
    '/search/locations/cases?text=%C3%86r%C3%B8+%28syd%29+%2B+%27A%7EB%27%21*-._',
  ],
  [
    'half of an emoji',
    () => cases.searchCasesByLocations({ text: '🏡'.slice(0, 1) }),
    '/search/locations/cases?text=%EF%BF%BD',
  ],
  ['a path value with a slash', () => cases.casesCaseID({ caseID: '12/3' }), '/cases/12%2F3'],
  [
    'a path value with a space and a plus',
    () => zipCodes.roadsOfZipCode({ zipCode: 'a/b c+d', includeCustom: true }),
    '/zip_codes/a%2Fb%20c%2Bd/roads?includeCustom=true',
  ],
  [
    'two path values whose positions differ from the path',
    () => users.getSubscribeStatusSavedSearch({ searchID: 42, userHash: 'abc' }),
    '/user/searches/unsubscribe/abc/42',
  ],
  [
    'a distance centre of two equal numbers',
    () => addresses.searchAddresses({ sortByDistanceCenter: [55, 55], registrationTypes: ['normal'] }),
    '/search/addresses?registrationTypes=normal&sortByDistanceCenter=55&sortByDistanceCenter=55',
  ],
  [
    'parameters with another name on the wire',
    () => users.getUserFavoritesV2({ page: 2, perPage: 20, onMarket: true, sortBy: 'createdAt' }),
    '/user/favorites/v2?on_market=true&sortBy=createdAt&page=2&per_page=20',
  ],
  [
    'a joined list and a required zero',
    () => promotions.getPromotions({ exclude: ['a', 'b'], limit: 0 }),
    '/promotion?limit=0&exclude=a%2Cb',
  ],
  [
    'required parameters in the middle of the query',
    () => tiles.caseTile({ z: 12, tileX: 2200, tileY: 1280, c: 1, provinces: ['Fyn'] }),
    '/tile?provinces=Fyn&c=1&z=12&tileX=2200&tileY=1280',
  ],
  [
    'a query of the call, laid over that of the operation',
    () =>
      cases.searchCases({ page: 1, cities: ['Vejle'], perPage: 5 }, { query: { page: 2, cities: ['Ribe'] } }),
    '/search/cases?per_page=5&page=2&cities=Ribe',
  ],
])('sends %s', async (_, call, url) => {
  await call();
  // Compares the whole list, so a call that sent twice or not at all fails as well.
  expect(sent.map((request) => request.url)).toEqual([`https://backend.test${url}`]);
});

// Covers the three forms besides the class, which take values by position instead of by name.
it('takes values one by one with the required ones first, and writes them in the order of the query', async () => {
  // Here `text` is the first argument because it is required, yet it is written last in the query.
  // The URL has no host yet, as that is added only on sending.
  const { url } = await tags.CasesApiParamCreator().searchCasesByLocations('Vejle', ['villa', 'condo']);
  expect(url).toBe('/search/locations/cases?addressTypes=villa%2Ccondo&text=Vejle');

  // Without a configuration the separate base path is used, and no key header is sent.
  await tags.CasesApiFactory(undefined, 'https://elsewhere.test', httpClient).casesCaseID('7');
  // Building and sending are two steps here: the first await gives a function, and only calling
  // that with a client sends. The configuration's base path again beats the one given, and the
  // call's timeout ends up in the request.
  const send = await tags.CasesApiFp(configuration).casesCaseID('7', { timeout: 5 });
  await send(httpClient, 'https://elsewhere.test');
  expect(sent).toEqual([
    { method: 'GET', url: 'https://elsewhere.test/cases/7', headers: {} },
    { method: 'GET', url: 'https://backend.test/cases/7', headers: { 'X-API-Key': 'key' }, timeout: 5 },
  ]);
});

it('writes a record as JSON and a text as it stands', async () => {
  await users.deleteUserToken({ userTokenBody1: { token: 'push' } });
  // The cast gets a plain text past the parameter's type, to show that it is not quoted as JSON.
  const asText = 'ready' as unknown as { token: string };
  // A header of the call replaces the one of the same name from the configuration, and leaves the
  // others alone.
  await users.deleteUserToken({ userTokenBody1: asText }, { headers: { 'X-API-Key': 'other' } });
  expect(sent.map(({ method, data, headers }) => ({ method, data, headers }))).toEqual([
    {
      method: 'DELETE',
      data: '{"token":"push"}',
      headers: { Authorization: 'Bearer token', 'Content-Type': 'application/json', 'X-API-Key': 'key' },
    },
    {
      method: 'DELETE',
      data: 'ready',
      headers: { Authorization: 'Bearer token', 'Content-Type': 'application/json', 'X-API-Key': 'other' },
    },
  ]);
  // The configuration is shared by all tests, so merging a call's headers must not write into it:
  // `other` would otherwise stick for later calls.
  expect(configuration.baseOptions).toEqual({ headers: { 'X-API-Key': 'key' } });
});

it('refuses a call without a required parameter, as the compiler does, and sends nothing', async () => {
  // @ts-expect-error the text is missing
  const withoutText = cases.searchCasesByLocations({ addressTypes: ['villa'] });
  // The refusal has to arrive as a rejected promise. An error thrown at once would have ended the
  // test at the call above.
  await expect(withoutText).rejects.toMatchObject({
    name: 'RequiredError',
    field: 'text',
    message: 'Required parameter text was null or undefined when calling searchCasesByLocations.',
  });
  // @ts-expect-error there is no parameter of this name
  await expect(addresses.getAddressByLegacyID({ legacy_id: 1 })).rejects.toMatchObject({ field: 'legacyId' });
  // @ts-expect-error both are missing
  await expect(previews.previewsPreviewIDInteractionPost({})).rejects.toMatchObject({ field: 'previewID' });
  expect(sent).toEqual([]);
});

/**
 * For each form a value to pass and the text expected after `key=`. `KEY` stands for the name on
 * the wire, so a repeated value under `a` becomes `a=x&a=y`. The `satisfies` makes a new form
 * without a sample a compile error.
 */
const SAMPLES = {
  single: ['x', 'x'],
  repeated: [['x', 'y'], 'x&KEY=y'],
  joined: [['x', 'y'], 'x%2Cy'],
  date: ['x', 'x'],
  ifSet: ['x', 'x'],
} satisfies Record<QueryForm, [unknown, string]>;

type AnyFunctions = Record<string, (...values: unknown[]) => Promise<unknown>>;

// Only the classes end in `Api`; the other exports of a tag end in `ParamCreator`, `Fp` or
// `Factory`. A new tag is therefore covered as soon as it is exported, and an operation in several
// tags is tested in each.
describe.each(Object.keys(tags).filter((name) => name.endsWith('Api')))('%s', (apiName) => {
  const { [`${apiName}ParamCreator`]: paramCreator, [apiName]: Api } = tags as unknown as {
    [name: string]: ((configuration: Configuration) => AnyFunctions) &
      (new (
        ...settings: [Configuration, string, HttpClient]
      ) => AnyFunctions);
  };
  // Runs while the tests are being collected, so a tag without its param creator stops the file
  // instead of being skipped.
  if (!paramCreator || !Api) throw new Error(`${apiName} is incomplete`);
  const builders = paramCreator(configuration);

  it.each(Object.keys(builders) as OperationName[])('sends every parameter of %s', async (name) => {
    const operation: Operation = operations[name];
    // Holds query parameters only. A position not found in it, such as a path value, falls back to
    // the `single` sample.
    const formOf = new Map(operation.query.map((column) => [column.name, column.form]));
    const values = operation.positions.map((position) => SAMPLES[formOf.get(position) ?? 'single'][0]);
    const request = (await builders[name]?.(...values)) as BuiltRequest;

    const query = operation.query.map(({ key, form }) => `${key}=${SAMPLES[form][1].replace('KEY', key)}`);
    // Joins path and query with `&` and turns the first one into `?`, as `replace` with a text
    // changes one match: `/a/x&b=x&c=x` becomes `/a/x?b=x&c=x`. Without a query there is no `&`,
    // and the path stays as it is.
    expect(request.url).toBe([operation.path.replace(/{\w+}/g, 'x'), ...query].join('&').replace('&', '?'));
    const { Authorization, 'Content-Type': contentType } = request.options.headers ?? {};
    expect(Authorization).toBe(operation.auth === 'bearer' ? 'Bearer token' : undefined);
    expect(contentType).toBe(operation.body && 'application/json');

    // The same values again, now by name, as the class takes them.
    const record = Object.fromEntries(
      operation.positions.map((position, index) => [position, values[index]]),
    );
    // An operation without parameters is called with no argument at all, not with an empty record.
    await create(Api)[name]?.(...(values.length > 0 ? [record] : []));
    // The class must send just what the param creator built, with only the base path put in front.
    expect(sent).toEqual([
      { ...request.options, url: `https://backend.test${request.url}` } satisfies RequestOptions,
    ]);
  });
});
