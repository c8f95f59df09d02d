import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './harness/journey';
import { restart } from './harness/navigation';
import { allAnswered, pause, placeAtRest } from './harness/rest';
import { toastPasses } from './harness/toasts';

const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };

for (const window of ['phone', 'tablet'] as const) {
  journey(
    `On a ${window}, a search for two places is saved, found again after a restart and deleted`,
    async ({ page }) => {
      await page.request.post('/control/accounts', { data: ACCOUNT });
      await addPlace(page, /^Søg på vej/, 'aarh', /^Aarhus/);
      await addPlace(page, 'Søg', 'oden', /^Odense/);
      await button(page, 'Fjern Aarhus +1').click();
      const found = await headline(page, 'Odense Kommune');

      await button(page, 'Gem søgning').click();
      await signIn(page);
      await button(page, 'Gem søgning').dblclick();
      await page.getByLabel('Navn på søgning').fill('Drømmen i Odense');
      await page.getByRole('switch', { name: 'Samtykke til beskeder' }).click();
      await page.getByText('Du kan altid foretage ændringer under').waitFor();
      await page.getByRole('switch', { name: /^Push/ }).click();
      await toastPasses(page, 'Søgning opdateret');
      await button(page, 'Opdater').click();

      await restart(page);
      await page.getByRole('tab', { name: 'Gemte søgninger' }).click();
      const saved = page.getByRole('link', { name: /^Drømmen i Odense/ });
      await saved.click();
      equal(await headline(page, 'Odense Kommune'), found);

      await button(page, 'Søgningen er gemt').click();
      await page.getByRole('switch', { name: /^Push/, checked: true }).waitFor();
      await button(page, 'Slet søgning').click();
      await button(page, 'Fjern søgning').click();
      await toastPasses(page, 'Søgning er ikke længere gemt');
      await button(page, 'Gem søgning').waitFor();
    },
    { window },
  );
}

journey(
  'The tip about earlier searches stays below the search box when the tablet is turned',
  async ({ page }) => {
    await page.addInitScript(() => localStorage.removeItem('@vrn_has-shown-saved-searches-prompt'));
    await restart(page);
    const tip = page.getByRole('heading', { name: 'Se seneste og gemte søgninger her' });
    const indent = async () =>
      (await placeAtRest(tip)).x - (await placeAtRest(page.getByText(/^Søg på vej/))).x;
    const before = await indent();
    await page.setViewportSize({ width: 1366, height: 1024 });
    ok(Math.abs((await indent()) - before) < 2);
  },
  { window: 'tablet' },
);

journey(
  'Somebody new is led through a first search, and saves it',
  async ({ page }) => {
    await page.request.post('/control/accounts', { data: ACCOUNT });
    const goOn = async () => {
      // As long as it takes to read a question. After that, two taps in a row count as one.
      await pause(page, 600);
      await page
        .getByRole('button', { name: /^Fortsæt/ })
        .last()
        .dblclick();
    };
    await button(page, 'Ok').click();
    await button(page, 'Spring over').click();
    await page.getByRole('radio', { name: 'Boliger til leje' }).click();
    await goOn();
    await page.getByPlaceholder(/^Søg på vej/).fill('oden');
    await button(page, /^Odense/)
      .first()
      .click();
    await goOn();
    await page.getByRole('checkbox', { name: 'Villa', exact: true }).click();
    await goOn();
    await page.getByText('4 ud af 4').waitFor();
    await goOn();

    await page.getByText('Lad os gemme din søgning').waitFor();
    await button(page, 'Gem søgningen').click();
    await signIn(page);
    await button(page, 'Gem søgningen').click();
    await button(page, 'Opdater').click();
    await button(page, 'Søgning gemt').waitFor();
    // The second click would open one of the tabs, which stand there now.
    await button(page, 'Fortsæt').dblclick();
    await headline(page, 'Odense Kommune');
    await allAnswered(page);
    const saved = await page.evaluate(() => localStorage['userSearches@store']);
    deepEqual(
      JSON.parse(saved).savedSearches.map(({ metadata }: { metadata: { name: string } }) => metadata.name),
      ['Odense, villa'],
    );
  },
  { isFirstStart: true },
);

function button(page: Page, name: string | RegExp) {
  return page.getByRole('button', { name, exact: true });
}

async function addPlace(page: Page, field: string | RegExp, text: string, suggestion: RegExp) {
  await button(page, field).last().click();
  await page
    .getByPlaceholder(/^(Søg|Tilføj)/)
    .last()
    .fill(text);
  await button(page, suggestion).first().click();
}

/** "570 boliger til salg i Odense Kommune" */
async function headline(page: Page, place: string) {
  const heading = page.getByRole('heading', { name: new RegExp(`^[\\d.]+ .* i ${place}$`) });
  await heading.waitFor();
  return heading.textContent();
}

async function signIn(page: Page) {
  await button(page, 'Log ind med email').click();
  await page.getByPlaceholder('Email', { exact: true }).fill(ACCOUNT.email);
  await page.getByPlaceholder('Kodeord', { exact: true }).fill(ACCOUNT.password);
  await button(page, 'Fortsæt').click();
  await page.getByText('Tak fordi du loggede ind på Kalvora').waitFor();
  await button(page, 'Fortsæt').click();
}
