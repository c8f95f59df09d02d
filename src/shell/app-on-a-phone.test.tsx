import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import type { RouteName } from '@/foundation/routes';
import { settings } from '@/settings';

// What a phone keeps while the app is closed.
const mockSecrets = new Map<string, string>();
const mockStorage = jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock');

// The native halves of these packages exist on phones only. Everything else here is the phone's own code.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({}));
jest.mock('@react-native-firebase/remote-config', () => ({}));
jest.mock('@react-native-async-storage/async-storage', () => ({ __esModule: true, default: mockStorage }));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('expo/fetch', () => ({ fetch: mockFetch }));
jest.mock('expo-tracking-transparency', () => ({ isAvailable: () => false }));
// Tests cannot load code late.
jest.mock('./late-screens', () => ({
  ...require('../features/presentation/calculate-mortgage-screen/calculate-mortgage-screen'),
  ...require('../features/presentation/case-preview-screens/case-preview-map-screen'),
  ...require('../features/presentation/galleries/presentation-gallery'),
  ...require('../features/presentation/galleries/presentation-sold-gallery'),
  ...require('../features/presentation/presentation-map/presentation-map'),
}));

const START_BACKEND = `require('./sample-backend/server.ts').createServer({ port: 0, host: '127.0.0.1' })
  .then((server) => console.log(server.listeningOrigin))`;
const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };
// Generous, as other tests may keep the machine busy.
const PATIENCE = { timeout: 30_000 };
jest.setTimeout(300_000);

// In a process of its own, as the phone's surroundings replace what a server needs.
const backend = spawn(process.execPath, ['--import', 'tsx', '--eval', START_BACKEND]);
const origin = once(backend.stdout, 'data').then(([line]) => String(line).trim());
const fetchOfNode: typeof fetch = runInThisContext('fetch');
/** What the phone can't reach. */
let unreachable: RegExp | undefined;
let unanswered = 0;
const mockFetch: typeof fetch = async (address, options) => {
  const url = String(address).replace(settings.apiBasePath, await origin);
  // As Expo says it, which is not what the standard asks for.
  if (unreachable?.test(url)) throw new Error('fetch failed: The Internet connection appears to be offline.');
  unanswered += 1;
  return fetchOfNode(url, options).finally(() => {
    unanswered -= 1;
  });
};
// The developer's bridge, which no test has.
Object.assign(globalThis, { WebSocket: class {}, IS_REACT_ACT_ENVIRONMENT: true });

// The app's own timers and answers change the screen too, not only what the test does. The other one is the navigator's.
const EXPECTED_COMPLAINTS = /not wrapped in act|InteractionManager has been deprecated/;
const complaints: unknown[][] = [];
for (const level of ['warn', 'error'] as const) {
  jest.spyOn(console, level).mockImplementation((...complaint) => {
    if (!EXPECTED_COMPLAINTS.test(String(complaint[0]))) complaints.push(complaint);
  });
}
for (const level of ['log', 'debug'] as const) jest.spyOn(console, level).mockImplementation();

afterAll(async () => {
  // The app's services outlive its screens: they get their last answers before the backend goes.
  do await new Promise((resolve) => setTimeout(resolve, 500));
  while (unanswered > 0);
  backend.kill();
});

type Tools = typeof import('@testing-library/react-native/pure');
let tools: Tools;

/** Loads all of the app anew, as a phone does at each start. */
function startApp() {
  if (tools) jest.resetModules();
  require('../platform/install');
  const { configureServices }: typeof import('./configure-services') = require('./configure-services');
  const { HeadlessCheck }: typeof import('./headless-check') = require('./headless-check');
  tools = require('@testing-library/react-native/pure');
  configureServices();
  tools.render(<HeadlessCheck />);
}

const press = async (role: 'button' | 'link' | 'tab', name: string | RegExp) => {
  const [first] = await tools.screen.findAllByRole(role, { name }, PATIENCE);
  if (first) tools.fireEvent.press(first);
};
const find = (text: string) => tools.screen.findByText(text, {}, PATIENCE);

// One phone: each test goes on where the one before has ended.
it('starts, finds a home, signs in and saves the home', async () => {
  startApp();
  await fetch(`${settings.apiBasePath}/control/accounts`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(ACCOUNT),
  });

  await press('button', 'Ok');
  await press('button', 'Spring over');
  await find('Hvad leder du efter?');
  await press('button', 'Spring over');
  await press('button', 'Odense');
  await tools.screen.findByRole('heading', { name: / boliger til salg i Odense Kommune$/ }, PATIENCE);
  await press('link', / kr\./);
  await press('button', 'Annuller');
  await press('button', 'Gem bolig');
  await press('button', 'Log ind med email');
  tools.fireEvent.changeText(tools.screen.getByPlaceholderText('Email'), ACCOUNT.email);
  tools.fireEvent.changeText(tools.screen.getByPlaceholderText('Kodeord'), ACCOUNT.password);

  unreachable = /\/identity/;
  await press('button', 'Fortsæt');
  // Not that the password is wrong.
  await find('Vi mistede forbindelsen');
  unreachable = undefined;
  await press('button', 'Fortsæt');
  await find('Tak fordi du loggede ind på Kalvora');
  await press('button', 'Fortsæt');
  await press('button', 'Gem bolig');

  await find('Se den under ‘Gemte’');
  expect(complaints).toEqual([]);
});

it('draws each of its screens', async () => {
  const { navigationRef }: typeof import('@/foundation/mobile-app-state/navigation-ref') =
    require('@/foundation/mobile-app-state/navigation-ref');
  for (const [name, { shows, ...route }] of Object.entries(await findRoutes())) {
    // In the place of the one before, or all of them would go on drawing.
    tools.act(() => navigationRef.resetRoot({ routes: [{ name, ...route }] }));
    await tools.waitFor(() => expect(readable(tools.screen.toJSON()).join('\n')).toContain(shows), PATIENCE);
  }
  expect(complaints).toEqual([]);
});

