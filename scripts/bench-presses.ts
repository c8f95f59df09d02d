import { type CDPSession, chromium, type Locator, type Page } from 'playwright-core';
import { rememberEarlierStart } from '../journeys/harness/remember-earlier-start';
import { createServer } from '../sample-backend/server';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';
import { printFigure } from './print-figure';

// How soon a slow phone answers a finger. It uses the browser build in dist/, which `npm test -- web` makes.
const SLOWER = 4;
const ROUNDS = 3;
const REST_MS = 1500;
const SLIDER_FRAMES = 90;
const PRICE_TO = '[role=slider][aria-label="Pris til"]';
const HOME = '[role=link][aria-label*=" kr."]';

type Press = {
  name: string;
  on: (page: Page) => Locator;
  /** Once this is to be seen, it is open. */
  opens: string;
};

const button = (name: string) => (page: Page) => page.getByRole('button', { name, exact: true });
const tab = (name: string) => (page: Page) => page.getByRole('tab', { name });

/** One after another, as a person goes through the app. */
const PRESSES: Press[] = [
  { name: 'The results', on: button('Hele Danmark'), opens: HOME },
  { name: 'The filter sheet', on: button('Filtre'), opens: PRICE_TO },
  { name: 'The results again', on: button('Luk'), opens: HOME },
  { name: 'A home', on: (page) => page.locator(HOME), opens: '[aria-label="Del bolig"]' },
  { name: 'The way back', on: button('Tilbage'), opens: HOME },
  { name: 'The tab "Notifikationer"', on: tab('Notifikationer'), opens: '[role=main] [role=heading]' },
  { name: 'The tab "Gemt"', on: tab('Gemt'), opens: '[role=main] [role=heading]' },
  { name: 'The tab "Mere"', on: tab('Mere'), opens: '[role=main] [role=heading]' },
  { name: 'The tab "Søg"', on: tab('Søg'), opens: HOME },
];

async function main() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_NAME_CHROMIUM);
  const backend = await createServer({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch({ executablePath });
  const times = new Map<string, Times[]>();
  const frameRates = [];
  try {
    for (let round = 0; round < ROUNDS; round++) {
      const context = await browser.newContext({
        baseURL: backend.listeningOrigin,
        viewport: { width: 390, height: 844 },
      });
      const page = await context.newPage();
      const devtools = await context.newCDPSession(page);
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
      await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
      await page.addInitScript(rememberEarlierStart);
      // The compiler gives functions their names by a helper of its own.
      await page.addInitScript({ content: 'globalThis.__name = (named) => named' });
      await page.goto('/');
      for (const step of PRESSES) {
        const measured = await press(page, devtools, step);
        times.set(step.name, [...(times.get(step.name) ?? []), measured]);
        if (step.opens === PRICE_TO) frameRates.push(await slide(page));
      }
      await context.close();
    }
  } finally {
    await browser.close();
    await backend.close();
  }
  for (const [name, rounds] of times) {
    const best = (key: keyof Times) => Math.round(Math.min(...rounds.map((round) => round[key])));
    printFigure(`${name}: something to see`, `${best('answeredMs')} ms`, '300 ms');
    if (best('openMs') > best('answeredMs')) printFigure('  all of it', `${best('openMs')} ms`, '-');
    // Other work on the machine makes everything else here look worse.
    printFigure('  of it the processor’s', `${best('busyMs')} ms`, '-');
  }
  printFigure(
    'Frames of a slider that is moved',
    `${Math.max(...frameRates).toFixed(0)} a second`,
    '30 or more',
  );
}

main();

type Times = { answeredMs: number; openMs: number; busyMs: number };
type Watched = { press?: Promise<Omit<Times, 'busyMs'>> };

async function press(page: Page, devtools: CDPSession, { on, opens }: Press): Promise<Times> {
  const target = on(page).filter({ visible: true }).first();
  await target.hover();
  await page.waitForTimeout(REST_MS);
  await page.evaluate(watchPress, opens);
  const before = await busyMs(devtools);
  await page.mouse.down();
  await page.mouse.up();
  const times = await page.evaluate(() => (window as unknown as Watched).press);
  const after = await busyMs(devtools);
  if (!times) throw new Error('Nothing was pressed');
  return { ...times, busyMs: after - before };
}

async function busyMs(devtools: CDPSession) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
}

/** Runs in the browser. Tells when the first frame after the press is drawn, and when it shows what was to open. */
function watchPress(opens: string) {
  const nextFrame = () =>
    new Promise<number>((resolve) => {
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => resolve(performance.now());
        port2.postMessage(undefined);
      });
    });
  const isOpen = () => Array.from(document.querySelectorAll(opens)).some((found) => found.checkVisibility());
  (window as unknown as Watched).press = new Promise((resolve) => {
    const watch = async ({ timeStamp }: Event) => {
      const answeredMs = (await nextFrame()) - timeStamp;
      let openMs = answeredMs;
      while (!isOpen()) openMs = (await nextFrame()) - timeStamp;
      resolve({ answeredMs, openMs });
    };
    addEventListener('pointerup', watch, { once: true, capture: true });
  });
}

/** How many frames a second show the thumb in a new place while a finger moves it. */
async function slide(page: Page) {
  const thumb = page.locator(PRICE_TO);
  await thumb.hover();
  await page.waitForTimeout(REST_MS);
  await page.mouse.down();
  const frameRate = await thumb.evaluate(moveToTheLeft, SLIDER_FRAMES);
  await page.mouse.up();
  return frameRate;
}

/** Runs in the browser. Moves the finger a little before every frame, which no message from here could. */
async function moveToTheLeft(thumb: Element, frames: number) {
  const { x, y } = thumb.getBoundingClientRect();
  const finger = { pointerId: 1, pointerType: 'mouse', isPrimary: true, buttons: 1, bubbles: true };
  const place = () => thumb.parentElement?.style.transform;
  let moves = 0;
  const start = performance.now();
  for (let frame = 1; frame <= frames; frame++) {
    const before = place();
    thumb.dispatchEvent(
      new PointerEvent('pointermove', { ...finger, clientX: x - 3 * frame, clientY: y + 10 }),
    );
    await new Promise(requestAnimationFrame);
    if (place() !== before) moves++;
  }
  return (1000 * moves) / (performance.now() - start);
}
