import { equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { DOUBLE_TAP_MS } from '../src/ui/ui-atoms/press-area/double-tap';
import { createAccount, signIn } from './harness/account';
import { journey } from './harness/journey';
import { allAnswered, pause } from './harness/rest';

const EMAIL = 'ida@mail.example';
const AN_HOUR_MS = 3_600_000;
const TWO_MONTHS_MS = 60 * 24 * AN_HOUR_MS;

journey('News of a lower price come in, are read one by one, and are cleared', async ({ page }) => {
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: typeof name === 'string' });
  await createAccount(page, {
    email: EMAIL,
    savedHomes: [await homeWithLowerPrice(page)],
    savedSearches: ['Bornholm', 'Fyn'],
  });
  await page.request.put('/control/news', { data: { delayMs: AN_HOUR_MS } });
  await signIn(page, EMAIL);
  await page.getByRole('tab', { name: 'Notifikationer', exact: true }).click();
  await page.getByText('Der er ingen nye opdateringer om dine gemte søgninger og boliger.').waitFor();

  await page.request.put('/control/news', { data: { delayMs: 0 } });
  await page.request.post('/control/push', { data: { data: { action: 'favorite_property_price_change' } } });
  const aboutPrice = button(/Boligens pris er ændret med -.* nye$/);
  await aboutPrice.waitFor();
  const atFirst = await countUnread(page);
  ok(atFirst > 1);

  await aboutPrice.click();
  await button('Tilbage').click();
  await button(/Boligens pris er ændret med -.* kr\.$/).waitFor();
  const afterHome = await countUnread(page);
  ok(afterHome < atFirst);

  await button(/^Bornholm.* nye$/)
    .first()
    .click();
  await page.getByRole('heading', { name: /^Nye boliger \(\d+\)$/ }).waitFor();
  await button('Se kort').click();
  await button(/(tkr|mio)\./)
    .first()
    .click();
  await page.getByRole('region', { name: 'Valgte boliger' }).getByRole('link').first().waitFor();
  await button('Luk').click();
  await button('Luk kort').click();
  await button('Tilbage').click();
  await page.getByRole('tab', { name: 'Mere', exact: true }).click();
  await page.getByRole('tab', { name: /^Notifikationer/ }).click();
  await button('Ryd').waitFor();
  ok((await countUnread(page)) < afterHome);

  await button('Ryd').click();
  await button('Ja, fjern alle notifikationer').click();
  await page.getByRole('tab', { name: 'Notifikationer', exact: true }).waitFor();
  equal(await countUnread(page), 0);
});

journey(
  'News that are being read are still open after a look at another tab, as long as there are no newer ones',
  async ({ page }) => {
    await page.request.put('/control/news', { data: { delayMs: 0 } });
    await createAccount(page, {
      email: EMAIL,
      savedSearches: ['Bornholm'],
      savedHomes: [await homeWithLowerPrice(page)],
    });
    await signIn(page, EMAIL);
    const news = page.getByRole('tab', { name: /^Notifikationer, / });
    await news.click();
    await page.getByRole('tab', { name: 'Gemte søgninger' }).click();
    await page
      .getByRole('button', { name: /^Bornholm/ })
      .first()
      .click();
    const heading = page.getByRole('heading', { name: /^Nye boliger / });
    await heading.waitFor();
    await page.getByRole('tab', { name: 'Søg', exact: true }).click();
    await heading.waitFor({ state: 'hidden' });
    // Sooner, it would be the second half of a double tap.
    await pause(page, DOUBLE_TAP_MS);
    await news.click();
    await heading.waitFor();
  },
);

journey(
  'News that are opened after the session has run out lead to the login, which leads back to them',
  async ({ page }) => {
    const aboutSearch = page.getByRole('button', { name: /^Bornholm/ }).first();
    await page.request.put('/control/news', { data: { delayMs: 0 } });
    await createAccount(page, { email: EMAIL, savedSearches: ['Bornholm'] });
    await signIn(page, EMAIL);
    await page.getByRole('tab', { name: /^Notifikationer/ }).click();
    await aboutSearch.waitFor();
    const refusal = { __type: 'NotAuthorizedException', message: 'Refresh Token has expired' };
    await page.request.post('/control/rules', { data: { path: '/identity/*', status: 400, body: refusal } });
    await page.evaluate((inTwoMonths) => {
      Date.now = () => inTwoMonths;
    }, Date.now() + TWO_MONTHS_MS);

    await aboutSearch.click();
    await page.getByRole('button', { name: 'Log ind med email' }).waitFor();
    await page.getByRole('button', { name: 'Tilbage' }).filter({ visible: true }).click();
    await page.getByText('Hold dig opdateret!').waitFor();
  },
  { expectedMessages: [/status of 40[01]/] },
);

/** The number on the tab, which has to be the one on the page. */
async function countUnread(page: Page) {
  await allAnswered(page);
  const names = await page
    .getByRole('button', { name: / nye$/ })
    .evaluateAll((rows) => rows.map((row) => row.ariaLabel ?? ''));
  const onPage = names.reduce((sum, name) => sum + Number(name.match(/(\d+) nye$/)?.[1]), 0);
  const tab = await page.getByRole('tab', { name: /^Notifikationer/ }).getAttribute('aria-label');
  equal(Number(tab?.match(/\d+$/)?.[0] ?? 0), onPage);
  return onPage;
}

async function homeWithLowerPrice(page: Page): Promise<string> {
  const answer = await page.request.get('/search/list/cases?lastPriceDropAtMax=7&per_page=1');
  const { cases } = await answer.json();
  return cases[0].address.addressID;
}