it('keeps its user when it starts without a connection', async () => {
  tools.cleanup();
  unreachable = /./;
  startApp();
  await find('Vi mistede forbindelsen');
  unreachable = undefined;
  await press('button', 'Prøv igen');
  await press('tab', /^Mere/);
  await tools.screen.findByRole('button', { name: 'Log ud' }, PATIENCE);
  tools.cleanup();
});

type Drawn = ReactTestRendererJSON | string;
type ScreenName = Exclude<RouteName, 'tabs' | 'search' | 'Notifications' | 'More' | 'Login'>;
type Opening = { shows: string; name?: string; params?: object };

/** How to open each screen, and what it shows then. */
async function findRoutes(): Promise<Record<ScreenName, Opening>> {
  const load = async (path: string) => (await fetch(settings.apiBasePath + path)).json();
  const [home] = (await load('/search/cases?per_page=1&addressTypes=condo')).cases;
  const [rental] = (await load('/search/list/rentals?per_page=1')).cases;
  const [sold] = (await load('/search/list/addresses?per_page=1&addressTypes=condo')).addresses;
  const [preview] = (await load('/search/previews?per_page=1')).previews;
  const {
    createCase,
  }: typeof import('@/domain/domain-cases/create-case') = require('@/domain/domain-cases/create-case');

  const inTab = (tab: string, screen?: string) => ({
    name: 'tabs',
    params: { screen: tab, params: { screen } },
  });
  const inLogin = (screen: string) => ({ name: 'Login', params: { screen } });
  const ofHome = { params: { caseID: home.caseID } };
  const ofSold = { params: { addressID: sold.addressID } };
  const ofPreview = { params: { previewID: preview.previewID } };
  return {
    SearchIndex: { ...inTab('search', 'SearchIndex'), shows: 'Til salg' },
    Search: { ...inTab('search', 'Search'), shows: 'Brug min lokation' },
    SearchResults: { ...inTab('search', 'SearchResults'), shows: 'Se kort' },
    NotificationsIndex: { ...inTab('Notifications', 'NotificationsIndex'), shows: 'Gemte søgninger' },
    NotificationsSearch: { ...inTab('Notifications', 'NotificationsSearch'), shows: 'Luk kort' },
    favorites: { name: 'tabs', params: { screen: 'favorites' }, shows: 'Til salg' },
    'More/index': { ...inTab('More', 'More/index'), shows: 'Log ud' },
    MoreAboutApp: { ...inTab('More', 'MoreAboutApp'), shows: 'Validitet af data' },
    MoreConsent: { ...inTab('More', 'MoreConsent'), shows: 'Rediger samtykker' },
    'Login/index': { ...inLogin('Login/index'), shows: 'Velkommen, lad os komme i gang' },
    LoginWelcome: { ...inLogin('LoginWelcome'), shows: 'Spring over' },
    LoginSignUp: { ...inLogin('LoginSignUp'), shows: 'Opret profil på Kalvora' },
    LoginSignIn: { ...inLogin('LoginSignIn'), shows: 'Log ind på Kalvora' },
    LoginResetPassword: { ...inLogin('LoginResetPassword'), shows: 'Lav en ny adgangskode' },
    OnboardingIntro: { shows: 'Tak fordi du loggede ind på Kalvora' },
    OnboardingFlow: { shows: 'Hvad leder du efter?' },
    OnboardingSaveSearch: { shows: 'Lad os gemme din søgning' },
    address: { ...ofHome, shows: 'Se hos mægler' },
    PresentationOnMarketAddress: { ...ofHome, shows: 'Se hos mægler' },
    'presentation-map': { ...ofHome, shows: 'Luk kort' },
    'presentation-gallery': { ...ofHome, shows: 'Billede 1 af ' },
    CalculateMortgage: { params: { caseInstance: createCase(home) }, shows: 'Betalt indhold' },
    PresentationRentalAddress: { params: { caseID: rental.caseID }, shows: 'i depositum' },
    'sold-address': { ...ofSold, shows: 'Seneste salgspris' },
    PresentationSoldAddress: { ...ofSold, shows: 'Seneste salgspris' },
    'presentation-sold-gallery': { ...ofSold, shows: 'Billede 1 af ' },
    PresentationPreviewAddress: { ...ofPreview, shows: 'Kommer snart til salg' },
    PresentationPreviewMap: { ...ofPreview, shows: 'Boligens adresse må ikke vises' },
    welcome: { shows: 'Kalvora' },
    'error-screen': { shows: 'Hov, noget gik galt' },
    'no-internet': { shows: 'Vi mistede forbindelsen' },
  };
}

/** Phones drop the name of all others, unless it is their `accessibilityLabel`. */
const TAKES_ARIA_LABEL = /^(View|Text|TextInput)$/;

/** All that people read or hear. A phone ends the app at the first text outside of a text component. */
function readable(drawn: Drawn | readonly Drawn[] | null, around?: string): string[] {
  if (drawn === null) return [];
  if (typeof drawn === 'string') {
    if (around !== 'Text') throw new Error(`"${drawn}" stands outside of a text`);
    return [drawn];
  }
  if (!('type' in drawn)) return drawn.flatMap((each) => readable(each, around));
  const { type, props, children } = drawn;
  if (props['aria-label'] && !TAKES_ARIA_LABEL.test(type)) {
    throw new Error(`Nobody hears that ${type} is called "${props['aria-label']}"`);
  }
  return [props['aria-label'] ?? props.accessibilityLabel ?? '', readable(children, type).join('')];
}
