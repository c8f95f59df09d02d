import { deepEqual, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { NavigateArguments } from '../src/foundation/routes';
import { findBarriers } from './harness/accessibility';
import { createAccount, signIn } from './harness/account';
import { findCutTexts } from './harness/cut-texts';
import { journey } from './harness/journey';
import { openRoute } from './harness/navigation';
import { allAnswered, pause } from './harness/rest';

// Sheets and dialogs are checked wherever a journey opens them. This one opens those that the others pass by.
journey('Every explanation can be read aloud, and closed by a key', async ({ page }) => {
  const { caseID } = await findHomes(page);
  await openRoute(page, 'SearchResults');
  await readExplanation(page, /^Se forskellen på/);
  await openRoute(page, 'address', { caseID });
  for (const opener of EXPLAINED_FACTS) await readExplanation(page, opener);
  // What stands further down is drawn only when people come near.
  await page.getByRole('heading', { name: 'Pris og udvikling' }).scrollIntoViewIfNeeded();
  await readExplanation(page, /, vælg periode$/);

  await openRoute(page, 'More');
  await page.getByRole('link', { name: 'Find en mægler' }).click();
  await page.getByText('Du forlader nu appen').waitFor();
  deepEqual(await findBarriers(page), []);
});

journey('Every page can be read aloud, and used by keys', async ({ page }) => {
  const homes = await findHomes(page);
  await createAccount(page, {
    email: 'ida@mail.example',
    savedHomes: [homes.addressID],
    savedSearches: ['Fyn', 'Vestjylland'],
  });
  await checkPages(page, [
    ['SearchIndex'],
    ['Search'],
    ['SearchResults'],
    ['Notifications'],
    ['favorites'],
    ['More'],
    ['Login'],
    ['Login', { screen: 'LoginSignUp' }],
    ['Login', { screen: 'LoginSignIn' }],
    ['Login', { screen: 'LoginResetPassword' }],
    ['welcome'],
    ['error-screen'],
    ['no-internet'],
    ['OnboardingIntro'],
    ['OnboardingFlow'],
    ['OnboardingSaveSearch'],
    ...pagesOf(homes),
  ]);
  await openRoute(page, 'SearchIndex');
  await signIn(page, 'ida@mail.example');
  await checkPages(page, [
    ['SearchIndex'],
    ['Notifications'],
    ['favorites'],
    ['favorites', { tab: 'searches' }],
    ['More'],
    ['More', { screen: 'MoreAboutApp' }],
    ['More', { screen: 'MoreConsent' }],
  ]);

  await openRoute(page, 'SearchResults');
  await page.getByRole('button', { name: 'Gem søgning' }).press('Enter');
  await page.getByRole('link', { name: 'Gemte' }).press('Enter');
  await page.getByRole('tab', { name: 'Gemt', exact: true, selected: true }).waitFor();
});

journey('Keys lead from home to home in the order that one sees', async ({ page }) => {
  const answer = page.waitForResponse(/list\/cases.*Odense/);
  await page.getByRole('button', { name: 'Odense', exact: true }).click();
  const { cases }: { cases: ListedHome[] } = await (await answer).json();
  await page.getByRole('link', { name: / kr\./ }).first().waitFor();
  await page.mouse.move(195, 400);
  // By then, the rows of the first homes hold other ones.
  for (let turn = 0; turn < 12; turn++) {
    await page.mouse.wheel(0, 400);
    await pause(page, 100);
  }
  // Late ones would draw the rows anew while the keys go through them.
  await allAnswered(page);
  await page.waitForFunction(focusHomeInView);
  const reached: number[] = [];
  for (let stop = 0; stop < 12; stop++) {
    const name = await page.evaluate(() => document.activeElement?.getAttribute('aria-label') ?? '');
    const place = cases.findIndex(({ address }) =>
      name.startsWith(`${address.roadName} ${address.houseNumber},`),
    );
    if (place >= 0) reached.push(place);
    await page.keyboard.press('Shift+Tab');
  }
  const [first = 0] = reached;
  ok(reached.length > 1);
  deepEqual(
    reached,
    reached.map((_, index) => first - index),
  );
});

journey('Whoever moves by keys goes on near what has gone away, or in what has come', async ({ page }) => {
  await page.getByRole('button', { name: 'Odense', exact: true }).click();
  const place = page.getByRole('button', { name: 'Fjern Odense' });
  await place.press('Enter');
  await place.waitFor({ state: 'detached' });
  await page.locator(':focus').filter({ hasText: /^Søg$/ }).waitFor();

  // A message that is tapped opens its home over the sheet.
  await page.getByRole('button', { name: 'Filtre' }).press('Enter');
  await page.getByRole('dialog').waitFor();
  const { caseID } = await findHomes(page);
  await openRoute(page, 'PresentationOnMarketAddress', { caseID });
  await page.locator('[role=main]:focus').getByRole('button', { name: 'Del bolig' }).waitFor();
  // On the way up, the header would cover one thing after the other, and cards would stay beyond the end of their row.
  const covered = [];
  const focused = page.locator(':focus');
  for (let stop = 0; stop < 40; stop++) {
    await page.keyboard.press('Shift+Tab');
    if ((await focused.evaluateAll(findCovered)).length === 0) continue;
    // Sections that have just come may still be moving it.
    await allAnswered(page);
    covered.push(...(await focused.evaluateAll(findCovered)));
  }
  deepEqual(covered, []);
});

journey(
  'Back leaves no ring around a button, and the next key shows where the focus is',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Odense', exact: true }).click();
    const filters = page.getByRole('button', { name: /^Filtre/ });
    const ringAround = async (name: RegExp | string) => {
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      const focused = page.getByRole('button', { name }).and(page.locator(':focus'));
      return focused.evaluate((button) => getComputedStyle(button).outlineStyle);
    };
    const rings: string[] = [];
    for (const close of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
      await filters.click();
      await page.getByRole('textbox', { name: 'Pris til' }).pressSequentially('3000000');
      await close();
      rings.push(await ringAround(/^Filtre/));
    }
    deepEqual(rings, ['none', 'solid']);

    await filters.click();
    await page.getByRole('textbox', { name: 'Pris til' }).pressSequentially('4000000');
    await page.goBack();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.keyboard.press('Tab');
    deepEqual(await ringAround('Gem søgning'), 'solid');
  },
);

