import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import type { Mail } from '../sample-backend/identity/mailbox';
import { DOUBLE_TAP_MS } from '../src/ui/ui-atoms/press-area/double-tap';
import { journey } from './harness/journey';
import { currentRoute, openRoute, restart } from './harness/navigation';
import { allAnswered, pause } from './harness/rest';

const EMAIL = 'ida@mail.example';

journey(
  'A person creates a profile, forgets the password and stays signed in',
  async ({ page }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const field = (name: string) => page.getByPlaceholder(name, { exact: true });

    await openRoute(page, 'Login');
    await button('Opret profil').click();
    await field('Email').fill(EMAIL);
    await field('Kodeord').fill('hemmelig1');
    // As people do: a press beside the fields closes the keyboard, one on a field must not.
    await field('Gentag kodeord').click();
    await page.keyboard.type('hemmelig1');
    await button('Fortsæt').click();
    await page.getByText('Tak fordi du oprettede en profil').waitFor();
    await (await openMail(page, 'Din profil er bekræftet')).close();
    // Sooner, it would be the second half of a double tap.
    await pause(page, DOUBLE_TAP_MS);
    await button('Fortsæt').click();

    await button('Log ind med email').click();
    await field('Kodeord').fill('forkert1');
    await field('Kodeord').press('Enter');
    await page.getByText('Ugyldigt login').waitFor();
    deepEqual([await field('Email').inputValue(), await field('Kodeord').inputValue()], [EMAIL, 'forkert1']);

    await button('Glemt kodeord?').click();
    await button('Gendan adgangskode').click();
    await page.getByText('Der sendes en mail til dig').waitFor();
    const mail = await openMail(page, 'Lav en ny adgangskode');
    await mail.getByLabel('Ny adgangskode').fill('hemmelig2');
    await mail.getByLabel('Gentag adgangskode').fill('hemmelig2');
    await mail.getByRole('button').click();
    await mail.getByRole('heading', { name: 'Din adgangskode er ændret' }).waitFor();
    await mail.close();
    await pause(page, DOUBLE_TAP_MS);
    await button('Fortsæt').click();

    await page.request.post('/control/reset');
    await field('Kodeord').fill('hemmelig2');
    await button('Fortsæt').click();
    await page.getByText('Tak fordi du loggede ind på Kalvora').waitFor();
    await isKnownOnce(page);
    await button('Fortsæt').click();
    await page.getByText('Hvad leder du efter?').waitFor();
    await button('Spring over').click();
    await page.getByRole('tab', { name: 'Søg' }).waitFor();
    equal(await currentRoute(page), 'SearchIndex');

    // What is asked late would count for the next start.
    await allAnswered(page);
    await page.request.post('/control/reset');
    await restart(page);
    await isKnownOnce(page);
  },
  { expectedMessages: [/status of 400/] },
);

journey(
  'A person signs in with Google, and goes on with the search that was to be saved',
  async ({ page }) => {
    await page.getByRole('button', { name: /^Søg på vej/ }).click();
    await page.getByPlaceholder('Søg').fill('oden');
    await page
      .getByRole('button', { name: /^Odense/ })
      .first()
      .click();
    const found = page.getByRole('heading', { name: /i Odense Kommune$/ });
    await found.waitFor();
    await page.getByRole('button', { name: 'Gem søgning', exact: true }).click();

    await page.getByRole('button', { name: 'Fortsæt med Google' }).click();
    await page.getByLabel('Email').fill(EMAIL);
    await page.getByRole('button', { name: 'Fortsæt' }).click();
    await isKnown(page);
    await page.getByRole('button', { name: 'Fortsæt' }).click();
    await found.waitFor();
  },
);

journey(
  'A person signs in with Google at the news, and gets from there to the search and to the consents',
  async ({ page }) => {
    const button = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true });
    const tab = (name: string) => page.getByRole('tab', { name, exact: true });
    await tab('Mere').click();
    await tab('Notifikationer').click();
    await button('Log ind').click();
    await button('Fortsæt med Google').click();
    await page.getByLabel('Email').fill(EMAIL);
    await button('Fortsæt').click();
    await isKnown(page);
    await button('Fortsæt').click();

    await button('Lav en søgning her').click();
    await page.getByPlaceholder('Søg').waitFor();

    await tab('Gemt').click();
    await button('Giv samtykke').click();
    await page.getByText('Rediger samtykker').waitFor();
  },
);

/** Follows the link of the latest mail, in a window of its own. */
async function openMail(app: Page, title: string) {
  const mails: Mail[] = await (await app.request.get('/control/mails')).json();
  const mail = await app.context().newPage();
  await mail.goto(mails.at(-1)?.link ?? '');
  await mail.getByRole('heading', { name: title }).waitFor();
  return mail;
}

/** The backend is asked in the user's name, and for nothing twice. */
async function isKnownOnce(app: Page) {
  await isKnown(app);
  await allAnswered(app);
  const asked: AskedRequest[] = await (await app.request.get('/control/requests')).json();
  const own = asked.filter(({ path }) => path.startsWith('/user/') || path === '/identity/GetUser');
  const names = own.map(({ method, path }) => `${method} ${path}`).sort();
  ok(own.every(({ path, headers }) => path === '/identity/GetUser' || headers.includes('authorization')));
  deepEqual(names, [...new Set(names)]);
}

/** The backend was asked for the profile, which happens as soon as somebody is signed in. */
function isKnown(app: Page) {
  return app.waitForFunction(async () => {
    const asked: AskedRequest[] = await (await fetch('/control/requests')).json();
    return asked.some(({ path }) => path === '/user/profile');
  });
}
