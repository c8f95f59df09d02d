import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { AskedRequest } from '../sample-backend/control/traffic';
import { journey } from './harness/journey';
import { currentRoute, openRoute } from './harness/navigation';
import { allAnswered, placeAtRest } from './harness/rest';

/** "Skovvej 12B, 3. tv." */
const ADDRESS = /^[^,\d]+ \d+[A-Z]?(, [^,]+)*$/;

journey('A sold home, its photos from the air, and another one nearby', async ({ page }) => {
  const { addresses } = await load(page, '/search/list/addresses?per_page=1&addressTypes=condo');
  const [{ addressID, roadName, houseNumber }] = addresses;
  const title = page.getByText(new RegExp(`^${roadName} ${houseNumber}\\b`)).filter({ visible: true });
  await page.request.post('/control/rules', { data: { path: '/promotion', delayMs: 2000 } });
  await openRoute(page, 'PresentationSoldAddress', { addressID });
  await title.first().waitFor();
  await page.getByText(/^Seneste salgspris: [\d.]+ kr\.$/).waitFor();
  const nextSection = page.getByRole('heading', { name: 'Pris og udvikling' });
  const { y } = await placeAtRest(nextSection);
  await page.getByRole('heading', { name: 'Sponsoreret indhold' }).waitFor();
  const moved = (await placeAtRest(nextSection)).y - y;
  ok(Math.abs(moved) < 10, 'The page jumps when sponsored content arrives');

  await page.getByRole('button', { name: '1/5, se alle billeder' }).click();
  await page.getByRole('button', { name: 'Billede 2 af 5' }).last().click();
  await page.getByText('2/5').waitFor();
  await page.getByRole('button', { name: 'Luk' }).click();
  await back(page);
  await visitMap(page);

  await page.getByRole('heading', { name: 'Pris og udvikling' }).scrollIntoViewIfNeeded();
  await page.getByRole('heading', { name: 'Solgte boliger i nærheden' }).scrollIntoViewIfNeeded();
  await allAnswered(page);
  const other = page.getByRole('link', { name: ADDRESS }).filter({ visible: true }).first();
  const otherAddress = await other.innerText();
  await other.click();
  // It takes the place of the first one, and is no longer among its neighbours.
  await page.getByRole('link', { name: otherAddress, exact: true }).waitFor({ state: 'detached' });
  await page.getByText(otherAddress, { exact: true }).waitFor();
  await back(page);
  equal(await currentRoute(page), 'SearchIndex');
});

journey('A home for rent', async ({ page }) => {
  const { cases } = await load(page, '/search/list/rentals?per_page=1');
  const [{ caseID, caseUrl, monthlyExpense, priceCash }] = cases;
  await openRoute(page, 'PresentationRentalAddress', { caseID });
  await page.getByText(`${monthlyExpense.toLocaleString('da-DK')} kr./md`, { exact: true }).waitFor();
  await page.getByText(`${priceCash.toLocaleString('da-DK')} kr. i depositum`).waitFor();

  await page.evaluate(() => Object.defineProperty(navigator, 'clipboard', { value: undefined }));
  await page.getByRole('button', { name: 'Del bolig' }).click();
  await page.getByRole('alertdialog', { name: 'Her er linket' }).getByText(caseUrl).waitFor();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: /se alle billeder$/ }).click();
  await page
    .getByRole('button', { name: /^Billede 1 af / })
    .last()
    .waitFor();
  await back(page);
  await visitMap(page);

  const leaving = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Se hos mægler' }).click();
  equal(new URL((await leaving).url()).pathname, `/viderestilling/${caseID}`);
  await back(page);
  equal(await currentRoute(page), 'SearchIndex');
});

journey('A home that comes soon, whose address stays secret', async ({ page }) => {
  const { previews } = await load(page, '/search/previews?per_page=1');
  const [{ previewID, address }] = previews;
  await openRoute(page, 'PresentationPreviewAddress', { previewID });
  await page.getByRole('heading', { name: 'Kommer snart til salg' }).waitFor();
  await allAnswered(page);
  const asked: AskedRequest[] = await load(page, '/control/requests');
  const ofHome = asked.filter(({ path }) => path.startsWith(`/previews/${previewID}`));
  // The visit is counted and the home asked for at the same time, so either may come first.
  deepEqual(ofHome.map(({ method }) => method).sort(), ['GET', 'POST']);
  await page.getByRole('button', { name: `${address.zip.zipCode} ${address.zip.name}` }).click();
  await page.getByText(/^Boligens adresse må ikke vises/).waitFor();
  await page.getByRole('button', { name: 'Luk kort' }).click();

  const leaving = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Kontakt mægler' }).click();
  equal(new URL((await leaving).url()).pathname, `/viderestillingkommersnart/${previewID}`);
  await back(page);
  equal(await currentRoute(page), 'SearchIndex');
});

async function load(page: Page, path: string) {
  return (await page.request.get(path)).json();
}

function back(page: Page) {
  return page.getByRole('button', { name: 'Tilbage' }).click();
}

async function visitMap(page: Page) {
  await page.getByRole('button', { name: 'Se på kort' }).click();
  await page.getByRole('button', { name: 'Luk kort' }).click();
  await page.getByRole('button', { name: 'Se på kort' }).waitFor();
}
