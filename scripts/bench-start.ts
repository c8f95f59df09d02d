import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { rememberEarlierStart } from '../journeys/harness/remember-earlier-start';
import { createServer } from '../sample-backend/server';
import { openBareBrowser } from './bare-browser';
import { findChromium, HOW_TO_NAME_CHROMIUM } from './chromium.mjs';
import { printFigure } from './print-figure';

// How soon the start page stands. It uses the browser build in dist/, which `npm test -- web` makes.
const ROUNDS = 5;
type Browser = ReturnType<typeof openBareBrowser>;

const SPEEDS = [
  { name: 'on this machine', slower: 1, goal: '900 ms' },
  { name: 'four times slower', slower: 4, goal: 'as soon as it can' },
];

async function main() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_NAME_CHROMIUM);
  const backend = await createServer({ port: 0, host: '127.0.0.1' });
  const browser = openBareBrowser(executablePath);
  try {
    for (const { name, slower, goal } of SPEEDS) {
      const rounds = [];
      for (let round = 0; round < ROUNDS; round++) {
        rounds.push(await start(browser, backend.listeningOrigin, slower));
      }
      const best = (times: number[]) => `${Math.round(Math.min(...times))} ms`;
      printFigure(`First drawing, ${name}`, best(rounds.map(({ drawnMs }) => drawnMs)), '-');
      printFigure(`Start page, ${name}`, best(rounds.map(({ standsMs }) => standsMs)), goal);
      // Other work on the machine makes everything else here look worse.
      printFigure('  of it the processor’s', best(rounds.map(({ busyMs }) => busyMs)), '-');
    }
  } finally {
    await browser.close();
    await backend.close();
  }
  const scripts = [...readFileSync('dist/index.html', 'utf8').matchAll(/<script src="([^"]+)"/g)];
  const bytes = scripts.reduce((sum, [, file]) => sum + gzipSync(readFileSync(`dist${file}`)).length, 0);
  printFigure('Code of the first load, gzipped', `${Math.ceil(bytes / 1000)} KB`, 'below 900 KB');
}

main();

async function start(browser: Browser, origin: string, slower: number) {
  const { ask, close } = await browser.openPage({ width: 390, height: 844 });
  await ask('Emulation.setCPUThrottlingRate', { rate: slower });
  await ask('Performance.enable', { timeDomain: 'threadTicks' });
  await ask('Page.enable');
  await ask('Page.addScriptToEvaluateOnNewDocument', {
    source: `(${rememberEarlierStart})(); (${watchSplash})().then((times) => { startTimes = times; })`,
  });
  await ask('Page.navigate', { url: origin });
  let times: StartTimes | undefined;
  while (!times) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    const question = { expression: 'globalThis.startTimes', returnByValue: true };
    times = (await ask<{ result: { value?: StartTimes } }>('Runtime.evaluate', question)).result.value;
  }
  const { metrics } = await ask<{ metrics: { name: string; value: number }[] }>('Performance.getMetrics');
  const busyMs = 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  await close();
  return { ...times, busyMs };
}

type StartTimes = { drawnMs: number; standsMs: number };

/** Runs in the browser, from before the app's own code until the splash has faded away. */
async function watchSplash(): Promise<StartTimes> {
  let drawnMs = 0;
  let isGone = false;
  while (!isGone) {
    await new Promise(requestAnimationFrame);
    const front = document.querySelector('[role=img][aria-label=Kalvora]')?.parentElement;
    if (front) drawnMs ||= performance.now();
    isGone = !!front && Number(getComputedStyle(front).opacity) < 0.01;
  }
  return { drawnMs, standsMs: performance.now() };
}
