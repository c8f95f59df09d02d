import { equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './harness/journey';
import { currentRoute, openRoute } from './harness/navigation';
import { allAnswered, pause } from './harness/rest';

journey('All pictures of a home, its floor plan and its place on the map', async ({ page }) => {
  const { caseID, images, floorPlanImages } = await homeWithFloorPlan(page);
  const count = images.length + floorPlanImages.length;
  await openRoute(page, 'address', { caseID });
  await page.getByRole('button', { name: `1/${images.length}, se alle billeder` }).click();

  const first = page.getByRole('button', { name: `Billede 1 af ${count}` });
  await first.waitFor();
  await page.keyboard.press('PageDown');
  await page.waitForFunction(isAbove, await first.elementHandle());
  await page.getByRole('button', { name: `Billede 2 af ${count}` }).click();
  const viewer = page.getByRole('dialog', { name: 'Billeder' });
  const picture = (number: number) => viewer.getByLabel(`Billede ${number} af ${count}`, { exact: true });
  await page.keyboard.press('ArrowLeft');
  await viewer.getByText(`1/${count}`).waitFor();
  await page.keyboard.press('ArrowRight');
  await viewer.getByText(`2/${count}`).waitFor();
  for (let number = 3; number <= count; number++) {
    // The next one is there before it is asked for.
    await picture(number).locator('img').waitFor({ state: 'attached' });
    await viewer.getByRole('button', { name: 'Næste billede' }).click();
    await viewer.getByText(`${number}/${count}`).waitFor();
  }
  // The arrow that was pressed has gone, and must not take the keys with it.
  await page.keyboard.press('ArrowLeft');
  await viewer.getByText(`${count - 1}/${count}`).waitFor();
  await page.keyboard.press('ArrowRight');
  await viewer.getByText(`${count}/${count}`).waitFor();
  await page.waitForFunction(hasLoaded, `Billede ${count} af ${count}`);

  await page.setViewportSize({ width: 844, height: 390 });
  await viewer.getByText(`${count}/${count}`).waitFor();
  await page.waitForFunction(fillsWindow, `Billede ${count} af ${count}`);
  await page.setViewportSize({ width: 390, height: 844 });
  await page.keyboard.press('Escape');
  await viewer.waitFor({ state: 'hidden' });
  equal(await currentRoute(page), 'presentation-gallery');
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'Se på kort' }).click();
  await page.getByText(/mio\.$/).waitFor();
  await page.getByRole('button', { name: 'Satellit' }).click();
  await page.getByRole('button', { name: 'Kort', exact: true }).click();
  await allAnswered(page);
  const asked = await requestsFor(page, caseID);
  await page.getByRole('button', { name: 'Luk kort' }).click();
  await page.getByRole('button', { name: 'Se på kort' }).waitFor();
  equal(await requestsFor(page, caseID), asked);
});

journey(
  'A picture comes by itself after a moment without connection',
  async ({ page }) => {
    const picture = /\/sold\.\w+\.png$/;
    await page.route(picture, (route) => route.abort());
    await page.getByRole('tab', { name: 'Solgte' }).click();
    await page.getByRole('button', { name: /^Søg på vej/ }).click();
    await page.keyboard.type('odense');
    const failure = page.waitForEvent('requestfailed', (request) => picture.test(request.url()));
    await page
      .getByRole('button', { name: /^Odense/ })
      .first()
      .click();
    await failure;
    await page.unroute(picture);
    const shown = page
      .getByRole('link', { name: /Ikke til salg/ })
      .first()
      .locator('img');
    while (!(await shown.evaluate((image: HTMLImageElement) => image.naturalWidth > 0)))
      await pause(page, 50);
  },
  { expectedMessages: [/ERR_FAILED/] },
);

type ListedHome = { caseID: string; images: object[]; floorPlanImages: object[] };

async function homeWithFloorPlan(page: Page): Promise<ListedHome> {
  const list = await (await page.request.get('/search/cases?per_page=20&addressTypes=condo')).json();
  for (const { caseID } of list.cases as ListedHome[]) {
    const home: ListedHome = await (await page.request.get(`/cases/${caseID}`)).json();
    if (home.floorPlanImages?.length > 0) return home;
  }
  throw new Error('No sample home has a floor plan');
}

function hasLoaded(label: string) {
  const pictures = Array.from(document.querySelectorAll<HTMLImageElement>(`[aria-label="${label}"] img`));
  return pictures.some(({ complete, naturalWidth }) => complete && naturalWidth > 0);
}

function isAbove(element: Element | null) {
  return element !== null && element.getBoundingClientRect().bottom < 0;
}

/** From edge to edge, once the page has been drawn anew. */
function fillsWindow(label: string) {
  const boxes = Array.from(document.querySelectorAll(`[aria-label="${label}"]`), (picture) =>
    picture.getBoundingClientRect(),
  );
  return boxes.some(({ x, width }) => x === 0 && width === 844);
}

/** How often the app has asked for the record of a home. */
async function requestsFor(page: Page, caseID: string) {
  const requests: { path: string }[] = await (await page.request.get('/control/requests')).json();
  ok(requests.length > 0);
  return requests.filter(({ path }) => path.includes(`/cases/${caseID}`)).length;
}
