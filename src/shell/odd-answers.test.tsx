import type { Case } from '@/api-client/records/case';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import type { EntityStore } from '@/state/entity-store';
import {
  complaints,
  control,
  type Drawn,
  network,
  pause,
  readable,
  startApp,
  tools,
} from './phone-for-tests';
import { spoilAnswer } from './spoil-answer-for-tests';

require('@shopify/flash-list/jestSetup');
// Loaders turn for ever, and nobody watches them.
jest.mock('react-native-worklets/src/runLoop/uiRuntime/mockedRequestAnimationFrame', () => ({
  mockedRequestAnimationFrame: (draw: (now: number) => void) =>
    setTimeout(() => draw(performance.now()), 100),
}));

/** All that the app remembers. */
const mockStores: Pick<EntityStore<object>, 'name' | 'update'>[] = [];
jest.mock('@/state/entity-store', () => {
  const actual = jest.requireActual('@/state/entity-store');
  const createStore = (config: object) => {
    const store = actual.createStore(config);
    mockStores.push(store);
    return store;
  };
  return { ...actual, createStore };
});
/** Who is signed in stays so, and each search is a new one anyway. */
const LASTING_STORES = ['user', 'appMobile', 'authMobile', 'mobileSearch', 'openSheets', 'userConfigMobile'];

const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };
const LONGEST_LIST = 4;
const STEP_MS = 300;

/** Other things are looked for by these, or compared with them, and so go with them. */
const STANDS_FOR_MORE =
  /(ID|slug|address|addressType|coordinates|lat|lon|municipality|municipality\.name|municipalityCode|priceCash|total\w+)$/;
