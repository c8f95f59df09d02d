import { deepEqual, equal } from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { journey } from './harness/journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const homes = (page: Page) => page.getByRole('link', { name: / kr\./ });

journey('A search leads to a home and back to its place in the list', async ({ page }) => {
  await button(page, 'Odense').click();
  await page.getByRole('heading', { name: /^\d+ boliger til salg i Odense Kommune$/ }).waitFor();
  await homes(page).first().hover();
  await page.mouse.wheel(0, 9000);
  // The list has grown by then.
  await isAsked(page, '48');

  const home = homes(page).nth(3);
  await home.scrollIntoViewIfNeeded();
  const name = await home.getAttribute('aria-label');
  const place = await placeAtRest(home);
  await home.click();
  await button(page, 'Annuller').click();
  await page.request.post('/control/reset');
  await button(page, 'Tilbage').click();
  const sameHome = page.getByRole('link', { name: name ?? '', exact: true });
  deepEqual(await placeAtRest(sameHome), place);
  equal((await searches(page)).length, 0);

  await page.getByRole('tab', { name: 'Søg' }).click();
  await page.getByRole('link', { name: /^Odense.* nye?$/ }).click();
  await button(page, 'Fjern Odense').waitFor();
});

/** Screens slide in, and a list takes a moment to find its place. */
async function placeAtRest(link: Locator) {
  for (let before = await link.boundingBox(); ; ) {
    await link.page().waitForTimeout(150);
    const place = await link.boundingBox();
    if (isDeepStrictEqual(place, before)) return place;
    before = place;
  }
}

async function isAsked(page: Page, pageSize: string) {
  for (;;) {
    const sizes = (await searches(page)).map(({ query }) => (query as { per_page?: string }).per_page);
    if (sizes.includes(pageSize)) return;
    await page.waitForTimeout(50);
  }
}

async function searches(page: Page) {
  const requests: AskedRequest[] = await (await page.request.get('/control/requests')).json();
  return requests.filter(({ path }) => path === '/search/list/cases');
}