journey(
  'The largest texts leave prices, names and buttons whole',
  async ({ page }) => {
    const homes = await findHomes(page);
    const routes: NavigateArguments[] = [
      ['SearchIndex'],
      ['SearchResults'],
      ['Notifications'],
      ['favorites'],
      ['More'],
      ['Login', { screen: 'LoginSignUp' }],
      ['OnboardingFlow'],
      ...pagesOf(homes),
    ];
    const cut: Record<string, string[]> = {};
    for (const route of routes) {
      await openRoute(page, ...route);
      // The bar below a home gives its realtor's name little room.
      const texts = (await readOn(page)).filter((text) => !homes.realtors.includes(text));
      if (texts.length > 0) cut[route[0]] = texts;
    }
    deepEqual(cut, {});
  },
  { hasLargeTexts: true },
);

/** Runs in the browser: whose middle is hidden or out of the window. */
function findCovered(elements: Element[]) {
  return elements
    .filter((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const uppermost = document.elementFromPoint(x + width / 2, y + height / 2);
      return !uppermost || !(element.contains(uppermost) || uppermost.contains(element));
    })
    .map(({ textContent }) => textContent);
}

/** On the page of a home. */
const EXPLAINED_FACTS = [/^Boligareal/, /^[\d.]+ kr\.$/, /^Se flere detaljer/, /^Se detaljer/];

async function readExplanation(page: Page, opener: RegExp) {
  await page.getByRole('button', { name: opener }).filter({ visible: true }).first().click();
  await page.getByRole('dialog').waitFor();
  deepEqual(await findBarriers(page), []);
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

function focusHomeInView() {
  const points = [250, 400, 550].map((y) => document.elementFromPoint(195, y));
  const home = points.map((element) => element?.closest<HTMLElement>('[role=link]')).find(Boolean);
  home?.focus();
  return document.activeElement === home;
}

type ListedHome = { address: { roadName: string; houseNumber: string } };

type Homes = Awaited<ReturnType<typeof findHomes>>;

/** One of each kind. */
async function findHomes(page: Page) {
  const load = async (path: string) => (await page.request.get(`/search/${path}?per_page=1`)).json();
  const [forSale, forRent, sold, soon] = await Promise.all(
    ['list/cases', 'list/rentals', 'list/addresses', 'previews'].map(load),
  );
  return {
    caseID: forSale.cases[0].caseID as string,
    rentalID: forRent.cases[0].caseID as string,
    addressID: sold.addresses[0].addressID as string,
    previewID: soon.previews[0].previewID as string,
    realtors: [...forSale.cases, ...forRent.cases, ...soon.previews].map(
      ({ realtor }) => realtor.realtorBranch.name as string,
    ),
  };
}

function pagesOf({ caseID, rentalID, addressID, previewID }: Homes): NavigateArguments[] {
  return [
    ['PresentationOnMarketAddress', { caseID }],
    ['PresentationRentalAddress', { caseID: rentalID }],
    ['PresentationSoldAddress', { addressID }],
    ['PresentationPreviewAddress', { previewID }],
    ['presentation-map', { caseID }],
    ['PresentationPreviewMap', { previewID }],
    ['presentation-gallery', { caseID }],
    ['presentation-sold-gallery', { addressID }],
  ];
}

async function checkPages(page: Page, routes: NavigateArguments[]) {
  const barriers: Record<string, string[]> = {};
  for (const route of routes) {
    await openRoute(page, ...route);
    await page.getByRole('heading', { level: 1 }).filter({ visible: true }).first().waitFor();
    const found = await findBarriers(page);
    if (found.length > 0) barriers[JSON.stringify(route)] = found;
  }
  deepEqual(barriers, {});
}

/** Scrolls to the end of the page and gives the texts that were cut on the way. */
async function readOn(page: Page) {
  const cut = new Set<string>();
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  await page.mouse.move(width / 2, height / 2);
  for (let screen = 0; screen < 12; screen++) {
    await pause(page, 100);
    for (const text of await findCutTexts(page)) cut.add(text);
    await page.mouse.wheel(0, height * 0.8);
  }
  return [...cut];
}
