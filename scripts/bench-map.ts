import { type Browser, chromium, type Page } from 'playwright-core';
import { rememberEarlierStart } from '../journeys/harness/remember-earlier-start';
import { createServer } from '../sample-backend/server';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';
import { printFigure } from './print-figure';

// How smooth the map is. It uses the browser build in dist/, which `npm test -- web` makes.
/** As many as the app draws before it leaves the homes to the tiles. */
const PINS = 90;
const FRAMES = 400;
/** A frame later than this has missed one, at 60 a second. */
const LATE_MS = 25;
const MIDDLE = { x: 195, y: 400 };

async function main() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_NAME_CHROMIUM);
  const backend = await createServer({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch({ executablePath });
  try {
    await measurePanning(browser, backend.listeningOrigin);
  } finally {
    await browser.close();
    await backend.close();
  }
}

main();

async function measurePanning(browser: Browser, origin: string) {
  const page = await browser.newPage({
    baseURL: origin,
    viewport: { width: 390, height: 844 },
  });
  await page.addInitScript(rememberEarlierStart);
  for (const pins of [0, PINS]) {
    await page.unrouteAll();
    await page.route('**/search/map/cases?*', async (route) => {
      const { cases } = await (await route.fetch()).json();
      const homes = homesFor(pins, new URL(route.request().url()), cases[0]);
      await route.fulfill({ json: { cases: homes, totalHits: homes.length } });
    });
    await page.goto('/');
    await page.getByRole('button', { name: 'Søg på kort' }).click();
    const map = page.getByRole('region', { name: 'Kort' });
    await map.waitFor();
    if (pins > 0)
      await map
        .getByRole('button')
        .nth(pins - 1)
        .waitFor({ state: 'attached' });
    await page.waitForTimeout(1000);
    const frames = await framesWhilePanning(browser, page);
    const late = frames.filter((ms) => ms > LATE_MS).length;
    printFigure(
      `Panning with ${pins} pins`,
      `${late} frames late`,
      `under ${Math.floor(frames.length / 20)} of ${frames.length}`,
    );
  }
}

/** As many homes as there are pins, over the middle half of the box, which is what the map shows. */
function homesFor(pins: number, { searchParams }: URL, home: { coordinates: object }) {
  const [west = 0, south = 0, east = 0, north = 0] = (searchParams.get('bbox') ?? '').split(',').map(Number);
  const columns = 9;
  const place = (index: number) => ({
    lon: west + (east - west) * (0.27 + ((index % columns) / columns) * 0.5),
    lat: south + (north - south) * (0.27 + (Math.floor(index / columns) / (PINS / columns)) * 0.5),
  });
  return Array.from({ length: pins }, (_, index) => ({
    ...home,
    caseID: `home-${index}`,
    coordinates: { ...home.coordinates, ...place(index) },
  }));
}

/** Milliseconds from one drawn frame to the next, from the browser's own trace. */
async function framesWhilePanning(browser: Browser, page: Page): Promise<number[]> {
  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] });
  await page.evaluate(moveInCircles, [MIDDLE, FRAMES] as const);
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as Trace;
  await page.mouse.up();
  const drawnAtMs = traceEvents
    .filter(({ name }) => name === 'DrawFrame')
    .map(({ ts }) => ts / 1000)
    .sort((one, other) => one - other);
  return drawnAtMs.slice(1).map((time, index) => time - (drawnAtMs[index] ?? time));
}

/** Runs in the browser. Moves the pressed mouse a little before every frame, which no message from here could. */
async function moveInCircles([{ x, y }, frames]: readonly [{ x: number; y: number }, number]) {
  for (let frame = 0; frame < frames; frame++) {
    await new Promise(requestAnimationFrame);
    const place = { clientX: x + 150 * Math.sin(frame / 20), clientY: y + 250 * Math.sin(frame / 30) };
    document.dispatchEvent(new MouseEvent('mousemove', { ...place, buttons: 1 }));
  }
}

/** Times are in microseconds. */
type Trace = { traceEvents: { name: string; ts: number }[] };