const UNREADABLE = /NaN|undefined|null|\[object|Invalid/;
/** The check of answers says what it leaves out, and a home without its id is none. */
const EXPECTED_COMPLAINTS = /^Left out|The answer is no record with/;

type Screen = {
  route: object;
  /** What it draws of its answers, by their paths. */
  reads: RegExp;
  /** The role of each of its rows, sections or figures. */
  parts: 'button' | 'heading' | 'link' | 'listitem' | 'switch';
  /** How many of them a row may have. */
  partsOfRow?: number;
  /** What people do to see something there. */
  use?: () => void;
};

const answers = new Map<string, string>();
const asked = new Set<string>();
let spoiled: { path?: string; answer?: string } = {};

jest.useFakeTimers();

let homes: Awaited<ReturnType<typeof saveHomes>>;
beforeAll(async () => {
  const { View }: typeof import('react-native') = require('react-native');
  // Everything stands in the window, and so everything is loaded.
  jest
    .spyOn(View.prototype as import('react-native').ViewInstance, 'measure')
    .mockImplementation((tell) => tell(0, 0, 390, 300, 0, 10));
  await control('accounts', 'POST', ACCOUNT);
  await control('news', 'PUT', { delayMs: 0 });
  startApp();
  await timePasses(6000);
  const { usersService, userConfigService } = services();
  tools.act(() => userConfigService.processCookiesConsent());
  usersService.signIn(ACCOUNT.email, ACCOUNT.password).subscribe();
  await timePasses(3000);
  homes = await saveHomes();
  network.read = readFromMemory;
});
afterAll(() => jest.useRealTimers());

const SCREENS: Record<string, () => Screen> = {
  'a home for sale': () => ({
    route: { name: 'address', params: homes.sale },
    reads: /^\/(cases|addresses|api|search\/list)\//,
    parts: 'heading',
  }),
  'a home for rent': () => ({
    route: { name: 'PresentationRentalAddress', params: homes.rental },
    reads: /^\/cases/,
    parts: 'heading',
  }),
  'a sold home': () => ({
    route: { name: 'sold-address', params: homes.sold },
    // What the pages of all homes show is tried on the shortest one.
    reads: /^\/(addresses|search|municipalities|promotion)/,
    parts: 'heading',
  }),
  'a coming home': () => ({
    route: { name: 'PresentationPreviewAddress', params: homes.preview },
    reads: /^\/previews/,
    parts: 'heading',
  }),
  'the map of a home': () => ({
    route: { name: 'presentation-map', params: homes.sale },
    reads: /^\/cases/,
    parts: 'button',
  }),
  'the pictures of a home': () => ({
    route: { name: 'presentation-gallery', params: homes.sale },
    reads: /^\/cases/,
    parts: 'button',
  }),
  'the banks of a home': () => ({
    route: { name: 'CalculateMortgage', params: { caseInstance: services().createCase(homes.sale) } },
    reads: /banks/,
    parts: 'button',
    partsOfRow: 2,
    use: () => services().calculateMortgageService.fetchCalculateMortgageBanks(homes.sale.addressType),
  }),
  'homes for sale': () => results('on_market', 'list'),
  'homes for rent': () => results('rent', 'list'),
  'sold homes': () => results('sold', 'list'),
  'coming homes': () => results('preview', 'list'),
  'the map of homes for sale': () => results('on_market', 'map'),
  'the map of homes for rent': () => results('rent', 'map'),
  'the map of sold homes': () => results('sold', 'map'),
  'suggested places': () => ({
    route: inTab('search', 'Search'),
    reads: /locations/,
    parts: 'button',
    use: () => services().mobileSearchService.updateQuery(`Oden${countedUp() % 2 ? 's' : ''}`),
  }),
  'the start page': () => ({
    route: inTab('search', 'SearchIndex'),
    reads: /^\/user\/searches/,
    parts: 'button',
  }),
  news: () => ({
    route: inTab('Notifications', 'NotificationsIndex'),
    reads: /^\/user\/notifications/,
    parts: 'button',
    partsOfRow: 2 * LONGEST_LIST,
  }),
  'homes in the news': () => ({
    route: inTab('Notifications', 'NotificationsSearch'),
    reads: /^\/user\/notifications\/saved-search/,
    parts: 'link',
    use: () => services().notificationsService.viewSearchNotification(homes.searchID, today()),
  }),
  'saved homes': () => ({
    route: { name: 'tabs', state: { routes: [{ name: 'favorites', params: { tab: 'addresses' } }] } },
    reads: /^\/user\/favorites/,
    parts: 'link',
  }),
  'saved searches': () => ({
    route: { name: 'tabs', state: { routes: [{ name: 'favorites', params: { tab: 'searches' } }] } },
    reads: /^\/user\/searches/,
    parts: 'listitem',
  }),
  consents: () => ({ route: inTab('More', 'MoreConsent'), reads: /^\/user\/profile/, parts: 'switch' }),
};

it.each(Object.keys(SCREENS))('takes nothing along that is not odd: %s', async (name) => {
  const screen = SCREENS[name]?.();
  if (!screen) return;
  spoiled = {};
  // The first visit may bring a dialog of its own.
  await open(screen);
  const parts = await open(screen);
  const paths = onePerOperation([...asked].filter((path) => screen.reads.test(path)));
  expect([paths, parts]).not.toContainEqual([]);
  const faults: object[] = [];
  for (const path of paths) {
    for (const { answer, oddities, cost } of spoilAnswer(answers.get(path) ?? '', STANDS_FOR_MORE)) {
      spoiled = { path, answer };
      const left = await open(screen);
      const unreadable = readable(tools.screen.toJSON()).filter((text) => UNREADABLE.test(text));
      const isTooMuch = left.length < parts.length - cost * (screen.partsOfRow ?? 1);
      const lost = isTooMuch ? parts.filter((part) => !left.includes(part)) : [];
      if (complaints.length + unreadable.length + lost.length > 0) {
        faults.push({ path, oddities, complaints: [...complaints], unreadable, lost });
      }
    }
  }
  expect(faults).toEqual([]);
});

/** Opens it as if for the first time, and gives what its parts say. */
async function open({ route, reads, parts, use }: Screen) {
  const { navigationRef, reset, usersService } = services();
  tools.act(() => navigationRef.resetRoot({ routes: [{ name: 'welcome' }] }));
  asked.clear();
  tools.act(() => {
    // What belongs to the user is fetched once for each sign-in.
    if (reads.source.includes('user')) usersService.setStatus('anonymous');
    for (const store of mockStores) if (!LASTING_STORES.includes(store.name)) store.update(reset());
  });
  await timePasses(100);
  complaints.length = 0;
  tools.act(() => navigationRef.resetRoot({ routes: [route as { name: string }] }));
  if (use) {
    await timePasses(100);
    tools.act(use);
  }
  await timePasses(1200);
  const unexpected = complaints.filter((complaint) => !EXPECTED_COMPLAINTS.test(complaint.join(' ')));
  complaints.splice(0, complaints.length, ...unexpected);
  return textsOf(parts, tools.screen.toJSON());
}

function textsOf(role: Screen['parts'], drawn: Drawn | readonly Drawn[] | null): string[] {
  if (drawn === null || typeof drawn === 'string') return [];
  if (!('props' in drawn)) return drawn.flatMap((one) => textsOf(role, one));
  const isOne = (drawn.props.role ?? drawn.props.accessibilityRole) === role;
  return isOne ? [readable(drawn).join(' ').trim()] : textsOf(role, drawn.children);
}

async function timePasses(timeMs: number) {
  for (let passed = 0; passed < timeMs; passed += STEP_MS) {
    await tools.act(async () => {
      // An error that nobody caught comes out of here.
      await jest
        .advanceTimersByTimeAsync(STEP_MS)
        .catch((error) => complaints.push(['Nobody caught', error]));
    });
    while (network.unanswered > 0) await tools.act(() => pause(2));
  }
}

async function readFromMemory(address: string, ask: () => Promise<Response>) {
  const path = address.replace(/&(priceMin|rentMin)=\d+/g, '');
  asked.add(path);
  if (!answers.has(path)) {
    const answer = await ask();
    const text = await answer.text();
    if (!/^[[{]/.test(text)) return new Response(text || null, { status: answer.status });
    answers.set(path, makeHandy(text));
  }
  return new Response(path === spoiled.path ? spoiled.answer : answers.get(path));
}

/** Gives an answer with short lists, whose sponsored content may be shown as often as the test needs. */
function makeHandy(answer: string) {
  const handy = JSON.parse(answer, (name, value) => {
    if (name === 'limits') return {};
    return Array.isArray(value) ? value.slice(0, LONGEST_LIST) : value;
  });
  return JSON.stringify(handy);
}

/** The same operation may be asked several times. */
function onePerOperation(paths: string[]) {
  return [...new Map(paths.map((path) => [path.replace(/[?#].*/, ''), path])).values()];
}

function results(scope: SearchFiltersScope, view: 'list' | 'map'): Screen {
  return {
    route: inTab('search', 'SearchResults'),
    reads: /^\/search\//,
    parts: view === 'list' ? 'link' : 'button',
    use: () => {
      const { mobileSearchService } = services();
      mobileSearchService.addSearchTag({ cities: { itemName: 'Ribe', groupName: 'By' } });
      // The same search would not be made twice.
      const least = countedUp();
      mobileSearchService.updateFilters({ scope, view, priceMin: least, rentMin: least });
    },
  };
}

function inTab(tab: string, screen: string) {
  return { name: 'tabs', state: { routes: [{ name: tab, state: { routes: [{ name: screen }] } }] } };
}

let count = 0;
function countedUp() {
  count += 1;
  return count;
}

function today() {
  return new Date().toISOString().slice(0, 10);
}

/** Gives one home of each kind to somebody who follows some more of them, and searches too. */
async function saveHomes() {
  const factories = services();
  const sale = (
    await answerTo(factories.createCasesApi().searchListCases({ perPage: 6, addressTypes: ['condo'] }))
  ).data.cases;
  const rent = (await answerTo(factories.createRentalsApi().searchListRentals({ perPage: 2 }))).data.cases;
  const sold = (
    await answerTo(factories.createAddressesApi().searchListAddresses({ perPage: 2, sold: true }))
  ).data.addresses;
  const coming = (await answerTo(factories.createPreviewsApi().searchPreviews({ perPage: 2 }))).data.previews;
  if (!sale?.[0] || !rent?.[0] || !sold?.[0] || !coming?.[0])
    throw new Error('The sample backend lacks homes');

  const users = factories.createUsersApi();
  const consent = { favorites: true, searches: true };
  await answerTo(users.updateUser({ userUpdate: { consent } }));
  for (const address of [...sold, ...[...sale, ...rent].flatMap((home: Case) => home.address ?? [])]) {
    await answerTo(users.userFavoriteAddressPut(address));
  }
  for (const preview of coming) await answerTo(users.userFavoritePreviewPut(preview));
  let searchID = '';
  for (const scope of ['ON_MARKET', 'RENT', 'ON_MARKET'] as const) {
    const search = {
      searchID,
      metadata: { name: scope },
      query: { scope, provinces: ['Fyn'], priceMin: countedUp() },
    };
    searchID = (await answerTo(users.userSearchesPost({ search }))).data.searchID;
  }
  return { sale: sale[0], rental: rent[0], sold: sold[0], preview: coming[0], searchID };
}

async function answerTo<Answer>(request: Promise<Answer>): Promise<Answer> {
  let isAnswered = false;
  request.finally(() => {
    isAnswered = true;
  });
  while (!isAnswered) {
    await pause(2);
    await timePasses(100);
  }
  return request;
}

/** Of the one start of the app. */
function services() {
  return {
    ...(require('@/api-client/setup/factories') as typeof import('@/api-client/setup/factories')),
    ...(require('@/data-access/user/users-service') as typeof import('@/data-access/user/users-service')),
    ...(require('@/domain/domain-cases/create-case') as typeof import('@/domain/domain-cases/create-case')),
    ...(require('@/features/notifications/mobile-notifications/notifications-service') as typeof import('@/features/notifications/mobile-notifications/notifications-service')),
    ...(require('@/foundation/mobile-app-state/navigation-ref') as typeof import('@/foundation/mobile-app-state/navigation-ref')),
    ...(require('@/foundation/mobile-user-config/user-config-service') as typeof import('@/foundation/mobile-user-config/user-config-service')),
    ...(require('@/services/calculate-mortgage/calculate-mortgage-service') as typeof import('@/services/calculate-mortgage/calculate-mortgage-service')),
    ...(require('@/services/mobile-search/mobile-search-service') as typeof import('@/services/mobile-search/mobile-search-service')),
    ...(require('@/state/entity-store') as typeof import('@/state/entity-store')),
  };
}
