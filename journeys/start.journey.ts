import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { test } from 'node:test';
import { browser } from './harness/browser';

/** The first time, and while everything else is tested beside it. */
const BUNDLING_MS = 300_000;

test('npm start prints where the app runs, and leaves nothing running', {
  timeout: 2 * BUNDLING_MS,
}, async () => {
  // Not through npm, which would keep the signal to itself.
  const start = spawn(process.execPath, ['scripts/start.mjs'], { stdio: ['ignore', 'pipe', 'inherit'] });
  // The servers write to the same place, so it closes when the last of them has ended.
  const ended = once(start, 'close');
  try {
    const page = await (await browser()).newPage();
    page.setDefaultTimeout(BUNDLING_MS);
    await page.goto(await printedAddress(start.stdout));
    await page.getByText('Vil du give samtykke til brug af cookies?').waitFor();
  } finally {
    start.kill();
    await ended;
  }
});

async function printedAddress(output: NodeJS.ReadableStream) {
  for await (const line of createInterface(output)) {
    const address = line.match(/runs at (\S+)/)?.[1];
    if (address) return address;
  }
  throw new Error('It ended without an address');
}
