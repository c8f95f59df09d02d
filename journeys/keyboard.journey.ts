import { equal, ok } from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { DOUBLE_TAP_MS } from '../src/ui/ui-atoms/press-area/double-tap';
import { createAccount } from './harness/account';
import { journey } from './harness/journey';
import { openRoute } from './harness/navigation';
import { allAnswered, pause, placeAtRest } from './harness/rest';

const PHONE = { width: 360, height: 740 };
const ABOVE_KEYBOARD = 440;

const KEYBOARDS: Record<string, (page: Page, height: number) => Promise<void>> = {
  'makes the window smaller': (page, height) => page.setViewportSize({ ...PHONE, height }),
  'covers the page': (page, height) =>
    page.evaluate((heightInSight) => {
      Object.defineProperty(visualViewport, 'height', { value: heightInSight, configurable: true });
      visualViewport?.dispatchEvent(new Event('resize'));
    }, height),
};

for (const [whatItDoes, leaveRoom] of Object.entries(KEYBOARDS)) {
  journey(
    `A keyboard that ${whatItDoes} hides neither answers nor errors`,
    async ({ page }) => {
      const email = 'ida@mail.example';
      await createAccount(page, { email });
      const { cases } = await (await page.request.get('/search/cases?zipCodes=8000&per_page=1')).json();
      await page.setViewportSize(PHONE);
      await openRoute(page, 'address', { caseID: cases[0].caseID });
      await page.getByRole('button', { name: 'Se rejsetid fra boligen' }).click();
      const sheet = page.getByRole('dialog');
      await sheet.getByPlaceholder('Søg adresse').click();
      await leaveRoom(page, ABOVE_KEYBOARD);
      await page.keyboard.type('vesterbro 1');
      const third = sheet.getByRole('button', { name: /^Vesterbro 1/ }).nth(2);
      ok(await isInSight(third));
      await third.click();
      await sheet.getByPlaceholder('Indtast navn').fill('Arbejde');
      await leaveRoom(page, PHONE.height);
      const save = sheet.getByRole('button', { name: 'Gem rejsetid' });
      ok(await isInSight(save));
      await save.click();

      await openRoute(page, 'Login', { screen: 'LoginSignUp' });
      await page.getByPlaceholder('Email').click();
      await leaveRoom(page, ABOVE_KEYBOARD);
      for (const text of [email, 'hemmelig1', 'hemmelig1']) {
        await page.keyboard.type(text);
        await page.keyboard.press('Enter');
      }
      await allAnswered(page);
      ok(await isInSight(page.getByText('Email er allerede i brug')));
      equal(await page.getByPlaceholder('Gentag kodeord').evaluate((field) => field.matches(':focus')), true);
    },
    { expectedMessages: [/status of 400/] },
  );
}

journey('Whoever is new reaches all places that the introduction suggests', async ({ page }) => {
  await openRoute(page, 'OnboardingFlow');
  const goOn = page.getByRole('button', { name: /^Fortsæt - / });
  await goOn.waitFor();
  await pause(page, DOUBLE_TAP_MS);
  await goOn.click();
  await page.getByPlaceholder('Søg på vej').first().fill('Aarhus');
  await page
    .getByRole('button', { name: /^Aarhus/ })
    .first()
    .hover();
  await page.mouse.wheel(0, 1000);
  ok(await isInSight(page.getByRole('button', { name: /^8210 Aarhus V/ })));
});

/** Above the keyboard, and not beneath anything else. */
async function isInSight(element: Locator) {
  const { y, height } = await placeAtRest(element);
  const isOnTop = await element.evaluate((shown) => {
    const { left, right, top, bottom } = shown.getBoundingClientRect();
    return [top + 1, bottom - 1].every((edge) =>
      shown.contains(document.elementFromPoint((left + right) / 2, edge)),
    );
  });
  const heightInSight = await element.page().evaluate(() => visualViewport?.height ?? innerHeight);
  return isOnTop && y + height <= heightInSight;
}
