import { journey } from './harness/journey';

journey('shows the four tabs', async ({ page }) => {
  await page.getByRole('heading', { name: 'Find bolig' }).waitFor();
  await page.screenshot({ path: '/tmp/frame1.png' });
  console.log(await page.locator('body').ariaSnapshot());
});
