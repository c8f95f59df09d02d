import { chromium, type Page, type Request } from 'playwright-core';
import { createAccount, signIn } from '../journeys/harness/account';
import { rememberEarlierStart } from '../journeys/harness/remember-earlier-start';
import { createServer } from '../sample-backend/server';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';
import { printFigure } from './print-figure';

// How the list of results bears many homes. It uses the browser build in dist/, which `npm test -- web` makes.
const PAGE = 24;
const MANY = 720;
/** More than the sample backend gives in one answer, so that the list ends before it has all homes. */
const MOST = 1008;
const FRAMES = 400;
const STEP_PX = 60;
/** A frame later than this has missed one, at 60 a second. */
const LATE_MS = 25;
const SEARCH = '/search/list/cases';
const EMAIL = 'ida@mail.example';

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
    await page.addInitScript(rememberEarlierStart);
    // The compiler gives functions their names by a helper of its own.
    await page.addInitScript({ content: 'globalThis.__name = (named) => named' });
    await page.addInitScript(countRedrawnCards);
    await page.goto('/');
    // Without an account a heart leads to the login.
    await createAccount(page, { email: EMAIL });
    await signIn(page, EMAIL);
    await page.getByRole('tab', { name: 'Søg' }).click();
    await page.getByRole('button', { name: 'Hele Danmark' }).click();
    await homes(page).first().waitFor();

    await measureFilterChange(page);
    await measureScrolling(page, PAGE);
    const before = await memoryInUse(page);
    await measureRedrawnCards(page);
    await readOn(page, 2 * PAGE, MANY);
    const growthMb = (await memoryInUse(page)) - before;
    printFigure(`Memory from ${PAGE} to ${MANY} homes`, `${growthMb.toFixed(1)} MB more`, 'under 30 MB');
    await readOn(page, MANY, MOST);
    await measureRest(page);
    await measureScrolling(page, MOST);
    await measureWayBack(page);
  } finally {
    await browser.close();
    await backend.close();
  }
}

main();

type Component = {
  memoizedProps: { caseEntity?: { caseID: string }; onToggleFavorite?: unknown } | null;
  alternate: Component | null;
  child: Component | null;
  sibling: Component | null;
  flags: number;
};

/** Runs in the browser, before the app: React tells its tools whenever it has drawn. */
function countRedrawnCards() {
  const HAS_WORKED = 1;
  let shown = new Set<Component>();
  const counted = { redrawnCards: 0 };
  const isRedrawn = (card: Component) => {
    const former = card.alternate;
    return (
      !shown.has(card) &&
      former !== null &&
      shown.has(former) &&
      (card.flags & HAS_WORKED) !== 0 &&
      // A list uses the cards of homes that have left for others.
      former.memoizedProps?.caseEntity?.caseID === card.memoizedProps?.caseEntity?.caseID
    );
  };
  const onCommitFiberRoot = (_: unknown, root: { current: Component }) => {
    const cards = new Set<Component>();
    const waiting: (Component | null)[] = [root.current];
    while (waiting.length > 0) {
      const component = waiting.pop();
      if (!component) continue;
      const { memoizedProps: props } = component;
      if (props?.caseEntity && props.onToggleFavorite) cards.add(component);
      waiting.push(component.sibling, component.child);
    }
    counted.redrawnCards += [...cards].filter(isRedrawn).length;
    shown = cards;
  };
  const tools = { supportsFiber: true, inject: () => 1, onCommitFiberRoot, onCommitFiberUnmount() {} };
  Object.assign(globalThis, { counted, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools });
}

async function measureRedrawnCards(page: Page) {
  const redrawnBy = async (action: () => Promise<unknown>) => {
    const count = () =>
      page.evaluate(
        () => (globalThis as unknown as { counted: { redrawnCards: number } }).counted.redrawnCards,
      );
    const before = await count();
    await action();
    await page.waitForTimeout(1500);
    return (await count()) - before;
  };
  const heart = page.getByRole('button', { name: /^Gem .*,/ }).first();
  printFigure('Cards drawn again for a heart', String(await redrawnBy(() => heart.click())), '1');
  printFigure(
    'Cards drawn again by reading on',
    String(await redrawnBy(() => readOn(page, PAGE, 2 * PAGE))),
    '0',
  );
}

/** What is left after the browser has cleared up. */
async function memoryInUse(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1_000_000;
}

/** At the end of the list, with nobody touching it. Odd homes are left out, so one search may look if more come. */
async function measureRest(page: Page) {
  const searches = recordSearches(page);
  await scrollTo(page, Number.MAX_SAFE_INTEGER);
  await page.waitForTimeout(3000);
  printFigure('Searches at the end of the list', String(searches.started.length), 'at most 1');
  searches.stop();
}

async function measureFilterChange(page: Page) {
  const slow = { path: SEARCH, delayMs: 1500 };
  await page.request.post('/control/rules', { data: slow });
  const searches = recordSearches(page);
  await page.getByRole('radio', { name: 'Aktuel liggetid' }).click();
  await page.getByRole('button', { name: 'Flere sorter..' }).click();
  await page.getByRole('dialog').getByRole('radio', { name: 'Boligareal' }).click();
  await page.getByRole('button', { name: 'Vis søgning' }).click();
  await page.waitForTimeout(2500);
  await page.request.post('/control/reset');
  const cancelled = searches.started.filter((search) => search.failure()).length;
  printFigure(
    'Two changes of the sorting in a row',
    `${searches.started.length} searches, ${cancelled} cancelled`,
    '2 searches, 1 cancelled',
  );
  searches.stop();
}

/** Scrolls to the end, as a person does, until so many homes are in the list. */
async function readOn(page: Page, from: number, to: number) {
  for (let loaded = from; loaded < to; loaded += PAGE) {
    const longer = page.waitForResponse((response) => isSearch(response.request()));
    await scrollTo(page, Number.MAX_SAFE_INTEGER);
    await longer;
    await page.getByText('Søger..').waitFor({ state: 'hidden' });
  }
}

async function measureScrolling(page: Page, count: number) {
  await scrollTo(page, 0);
  await page.waitForTimeout(500);
  const list = await findList(page);
  const { frames, mostCards } = await list.evaluate(scrollUpAndDown, [FRAMES, STEP_PX] as const);
  const late = frames.filter((ms) => ms > LATE_MS).length;
  printFigure(
    `Scrolling among ${count} homes`,
    `${late} frames late, ${mostCards} cards drawn`,
    `under ${FRAMES / 20} of ${FRAMES} late, under 20 cards`,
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
  printFigure(
    'Back from a home',
    `${backAfterMs} ms, ${movedPx} px off, ${searches.started.length} searches`,
    'under 300 ms, in the same place, without a search',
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
