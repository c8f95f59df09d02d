import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { createAccount, signIn } from './harness/account';
import { journey } from './harness/journey';
import { allAnswered } from './harness/rest';
import { toastPasses } from './harness/toasts';

const [IDA, BO] = ['ida@mail.example', 'bo@mail.example'];

journey(
  'A person changes a consent, signs out and leaves nothing to the next one, who deletes their account',
  async ({ page }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const tab = (name: string) => page.getByRole('tab', { name, exact: true });
    const { cases } = await (await page.request.get('/search/list/cases?per_page=2')).json();
    const savedHomes = cases.map(({ address }: { address: { addressID: string } }) => address.addressID);
    await page.request.put('/control/news', { data: { delayMs: 0 } });
    await createAccount(page, { email: IDA, savedHomes, savedSearches: ['Bornholm'] });
    await createAccount(page, { email: BO });
    await page.context().grantPermissions(['notifications']);
    await signIn(page, IDA);
    await page.getByRole('tab', { name: /^Notifikationer, \d+$/ }).waitFor();
    await allAnswered(page);
    // Whoever has agreed to news would otherwise be asked to agree again, and their new searches bring none.
    equal(await countAsked(page, 'GET', '/user/profile'), 1);

    await page.getByRole('link', { name: 'Email og notifikationer' }).click();
    const consent = page.getByRole('switch', { name: /gemte søgninger$/ });
    for (const isGiven of [false, true]) {
      await consent.click();
      await toastPasses(page, 'Samtykke opdateret');
      await page.waitForFunction(
        (wanted) => document.querySelectorAll('input')[1]?.checked === wanted,
        isGiven,
      );
    }
    await button('Tilbage').click();

    const restart = page.waitForEvent('load');
    await button('Log ud').click();
    await restart;
    equal(await countAsked(page, 'DELETE', '/user/token'), 1);

    await signIn(page, BO);
    await tab('Notifikationer').click();
    await page.getByText('Gem en søgning eller bolig for at se opdateringer').waitFor();
    await tab('Gemt').click();
    await page.getByText('Du har ingen gemte boliger.').waitFor();
    await tab('Søgninger').click();
    await page.getByText(/^Du har ingen gemte søgninger\./).waitFor();

    await tab('Mere').click();
    await button('Slet konto').click();
    await button('Slet').dblclick();
    await button('Log ind').click();
    equal(await countAsked(page, 'DELETE', '/user/profile'), 1);
    await button('Log ind med email').click();
    equal(await page.getByPlaceholder('Email', { exact: true }).inputValue(), '');
    await page.getByPlaceholder('Email', { exact: true }).fill(BO);
    await page.getByPlaceholder('Kodeord', { exact: true }).fill('hemmelig1');
    await button('Fortsæt').click();
    await page.getByText('Ugyldigt login').waitFor();
  },
  { expectedMessages: [/status of 40[01]/] },
);

async function countAsked(page: Page, method: string, path: string) {
  const asked: AskedRequest[] = await (await page.request.get('/control/requests')).json();
  return asked.filter((request) => request.method === method && request.path === path).length;
}
