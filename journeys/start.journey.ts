import { rejects } from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { test } from 'node:test';
import { browser } from './harness/browser';

const BUNDLING_MS = 120_000;

test('npm start prints where the app runs, and leaves nothing running', {
  timeout: 2 * BUNDLING_MS,
}, async () => {
  // Not through npm, which would keep the signal to itself.
  const start = spawn(process.execPath, ['scripts/start.mjs'], { stdio: ['ignore', 'pipe', 'inherit'] });
  const ended = once(start, 'exit');
  let address = '';
  try {
    for await (const line of createInterface(start.stdout)) {
      address = line.match(/runs at (\S+)/)?.[1] ?? '';
      if (address) break;
    }
    const page = await (await browser()).newPage();
    await page.goto(address, { timeout: BUNDLING_MS });
    await page.getByText('Vil du give samtykke til brug af cookies?').waitFor();
  } finally {
    start.kill();
    await ended;
  }
  await rejects(fetch(address));
});
