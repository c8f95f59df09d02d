import { chromium, type Page, type Request } from 'playwright-core';
import { createServer } from '../sample-backend/server';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';

// How the list of results bears many homes. It uses the browser build in dist/, which `npm test -- web` makes.
const PAGE = 24;
const MANY = 500;
const FRAMES = 400;
const STEP_PX = 60;
/** A frame later than this has missed one, at 60 a second. */
const LATE_MS = 25;
const SEARCH = '/search/list/cases';

async function main() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_NAME_CHROMIUM);
  const backend = await createServer({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch({ executablePath });
  try {
    const page = await browser.newPage({
      baseURL: backend.listeningOrigin,
      viewport: { width: 390, height: 844 },
    });
    await page.addInitScript(answerFirstQuestions);
    await page.goto('/');
    await page.getByRole('button', { name: 'Hele Danmark' }).click();
    await homes(page).first().waitFor();

    await measureFilterChange(page);
    await measureScrolling(page, PAGE);
    await loadHomes(page, MANY);
    await measureScrolling(page, MANY);
    await measureWayBack(page);
  } finally {
    await browser.close();
    await backend.close();
  }
}

main();

/** Those about cookies and about following a home would stand in the way. */
function answerFirstQuestions() {
  localStorage['@vrn_generic'] = '{"beenOpenedBefore":true}';
  localStorage['@vrn_has-shown-save-property-prompt'] = 'true';
  localStorage['userConfigMobile@store'] =
    '{"modals":{"cookiesConsent":false},"tooltips":{"newsTab":true},"queue":[],"active":"NewsTabTooltip"}';
}

async function measureFilterChange(page: Page) {
  const slow = { path: SEARCH, delayMs: 1500 };
  await page.request.post('/control/rules', { data: slow });
  const searches = recordSearches(page);
  await page.getByRole('button', { name: 'Aktuel liggetid', exact: true }).click();
  await page.getByRole('button', { name: 'Flere sorter..' }).click();
  await page.getByRole('radio', { name: 'Boligareal' }).click();
  await page.getByRole('button', { name: 'Vis søgning' }).click();
  await page.waitForTimeout(2500);
  await page.request.post('/control/reset');
  const cancelled = searches.started.filter((search) => search.failure()).length;
  print('Two changes of the sorting in a row', `${searches.started.length} searches, ${cancelled} cancelled`);
  searches.stop();
}

/** Reads on, as a person does, until so many homes are in the list. */
async function loadHomes(page: Page, count: number) {
  const start = performance.now();
  for (let loaded = PAGE; loaded < count; loaded += PAGE) {
    const longer = page.waitForResponse((response) => isSearch(response.request()));
    await scrollTo(page, Number.MAX_SAFE_INTEGER);
    await longer;
    await page.getByText('Søger..').waitFor({ state: 'hidden' });
  }
  print(`Reading on to ${count} homes`, `${((performance.now() - start) / 1000).toFixed(1)} s`);
}

async function measureScrolling(page: Page, count: number) {
  await scrollTo(page, 0);
  await page.waitForTimeout(500);
  const list = await findList(page);
  const { frames, mostCards } = await list.evaluate(scrollUpAndDown, [FRAMES, STEP_PX] as const);
  const late = frames.filter((ms) => ms > LATE_MS).length;
  const slowest = Math.round(Math.max(...frames));
  print(
    `Scrolling among ${count} homes`,
    `${late} of ${FRAMES} frames late, the slowest ${slowest} ms; at most ${mostCards} cards drawn`,
  );
}

async function measureWayBack(page: Page) {
  await scrollTo(page, 50_000);
  await page.waitForTimeout(500);
  const before = await scrolledTo(page);
  const searches = recordSearches(page);
  await homes(page).nth(3).dispatchEvent('click');
  const start = performance.now();
  await page.getByRole('button', { name: 'Tilbage' }).click();
  await homes(page).first().waitFor();
  const backAfterMs = Math.round(performance.now() - start);
  await page.waitForTimeout(500);
  const movedPx = (await scrolledTo(page)) - before;
  print(
    'Back from a home',
    `after ${backAfterMs} ms, moved by ${movedPx} px, ${searches.started.length} searches`,
  );
  searches.stop();
}

function homes(page: Page) {
  return page.getByRole('link', { name: / kr\./ });
}

/** The start page counts homes by searches for a single one. */
function isSearch(request: Request) {
  const { pathname, searchParams } = new URL(request.url());
  return request.method() === 'GET' && pathname === SEARCH && searchParams.get('per_page') !== '1';
}

function recordSearches(page: Page) {
  const started: Request[] = [];
  const note = (request: Request) => isSearch(request) && started.push(request);
  page.on('request', note);
  return { started, stop: () => page.off('request', note) };
}

async function scrollTo(page: Page, top: number) {
  const list = await findList(page);
  await list.evaluate((element, offset) => {
    element.scrollTop = offset;
  }, top);
}

async function scrolledTo(page: Page) {
  return (await findList(page)).evaluate((element) => element.scrollTop);
}

/** It is what scrolls around the cards. */
function findList(page: Page) {
  return homes(page)
    .first()
    .evaluateHandle((card) => {
      let element: Element = card;
      while (element.parentElement && getComputedStyle(element).overflowY !== 'auto') {
        element = element.parentElement;
      }
      return element;
    });
}

/** Runs in the browser. It turns before the list would grow. */
async function scrollUpAndDown(list: Element, [frameCount, stepPx]: readonly [number, number]) {
  const frames: number[] = [];
  let mostCards = 0;
  let last = performance.now();
  for (let frame = 0; frame < frameCount; frame++) {
    const isOnWayDown = Math.floor((frame * stepPx) / 5400) % 2 === 0;
    list.scrollTop += isOnWayDown ? stepPx : -stepPx;
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    frames.push(now - last);
    last = now;
    mostCards = Math.max(mostCards, list.querySelectorAll('[role=link]').length);
  }
  return { frames, mostCards };
}

function print(what: string, result: string) {
  console.log(`${what.padEnd(38)} ${result}`);
}
