import { deepEqual, equal, ok } from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { DOUBLE_TAP_MS } from '../src/ui/ui-atoms/press-area/double-tap';
import { journey } from './harness/journey';
import { openRoute } from './harness/navigation';
import { allAnswered, pause, placeAtRest } from './harness/rest';

const TRAVEL_TIME = /^(\d+t )?\d+m\. \/[\d,.]+ k?m\.$/;

journey('All about a home for sale, and about one like it', async ({ page }) => {
  const homes = '/search/cases?zipCodes=8000&addressTypes=condo&per_page=3';
  const { cases } = await (await page.request.get(homes)).json();
  const [home, work, school] = cases;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openRoute(page, 'address', { caseID: home.caseID });

  await button(page, 'Se rejsetid fra boligen').click();
  equal(await riseOnClosing(page.getByRole('dialog')), 0);
  await button(page, 'Se rejsetid fra boligen').click();
  await addPlace(page, 'Arbejde', work.address);
  // What opened the sheet is gone, so keys go on from its section.
  await page.keyboard.press('Tab');
  equal(await page.locator(':focus').getAttribute('aria-label'), 'I bil');
  await button(page, 'Tilføj ny adresse').click();
  await addPlace(page, 'Skole', school.address);
  const byCar = await travelTimes(page, []);
  await page.getByRole('tab', { name: 'På cykel' }).click();
  await page.getByText('Rejsetid på cykel fra boligen').waitFor();
  const byBicycle = await travelTimes(page, byCar);

  await section(page, 'Pris og udvikling').scrollIntoViewIfNeeded();
  await section(page, 'Sammenlign med markedet').scrollIntoViewIfNeeded();
  const perSquareMetre = `${home.perAreaPrice.toLocaleString('da-DK')} kr./m²`;
  await page.getByText(perSquareMetre, { exact: true }).first().waitFor();
  await page.getByRole('img', { name: /^Fra [\d.]+ kr\. i .* til [\d.]+ kr\. i / }).waitFor();

  await section(page, 'Skoler tæt på boligen').scrollIntoViewIfNeeded();
  await button(page, 'Vis flere').click();
  await pause(page, DOUBLE_TAP_MS);
  // In one go, as on a busy phone, where the app hears of the scrolling only after the press.
  const foldedAt = await button(page, 'Vis færre').evaluate((toggle: HTMLElement) => {
    toggle.scrollIntoView();
    const { top } = toggle.getBoundingClientRect();
    toggle.click();
    return top;
  });
  equal((await placeAtRest(button(page, 'Vis flere'))).y, foldedAt);
  await page.getByRole('tab', { name: 'Privatskoler' }).click();
  await page.getByText('Karaktergns.').first().waitFor();

  const similar = section(page, 'Lignende boliger');
  await similar.scrollIntoViewIfNeeded();
  await allAnswered(page);
  const place = await placeAtRest(similar);
  const other = page.getByRole('link', { name: /^.+, [\d.]+ kr\., Ejerlejlighed/ }).filter({ visible: true });
  await other.first().click();
  const fromOther = await travelTimes(page, byBicycle);
  await allAnswered(page);

  await page.request.post('/control/reset');
  await button(page, 'Tilbage').click();
  deepEqual(await placeAtRest(similar), place);
  equal(await page.getByRole('tab', { name: 'Privatskoler' }).getAttribute('aria-selected'), 'true');
  deepEqual(await travelTimes(page, fromOther), byBicycle);
  const asked: AskedRequest[] = await (await page.request.get('/control/requests')).json();
  deepEqual(
    asked.map(({ path }) => path),
    [],
  );

  await button(page, 'Del bolig').click();
  await page.getByText('Linket er kopieret').waitFor();
  ok((await page.evaluate(() => navigator.clipboard.readText())).includes(home.caseUrl));
});

function button(page: Page, name: string) {
  return page.getByRole('button', { name, exact: true }).filter({ visible: true });
}

function section(page: Page, name: string) {
  return page.getByRole('heading', { name, exact: true }).filter({ visible: true });
}

/** How far a sheet hops up before it goes down. */
function riseOnClosing(sheet: Locator) {
  return sheet.getByRole('button', { name: 'Luk' }).evaluate(async (button: HTMLElement) => {
    let place = Number.POSITIVE_INFINITY;
    // Until it has come to rest it still rises from below the window.
    while (place !== button.getBoundingClientRect().top || place > innerHeight) {
      place = button.getBoundingClientRect().top;
      await new Promise(requestAnimationFrame);
    }
    let highest = place;
    button.click();
    while (button.isConnected) {
      highest = Math.min(highest, button.getBoundingClientRect().top);
      await new Promise(requestAnimationFrame);
    }
    return place - highest;
  });
}

async function addPlace(page: Page, name: string, address: { roadName: string; houseNumber: string }) {
  const place = `${address.roadName} ${address.houseNumber}`;
  const dialog = page.getByRole('dialog', { name: 'Se rejsetid fra boligen' });
  await dialog.getByPlaceholder('Søg adresse').fill(place);
  await dialog.getByRole('button', { name: place }).first().click();
  await dialog.locator(':focus[placeholder="Indtast navn"]').fill(name);
  await dialog.getByRole('button', { name: 'Gem rejsetid' }).click();
  await page.getByText(`Til: ${name}, ${place}`).filter({ visible: true }).waitFor();
  await dialog.waitFor({ state: 'detached' });
}

/** To both places, as soon as they are other ones than before. While one page slides over another, both show theirs. */
async function travelTimes(page: Page, before: string[]) {
  for (;;) {
    const times = await page.getByText(TRAVEL_TIME).filter({ visible: true }).allInnerTexts();
    if (times.length === 2 && !isDeepStrictEqual(times, before)) return times;
    await pause(page, 50);
  }
}
