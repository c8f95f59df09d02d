import { equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { journey } from './harness/journey';
import { middleOf } from './harness/map';
import { placeAtRest } from './harness/rest';

type Step = (page: Page) => Promise<unknown>;

const choose =
  (name: string): Step =>
  (page) =>
    page.getByRole('checkbox', { name, exact: true }).click();

const SEARCHES: { kind: string; tab: string; path: string; steps: Step[] }[] = [
  {
    kind: 'for sale',
    tab: 'Til salg',
    path: '/search/list/cases',
    steps: [drag('Pris til', -250), raiseRooms, choose('Villa'), choose('Energimærke C')],
  },
  {
    kind: 'for rent',
    tab: 'Til leje',
    path: '/search/list/rentals',
    steps: [drag('Husleje til', -250), raiseRooms, choose('Lejlighed'), choose('Altan')],
  },
];

for (const { kind, tab, path, steps } of SEARCHES) {
  journey(`Homes ${kind} are narrowed while their number follows`, async ({ page }) => {
    await page.getByRole('tab', { name: tab }).click();
    await page.getByRole('button', { name: 'Odense', exact: true }).click();
    const heading = page.getByRole('heading', { name: /^\d+ .*bolig.* i Odense Kommune$/ });
    await heading.waitFor();
    await page.getByRole('button', { name: 'Filtre' }).click();
    const all = await countOtherThan(page, 0);

    let left = all;
    const searchesBefore = await countSearches(page, path);
    for (const step of steps) {
      await step(page);
      const fewer = await countOtherThan(page, left);
      ok(fewer < left, `${fewer} homes are left of ${left}`);
      left = fewer;
    }
    equal((await countSearches(page, path)) - searchesBefore, steps.length, 'searches for as many changes');

    await showResults(page).click();
    await page.getByRole('heading', { name: new RegExp(`^${left} `) }).waitFor();
    await page.getByRole('button', { name: `Filtre, ${steps.length} valgt` }).click();
    await page.getByRole('button', { name: 'Nulstil filtre' }).click();
    equal(await countOtherThan(page, left), all);
    await page.getByRole('button', { name: 'Luk' }).click();
    await page.getByRole('button', { name: 'Fjern Odense' }).waitFor();
  });
}

journey(
  'Thumbs that meet are parted again, and a finger on them still scrolls the sheet',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Hele Danmark' }).click();
    await page.getByRole('button', { name: 'Filtre' }).click();
    const floor = page.getByRole('slider', { name: 'Etage til' });
    const isAt = (value: string) =>
      page.locator(`[aria-label="Etage til"][aria-valuenow="${value}"]`).waitFor();
    await drag('Etage til', -400)(page);
    await isAt('0');
    await drag('Etage til', 400)(page);
    await isAt('6');

    const before = await middleOf(floor);
    const finger = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', down = 0) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x: before.x, y: before.y + down }],
      });
    await touch('touchStart');
    for (let down = 10; down <= 200; down += 10) await touch('touchMove', down);
    await touch('touchEnd');
    await placeAtRest(floor);
    ok((await middleOf(floor)).y > before.y + 100);
  },
);

journey('A typed number takes the place of the one before, on a busy device too', async ({ page }) => {
  await page.getByRole('button', { name: 'Hele Danmark' }).click();
  await page.getByRole('button', { name: 'Filtre' }).click();
  const price = page.getByRole('textbox', { name: 'Pris fra' });
  // The sheet has come in by then.
  await price.click({ trial: true });
  await page.evaluate(letKeysOvertakeTimers);
  await price.click();
  for (const [typed, shown] of [
    ['1500000', '1.500.000'],
    ['2000000', '2.000.000'],
  ] as const) {
    await page.keyboard.type(typed);
    equal(await price.inputValue(), shown);
    await page.keyboard.press('Enter');
  }
});

/** Runs in the browser. A busy one handles what was typed before what the app has put off for a moment. */
function letKeysOvertakeTimers() {
  const { setTimeout } = window;
  window.setTimeout = ((run: () => void, timeMs = 0) =>
    setTimeout(run, timeMs + 1000)) as typeof window.setTimeout;
}

function showResults(page: Page) {
  return page.getByRole('button', { name: /^Vis [\d.]+ resultater$/ });
}

/** The number on the button, once it is another one. */
async function countOtherThan(page: Page, before: number) {
  const button = await showResults(page).elementHandle();
  const count = await page.waitForFunction(
    ([element, old]) => {
      const shown = Number(element?.textContent?.replace(/\D/g, ''));
      return element?.ariaBusy !== 'true' && shown !== old && shown;
    },
    [button, before] as const,
  );
  return Number(await count.jsonValue());
}

async function countSearches(page: Page, path: string) {
  const requests: AskedRequest[] = await (await page.request.get('/control/requests')).json();
  return requests.filter((request) => request.path === path).length;
}

/** In the small steps of a finger. */
function drag(name: string, toRight: number): Step {
  return async (page) => {
    const thumb = page.getByRole('slider', { name });
    // The sheet has come in by then.
    await thumb.click({ trial: true });
    const { x, y } = await middleOf(thumb);
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x + toRight, y, { steps: 10 });
    await page.mouse.up();
  };
}

/** A key that is held down goes on. */
async function raiseRooms(page: Page) {
  await page.getByRole('slider', { name: 'Antal værelser fra' }).focus();
  for (let room = 1; room <= 3; room++) await page.keyboard.down('ArrowRight');
  await page.keyboard.up('ArrowRight');
}
