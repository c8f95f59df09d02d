import { equal, rejects } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { AskedRequest, Rule } from '../sample-backend/control/traffic';
import type { RouteName } from '../src/foundation/routes';
import { createAccount, signIn } from './harness/account';
import { journey } from './harness/journey';
import { currentRoute, openRoute, restart } from './harness/navigation';
import { allAnswered, pause } from './harness/rest';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const searchTab = (page: Page) => page.getByRole('tab', { name: 'Søg' });

for (const window of ['phone', 'tablet'] as const) {
  journey(
    `The first start on a ${window} asks about cookies and welcomes`,
    async ({ page }) => {
      await isAskedFor(page, window === 'tablet' ? '/search/map/cases' : '/search/list/cases');
      await page.getByText('Vil du give samtykke til brug af cookies?').waitFor();
      const policy = page.context().waitForEvent('page');
      await page.getByRole('link', { name: 'Gå til Kalvoras persondata- og cookiepolitik' }).click();
      await (await policy).close();
      await button(page, 'Ok').click();
      equal(await currentRoute(page), 'LoginWelcome');
      await button(page, 'Spring over').click();
      await page.getByText('Hvad leder du efter?').waitFor();
      await button(page, 'Spring over').click();
      await searchTab(page).waitFor();

      await restart(page);
      await searchTab(page).waitFor();
      equal(await currentRoute(page), 'SearchIndex');
      equal(await page.getByText('cookies').count(), 0);
    },
    { window, isFirstStart: true },
  );
}

journey(
  'A tap on a message opens the home that it names',
  async ({ page }) => {
    await page.context().grantPermissions(['notifications']);
    await searchTab(page).waitFor();
    await page.evaluate(tapEveryNotification);

    const { cases } = await (await page.request.get('/search/list/cases')).json();
    const [{ caseID, address }] = cases;
    const { addressID, roadName, houseNumber } = address;
    const data = { route: 'address', caseID, addressID, action: 'favorite_property_on_market' };
    await sendPush(page, data);
    await page.getByText(`${roadName} ${houseNumber}`).first().waitFor();
    equal(await currentRoute(page), 'PresentationOnMarketAddress');
  },
  // Nobody is signed in whom the backend could send messages to.
  { expectedMessages: [/status of 401/] },
);

journey('A version that is too old leads nowhere but to the update', async ({ page }) => {
  await page.request.patch('/control/remote-config', { data: { minimum_version_android: '99.0.0' } });
  await restart(page);
  await page.getByText('Opdater din app').waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Opdater').waitFor();
  await rejects(searchTab(page).click({ timeout: 500 }));
});

journey(
  'A lost connection is explained, and trying again leads back',
  async ({ page }) => {
    const cut: Rule = { path: '/search/*', cut: true };
    await page.request.post('/control/rules', { data: cut });
    await restart(page);
    await page.getByText('Vi mistede forbindelsen').waitFor();

    await page.request.post('/control/reset');
    await button(page, 'Prøv igen').click();
    await searchTab(page).waitFor();
    equal(await currentRoute(page), 'SearchIndex');
  },
  { expectedMessages: [/ERR_EMPTY_RESPONSE/, /Network Error/] },
);

journey(
  'Without a connection, people read on what is there, and get back from what is not',
  async ({ page }) => {
    const { cases } = await (await page.request.get('/search/list/cases?per_page=2')).json();
    const [saved, other] = cases;
    await createAccount(page, { email: 'ida@mail.example', savedHomes: [saved.address.addressID] });
    await signIn(page, 'ida@mail.example');
    const tabs = page.getByRole('navigation').getByRole('tab');
    await tabs.filter({ hasText: 'Gemt' }).click();
    await page.getByRole('link', { name: new RegExp(saved.address.roadName) }).click();
    await allAnswered(page);

    await page.context().setOffline(true);
    await page.evaluate(() => {
      const later = Date.now() + 11 * 60_000;
      Date.now = () => later;
      document.dispatchEvent(new Event('visibilitychange'));
    });
    await staysAt(page, 'PresentationOnMarketAddress');

    await button(page, 'Se på kort').first().click();
    await page.getByText('Vi mistede forbindelsen').waitFor();
    await button(page, 'Prøv igen').last().click();
    await page.getByText('Hov, noget gik galt').waitFor();
    await button(page, 'Tilbage').last().click();
    await staysAt(page, 'PresentationOnMarketAddress');

    await button(page, 'Tilbage').click();
    await staysAt(page, 'favorites');
    await tabs.filter({ hasText: 'Mere' }).click();
    await page.getByRole('link', { name: 'Email og notifikationer' }).click();
    await staysAt(page, 'MoreConsent');

    await openRoute(page, 'PresentationOnMarketAddress', { caseID: other.caseID });
    await page.getByText('Vi mistede forbindelsen').waitFor();
    await button(page, 'Prøv igen').last().click();
    await page.getByText('Vi kunne ikke hente boligen').waitFor();
    await button(page, 'Tilbage').last().click();
    await staysAt(page, 'MoreConsent');
  },
  { expectedMessages: [/ERR_INTERNET_DISCONNECTED/, /Network Error/, /Loading module/] },
);

journey(
  'The app starts although nothing can be stored and no service answers',
  async ({ page }) => {
    await page.addInitScript(() => {
      Storage.prototype.getItem = Storage.prototype.setItem = () => {
        throw new Error('No storage');
      };
    });
    await page.route(/remote-config|push|\.woff2/, () => {});
    await page.reload({ waitUntil: 'commit' });
    await button(page, 'Ok').click();
    await button(page, 'Spring over').click();
    await page.getByText('Hvad leder du efter?').waitFor();
    await button(page, 'Spring over').click();
    await searchTab(page).waitFor();
  },
  { expectedMessages: [/No storage/] },
);

/** Until every request that could lead elsewhere has failed as often as it is tried. */
async function staysAt(page: Page, route: RouteName) {
  await allAnswered(page);
  await pause(page, 1200);
  equal(await currentRoute(page), route);
}

async function isAskedFor(page: Page, wanted: string) {
  for (;;) {
    const asked: AskedRequest[] = await (await page.request.get('/control/requests')).json();
    if (asked.some(({ path }) => path === wanted)) return;
    await page.waitForTimeout(20);
  }
}

/** The app may show itself before it listens. */
async function sendPush(page: Page, data: Record<string, string>) {
  for (let receivers = 0; receivers === 0; ) {
    ({ receivers } = await (await page.request.post('/control/push', { data: { data } })).json());
  }
}

/** Messages show while the app is out of sight, which the page of a test never is. */
function tapEveryNotification() {
  Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
  Object.defineProperty(Notification.prototype, 'onclick', {
    set(tap) {
      setTimeout(tap);
    },
  });
}
