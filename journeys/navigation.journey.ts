import { deepEqual, equal } from 'node:assert/strict';
import type { NavigateArguments, RouteName } from '../src/foundation/routes';
import { journey } from './harness/journey';
import { currentRoute, goBack, openRoute } from './harness/navigation';

journey('The tab bar leads to the four tabs', async ({ page }) => {
  const shown: string[] = [];
  for (const name of ['Notifikationer', 'Gemt', 'Mere', 'Søg']) {
    await page.getByRole('tab', { name, exact: true }).click();
    shown.push(await currentRoute(page));
  }
  deepEqual(shown, ['NotificationsIndex', 'favorites', 'More/index', 'SearchIndex']);

  await page.setViewportSize({ width: 349, height: 700 });
  await page.getByRole('tab', { name: 'Nyt' }).waitFor();
});

// No home has these ids: where the pages lead matters here, not what they show.
const NO_SUCH_HOME = { expectedMessages: [/\b404\b/] };
const caseID = 'case';
const addressID = 'address';
const previewID = 'preview';

// What is opened, the screen that then shows where it is another one, and the screen behind it.
const ROUTES: { open: NavigateArguments; shows?: RouteName; behind?: RouteName }[] = [
  { open: ['SearchResults'] },
  { open: ['Search'] },
  { open: ['Notifications'], shows: 'NotificationsIndex' },
  {
    open: ['Notifications', { screen: 'NotificationsSearch' }],
    shows: 'NotificationsSearch',
    behind: 'NotificationsIndex',
  },
  { open: ['favorites', { tab: 'searches' }] },
  { open: ['More'], shows: 'More/index' },
  { open: ['More', { screen: 'MoreAboutApp' }], shows: 'MoreAboutApp' },
  { open: ['More', { screen: 'MoreConsent' }], shows: 'MoreConsent' },
  { open: ['Login'], shows: 'Login/index' },
  { open: ['Login', { screen: 'LoginWelcome' }], shows: 'LoginWelcome' },
  { open: ['Login', { screen: 'LoginSignUp' }], shows: 'LoginSignUp' },
  { open: ['Login', { screen: 'LoginSignIn' }], shows: 'LoginSignIn' },
  { open: ['Login', { screen: 'LoginResetPassword' }], shows: 'LoginResetPassword' },
  { open: ['welcome'] },
  { open: ['error-screen'] },
  { open: ['no-internet'] },
  { open: ['address', { caseID }] },
  { open: ['sold-address', { addressID }] },
  { open: ['PresentationOnMarketAddress', { caseID }] },
  { open: ['PresentationSoldAddress', { addressID }] },
  { open: ['PresentationPreviewAddress', { previewID }] },
  { open: ['PresentationRentalAddress', { caseID }] },
  { open: ['presentation-map', { caseID }] },
  { open: ['PresentationPreviewMap', { previewID }] },
  { open: ['presentation-gallery', { caseID }] },
  { open: ['presentation-sold-gallery', { addressID }] },
  { open: ['OnboardingSaveSearch'] },
];

journey(
  'Every route opens by its name and leads back',
  async ({ page }) => {
    for (const { open, shows = open[0], behind = 'SearchIndex' } of ROUTES) {
      await openRoute(page, 'SearchIndex');
      await openRoute(page, ...open);
      equal(await currentRoute(page), shows);
      await goBack(page);
      equal(await currentRoute(page), behind, `behind ${shows}`);
    }
  },
  NO_SUCH_HOME,
);

journey(
  'Opening a screen that is open already goes back to it',
  async ({ page }) => {
    await openRoute(page, 'SearchResults');
    await openRoute(page, 'Search');
    await openRoute(page, 'SearchResults');
    await goBack(page);
    equal(await currentRoute(page), 'SearchIndex');

    await openRoute(page, 'PresentationOnMarketAddress', { caseID });
    await openRoute(page, 'Login');
    await openRoute(page, 'favorites');
    await page.getByRole('tab', { name: 'Gemt', exact: true, selected: true }).waitFor();
    await goBack(page);
    equal(await currentRoute(page), 'SearchIndex');
  },
  NO_SUCH_HOME,
);

journey('A page under “Mere” leads back to where people were asked for it', async ({ page }) => {
  await openRoute(page, 'favorites', { tab: 'searches' });
  await openRoute(page, 'More', { screen: 'MoreConsent' });
  await page.getByRole('button', { name: 'Tilbage' }).filter({ visible: true }).click();
  await page.getByRole('heading', { name: 'Gemte søgninger' }).waitFor();

  await openRoute(page, 'More', { screen: 'MoreConsent' });
  await openRoute(page, 'Login');
  await goBack(page);
  equal(await currentRoute(page), 'MoreConsent');
  await page.getByRole('tab', { name: 'Søg', exact: true }).click();
  await page.getByRole('tab', { name: 'Mere' }).click();
  await page.getByRole('button', { name: 'Log ind' }).filter({ visible: true }).waitFor();
  equal(await currentRoute(page), 'More/index');
});

journey(
  'The results of a saved search lead back to it, until people leave them by the tab bar',
  async ({ page }) => {
    const open = async () => {
      await openRoute(page, 'favorites', { tab: 'searches' });
      await openRoute(page, 'SearchResults', { openedFrom: 'favorites' });
    };
    await open();
    // As “Tæt på” does it on their map.
    await openRoute(page, 'SearchResults');
    await goBack(page);
    await page.getByRole('heading', { name: 'Gemte søgninger' }).waitFor();

    await open();
    await page.getByRole('tab', { name: 'Mere' }).click();
    await page.getByRole('tab', { name: 'Søg', exact: true }).click();
    equal(await currentRoute(page), 'SearchResults');
    await goBack(page);
    equal(await currentRoute(page), 'SearchIndex');
  },
);

journey('Back in the browser closes what is open, then leads to the screen before', async ({ page }) => {
  await page.getByRole('button', { name: 'Odense' }).click();
  const card = page.getByRole('link', { name: / kr\./ }).first();
  await card.click();
  await page.getByRole('button', { name: 'Se flere detaljer' }).click();
  const details = page.getByRole('dialog', { name: 'Detaljer' });
  await details.waitFor();

  await page.goBack();
  await details.waitFor({ state: 'detached' });
  equal(await currentRoute(page), 'PresentationOnMarketAddress');
  await page.goBack();
  await page.waitForFunction((element) => document.activeElement === element, await card.elementHandle());
  equal(await currentRoute(page), 'SearchResults');

  await page.getByRole('button', { name: 'Se kort' }).click();
  await page.getByRole('button', { name: 'Se liste' }).waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'Se kort' }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Til salg' }).waitFor();
  equal(await currentRoute(page), 'SearchIndex');
});
