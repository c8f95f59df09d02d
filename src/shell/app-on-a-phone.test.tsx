import type { RouteName } from '@/foundation/routes';
import { settings } from '@/settings';
import { findMovedViews } from './moved-views-for-tests';
import { complaints, control, network, readable, startApp, tools } from './phone-for-tests';

const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };
// Generous, as other tests may keep the machine busy.
const PATIENCE = { timeout: 60_000 };

// One after the other, or some would pass for double taps.
let pressedAt = performance.now();
const press = async (role: 'button' | 'link' | 'tab', name: string | RegExp) => {
  const [first] = await tools.screen.findAllByRole(role, { name }, PATIENCE);
  noteMovedViews();
  pressedAt += 1000;
  if (first) tools.fireEvent.press(first, { timeStamp: pressedAt });
  noteMovedViews();
};
const movedViews = new Set<string>();
const noteMovedViews = () => {
  for (const view of findMovedViews(tools.screen.UNSAFE_root)) movedViews.add(view);
};
const find = (text: string) => tools.screen.findByText(text, {}, PATIENCE);

// One phone: each test goes on where the one before has ended.
it('starts, finds a home, signs in and saves the home', async () => {
  startApp();
  noteMovedViews();
  await control('accounts', 'POST', ACCOUNT);

  await press('button', 'Ok');
  await press('button', 'Spring over');
  await find('Hvad leder du efter?');
  await press('button', 'Spring over');
  await press('button', 'Odense');
  await tools.screen.findByRole('heading', { name: / boliger til salg i Odense Kommune$/ }, PATIENCE);
  await press('button', 'Se kort');
  await press('button', 'Se liste');
  await press('link', / kr\./);
  await press('button', 'Annuller');
  await press('button', 'Gem bolig');
  await press('button', 'Log ind med email');
  tools.fireEvent.changeText(tools.screen.getByPlaceholderText('Email'), ACCOUNT.email);
  tools.fireEvent.changeText(tools.screen.getByPlaceholderText('Kodeord'), ACCOUNT.password);

  network.unreachable = /\/identity/;
  await press('button', 'Fortsæt');
  // Not that the password is wrong.
  await find('Vi mistede forbindelsen');
  network.unreachable = undefined;
  await press('button', 'Fortsæt');
  await find('Tak fordi du loggede ind på Kalvora');
  await press('button', 'Fortsæt');
  await press('button', 'Gem bolig');

  await find('Se den under ‘Gemte’');
  expect(complaints).toEqual([]);
  expect([...movedViews]).toEqual([]);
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
  network.unreachable = /./;
  startApp();
  await find('Vi mistede forbindelsen');
  network.unreachable = undefined;
  await press('button', 'Prøv igen');
  await press('tab', /^Mere/);
  await tools.screen.findByRole('button', { name: 'Log ud' }, PATIENCE);
  tools.cleanup();
});

it('opens the home of a tapped message as soon as there is a connection', async () => {
  const [home] = (await (await fetch(`${settings.apiBasePath}/search/cases?per_page=1`)).json()).cases;
  network.unreachable = /./;
  startApp();
  await find('Vi mistede forbindelsen');
  const { openFromNotification }: typeof import('@/foundation/mobile-hooks/push/open-from-notification') =
    require('@/foundation/mobile-hooks/push/open-from-notification');
  const { navigationRef }: typeof import('@/foundation/mobile-app-state/navigation-ref') =
    require('@/foundation/mobile-app-state/navigation-ref');
  await tools.act(() =>
    openFromNotification({ data: { route: 'address', caseID: home.caseID } }, navigationRef),
  );
  await find('Vi mistede forbindelsen');
  network.unreachable = undefined;
  await press('button', 'Prøv igen');
  await find('Se hos mægler');
  tools.cleanup();
});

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
