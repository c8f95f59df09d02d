import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { moveFingers } from './harness/fingers';
import { journey } from './harness/journey';
import { allAnswered, pause, placeAtRest, scrollTo } from './harness/rest';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const homes = (page: Page) => page.getByRole('link', { name: / kr\./ });

journey('A search leads to a home and back to its place in the list', async ({ page }) => {
  await button(page, 'Odense').click();
  await page.getByRole('heading', { name: /^\d+ boliger til salg i Odense Kommune$/ }).waitFor();
  await readOn(page, '/search/list/cases');
  await openHomeAndComeBack(page, '/search/list/cases');

  await page.getByRole('tab', { name: 'Søg' }).click();
  await page.getByRole('link', { name: /^Odense.* nye?$/ }).click();
  await button(page, 'Fjern Odense').waitFor();
});

const OTHER_HOMES = [
  {
    kind: 'for rent',
    path: '/search/list/rentals',
    heading: /^\d+ lejeboliger i Odense Kommune$/,
    sorting: { label: 'Mdl. husleje', sortBy: 'rent' },
    find: async (page: Page) => {
      await page.getByRole('tab', { name: 'Til leje' }).click();
      await button(page, 'Odense').click();
    },
  },
  {
    kind: 'that were sold',
    path: '/search/list/addresses',
    heading: /^\d+ solgte boliger i Odense Kommune$/,
    sorting: { label: 'Salgspris', sortBy: 'soldPrice' },
    find: async (page: Page) => {
      await page.getByRole('tab', { name: 'Solgte' }).click();
      await page.getByRole('button', { name: /^Søg på vej/ }).click();
      await page.keyboard.type('odense');
      await page
        .getByRole('button', { name: /^Odense/ })
        .first()
        .click();
    },
  },
  {
    kind: 'that come soon',
    path: '/search/previews',
    heading: /^\d+ boliger kommer snart til salg i Odense Kommune$/,
    sorting: { label: 'Kontantpris', sortBy: 'price' },
    find: async (page: Page) => {
      await button(page, 'Odense').click();
      await page.getByRole('button', { name: /Boliger der snart kommer til salg/ }).click();
    },
  },
];

for (const { kind, path, heading, sorting, find } of OTHER_HOMES) {
  journey(`Homes ${kind} are found, sorted and read like those for sale`, async ({ page }) => {
    await find(page);
    await page.getByRole('heading', { name: heading }).waitFor();
    await page.getByRole('button', { name: 'Sortering' }).click();
    await page.getByRole('dialog').getByRole('radio', { name: sorting.label }).click();
    await button(page, 'Vis søgning').click();
    while (!(await hasAsked(page, path, { sortBy: sorting.sortBy }))) await pause(page, 50);
    await readOn(page, path);
    await openHomeAndComeBack(page, path);
  });
}

journey(
  'A list keeps its place while a tablet is turned',
  async ({ page }) => {
    const upright = { width: 1024, height: 1366 };
    const lying = { width: 1366, height: 1024 };
    await page.setViewportSize(lying);
    await button(page, 'Odense').click();
    await page.getByRole('button', { name: /Boliger der snart kommer til salg/ }).click();
    await page.getByRole('heading', { name: /snart til salg i Odense/ }).waitFor();
    await readOn(page, '/search/previews');
    const name = await homes(page).nth(3).getAttribute('aria-label');
    const home = page.getByRole('link', { name: name ?? '', exact: true });
    const { y } = await scrollTo(home);
    for (const window of [upright, lying, upright]) {
      await page.setViewportSize(window);
      await allAnswered(page);
      equal((await placeAtRest(home)).y, y);
    }
  },
  { window: 'tablet' },
);

journey('A finger scrolls the page also where something hovers over it', async ({ page }) => {
  await button(page, 'Odense').click();
  await scrollFrom(page, button(page, 'Se kort'), homes(page).first());

  await homes(page).first().click();
  const area = page.getByRole('button', { name: /^Boligareal/ }).filter({ visible: true });
  await area.click();
  const explanation = page.getByRole('dialog').getByRole('heading');
  await scrollFrom(page, explanation, area);
  await explanation.waitFor({ state: 'detached' });

  await area.click();
  await explanation.waitFor();
  // What lies below it takes the press, and the explanation goes.
  await button(page, 'Tilbage').click();
  await homes(page).first().waitFor();
});

journey('Whoever comes back to the app after a while finds the list up to date', async ({ page }) => {
  await button(page, 'Odense').click();
  await homes(page).first().waitFor();
  await allAnswered(page);
  const allSold = { path: '/search/list/cases', status: 200, body: { cases: [], totalHits: 0 } };
  await page.request.post('/control/rules', { data: allSold });
  await page.evaluate(() => {
    const later = Date.now() + 11 * 60_000;
    Date.now = () => later;
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await page.getByText('Vi fandt desværre ingen boliger').waitFor();
});

async function scrollFrom(page: Page, hovering: Locator, content: Locator) {
  const { y } = await placeAtRest(content);
  const from = await placeAtRest(hovering);
  await moveFingers(page, { from, to: { x: from.x, y: from.y - 60 } });
  ok((await placeAtRest(content)).y < y);
}

async function readOn(page: Page, path: string) {
  await homes(page).first().hover();
  const { height = 0 } = page.viewportSize() ?? {};
  // The list is as long as what it has drawn, so one turn of the wheel may end long before its last home.
  while (!(await hasAsked(page, path, { per_page: '48' }))) {
    await page.mouse.wheel(0, height);
    await pause(page, 50);
  }
  // What it adds between the homes moves those below.
  await allAnswered(page);
}

async function openHomeAndComeBack(page: Page, path: string) {
  const anyHome = homes(page).nth(3);
  // A list that still moves shows other homes in the same rows.
  await placeAtRest(anyHome);
  const name = await anyHome.getAttribute('aria-label');
  const home = page.getByRole('link', { name: name ?? '', exact: true });
  const place = await scrollTo(home);
  await home.click();
  await page.request.post('/control/reset');
  await button(page, 'Tilbage').click();
  deepEqual(await placeAtRest(home), place);
  equal((await searches(page, path)).length, 0);
}

async function hasAsked(page: Page, path: string, wanted: Readonly<Record<string, string>>) {
  const queries = (await searches(page, path)).map(({ query }) => query as Record<string, string>);
  return queries.some((query) => Object.entries(wanted).every(([name, value]) => query[name] === value));
}

async function searches(page: Page, searchPath: string) {
  const requests: AskedRequest[] = await (await page.request.get('/control/requests')).json();
  return requests.filter(({ path }) => path === searchPath);
}
