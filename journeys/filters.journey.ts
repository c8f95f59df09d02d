import { equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { journey } from './harness/journey';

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
    steps: [dragPrice('Pris til'), raiseRooms, choose('Villa'), choose('Energimærke C')],
  },
  {
    kind: 'for rent',
    tab: 'Til leje',
    path: '/search/list/rentals',
    steps: [dragPrice('Husleje til'), raiseRooms, choose('Lejlighed'), choose('Altan')],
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

/** Down to a third of the slider, in the small steps of a finger. */
function dragPrice(name: string): Step {
  return async (page) => {
    const thumb = page.getByRole('slider', { name });
    // The sheet has come in by then.
    await thumb.click({ trial: true });
    const box = await thumb.boundingBox();
    if (!box) throw new Error(`No thumb "${name}"`);
    const x = box.x + box.width / 2;
    const y = box.y + box.height / 2;
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x - 280, y, { steps: 10 });
    await page.mouse.up();
  };
}

/** A key that is held down goes on. */
async function raiseRooms(page: Page) {
  await page.getByRole('slider', { name: 'Antal værelser fra' }).focus();
  for (let room = 1; room <= 3; room++) await page.keyboard.down('ArrowRight');
  await page.keyboard.up('ArrowRight');
}
