import { ok } from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { journey } from './harness/journey';
import { openRoute, restart } from './harness/navigation';
import { pause, placeAtRest, scrollTo } from './harness/rest';
import { toastPasses } from './harness/toasts';

const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };
const PAGE_SIZE = 20;
const AFTER_THE_JOURNEY_MS = 600_000;
const SEARCH = {
  searchID: '',
  query: { scope: 'ON_MARKET', municipalities: ['Odense'] },
  metadata: { name: 'Hjemme i Odense' },
};

journey('A person looks through what they have saved', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const savedTab = page.getByRole('tab', { name: 'Gemt', exact: true });
  const headers = await signIn(page);
  const [first = ''] = await saveHomes(page, headers, PAGE_SIZE + 1);
  await page.request.post('/user/searches', { headers, data: SEARCH });
  await restart(page);

  await savedTab.click();
  const firstHeading = page.getByRole('heading', { name: 'Til salg' });
  await firstHeading.waitFor();
  await readOnTo(page, button('Næste side'));
  await button('Næste side').scrollIntoViewIfNeeded();
  // A second press leads to the top.
  await savedTab.click();
  while (((await firstHeading.boundingBox())?.y ?? 0) <= 0) await pause(page, 50);
  await readOnTo(page, button('Næste side'));
  await button('Næste side').click();
  const home = page.getByRole('link', { name: new RegExp(`^${first},`) });
  await home.waitFor();
  await button('Forrige side').waitFor();

  await button('Se kort').click();
  await page
    .getByRole('region', { name: 'Kort' })
    .getByRole('button', { name: new RegExp(first) })
    .click();
  await page.getByRole('region', { name: 'Valgte boliger' }).getByRole('link').click();

  await button(/^Fjern .* fra gemte$/).click();
  await button('Fjern bolig').click();
  // It slides over the heart.
  await toastPasses(page, 'Boligen er ikke længere gemt');
  await button(/^Gem .*/).click();
  await toastPasses(page, 'Se den under ‘Gemte’');
  await page.getByRole('dialog').getByRole('button', { name: 'Luk' }).click();
  await button('Tilbage').click();
  // Its page went with it, and what was saved last comes first.
  await button('Se liste').waitFor();
  await page.goBack();
  await home.waitFor();

  await page.getByRole('tab', { name: 'Søgninger' }).click();
  const inOdense = page.getByRole('heading', { name: / boliger til salg i Odense Kommune$/ });
  await page.getByRole('link', { name: /^Hjemme i Odense/ }).click();
  await inOdense.waitFor();
  await page.goBack();
  await page.getByRole('link', { name: /^Hjemme i Odense/ }).click();
  await inOdense.waitFor();

  await page.request.post('/control/rules', {
    data: { method: 'POST', path: '/user/searches', delayMs: AFTER_THE_JOURNEY_MS, times: 1 },
  });
  await button('Fjern Odense').click();
  await button('Gem søgning').click();
  await page.getByText('Din søgning er gemt').waitFor();
  // The app ends before the backend has answered, and starts again when nothing can be on its way any more.
  await page.addInitScript(() => {
    const stored = String(localStorage['userSearches@store']);
    localStorage['userSearches@store'] = stored.replace(/"sinceMs":\d+/g, '"sinceMs":1');
  });
  const saving = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().endsWith('/user/searches'),
  );
  await restart(page);
  await saving;
  await savedTab.click();
  await page.getByRole('tab', { name: 'Søgninger' }).click();
  await page.getByRole('link', { name: /^Danmark, alle boligtyper/ }).waitFor();
});

journey(
  'A saved home stays in sight when the tablet is turned, also on the page of one, and after a look at the searches',
  async ({ page }) => {
    const upright = { width: 1024, height: 1366 };
    const lying = { width: 1366, height: 1024 };
    const names = await saveHomes(page, await signIn(page), PAGE_SIZE);
    await restart(page);
    await page.getByRole('tab', { name: 'Gemt', exact: true }).click();
    const [late, later] = [names[7], names[2]].map((name) =>
      page.getByRole('link', { name: new RegExp(`^${name},`) }),
    ) as [Locator, Locator];

    await readOnTo(page, late);
    await scrollTo(late);
    await page.getByRole('tab', { name: 'Søgninger', exact: true }).click();
    await late.waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Boliger', exact: true }).click();
    await isInSight(late);
    for (const window of [lying, upright]) {
      await page.setViewportSize(window);
      await isInSight(late);
    }
    await late.click();
    const back = page.getByRole('button', { name: 'Tilbage' });
    await back.waitFor();
    await page.setViewportSize(lying);
    await back.click();
    await isInSight(late);

    while (!(await later.isVisible())) {
      await page.mouse.wheel(lying.width / 2, 0);
      await pause(page, 50);
    }
    await scrollTo(later);
    await page.setViewportSize(upright);
    await isInSight(later);
  },
  { window: 'tablet' },
);

/** Gives what lets a request speak in the user's name. */
async function signIn(page: Page) {
  await page.request.post('/control/accounts', { data: ACCOUNT });
  await openRoute(page, 'Login');
  await page.getByRole('button', { name: 'Log ind med email' }).click();
  await page.getByPlaceholder('Email', { exact: true }).fill(ACCOUNT.email);
  await page.getByPlaceholder('Kodeord', { exact: true }).fill(ACCOUNT.password);
  const question = page.waitForRequest((request) => request.url().endsWith('/user/favorites/ids'));
  await page.getByRole('button', { name: 'Fortsæt', exact: true }).click();
  return { authorization: (await (await question).headerValue('authorization')) ?? '' };
}

type Found = { cases: { address: { addressID: string; roadName: string; houseNumber: string } }[] };

/** Gives their roads and numbers. The one saved first is the last in the list. */
async function saveHomes(page: Page, headers: Record<string, string>, count: number) {
  const { cases }: Found = await (await page.request.get(`/search/list/cases?per_page=${count}`)).json();
  for (const { address } of cases) {
    await page.request.put(`/user/addresses/${address.addressID}/favorite`, { headers });
  }
  return cases.map(({ address }) => `${address.roadName} ${address.houseNumber}`);
}

async function isInSight(home: Locator) {
  const { width = 0, height = 0 } = home.page().viewportSize() ?? {};
  const place = await placeAtRest(home);
  const middle = { x: place.x + place.width / 2, y: place.y + place.height / 2 };
  ok(middle.x > 0 && middle.x < width && middle.y > 0 && middle.y < height, JSON.stringify(place));
}

async function readOnTo(page: Page, wanted: Locator) {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await page.mouse.move(width / 2, height / 2);
  while (!(await wanted.isVisible())) {
    await page.mouse.wheel(0, height);
    await pause(page, 50);
  }
}
