import { equal, ok } from 'node:assert/strict';
import { journey } from './harness/journey';
import { openRoute } from './harness/navigation';

journey('Three banks compared for a home, and one followed', async ({ page }) => {
  const { cases } = await (await page.request.get('/search/cases?per_page=1&addressTypes=condo')).json();
  const [home] = cases;
  await openRoute(page, 'address', { caseID: home.caseID });
  await page.getByRole('heading', { name: 'Økonomi' }).waitFor();
  await page.getByRole('button', { name: 'Beregn boliglån' }).click();

  // Five per cent, to the krone, written as Danes do.
  const least = Math.round(home.priceCash * 0.05).toLocaleString('da-DK');
  await page.getByText(`${least} kr.`).nth(1).waitFor();
  const payments = await page.getByText(/^Egenbetaling \(\d+%\):$/).allInnerTexts();
  ok(payments.length >= 3, `Only ${payments.length} banks`);

  await page.getByRole('tab', { name: 'Hvad kan jeg købe for?' }).click();
  await page
    .getByText(/^Egenbetaling/)
    .first()
    .waitFor({ state: 'hidden' });
  await page.getByRole('tab', { name: 'Beregn lån på boligen' }).click();

  const leaving = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Beregn dit lån' }).click();
  const link = new URL((await leaving).url());
  equal(link.pathname, '/externalredirect/beregnlaanredirect');
  equal(link.searchParams.get('bankName'), 'Birkebanken');
  equal(link.searchParams.get('price'), `${home.priceCash}`);

  await page.getByRole('button', { name: 'Luk' }).click();
  await page.getByRole('heading', { name: 'Økonomi' }).waitFor();
});
