import { mkdirSync } from 'node:fs';
import { test } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Rule } from '../../sample-backend/control/traffic';
import { checkDialogs } from './accessibility';
import { startBackend } from './backend';
import { browser } from './browser';
import { rememberEarlierStart } from './remember-earlier-start';
import { followRequests } from './rest';
import { rememberToasts } from './toasts';

const WINDOWS = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1024, height: 1366 },
};
const SCREENSHOTS = 'journeys/screenshots';
// These end only what hangs: journeys wait for what happens, which may take its time on a machine that is busy with others.
const PATIENCE_MS = 60_000;
const LONGEST_MS = 300_000;
/** For the start before, and the screenshot after. */
const MARGIN_MS = 60_000;

type Options = {
  window?: keyof typeof WINDOWS;
  /** On a device that has never seen the app. Without this, its owner has answered the first questions before. */
  isFirstStart?: boolean;
  /** As large as phones can make them. */
  hasLargeTexts?: boolean;
  /** How the backend disturbs requests, from the first one on. */
  disturbance?: Rule;
  /** Warnings and errors that belong to this journey. Any other one in the browser's console fails it. */
  expectedMessages?: RegExp[];
};
type Steps = (app: { page: Page }) => Promise<void>;

/**
 * Uses the app as a person would: the browser build in dist/, with a sample backend and a browser profile of its own.
 * `page.request` reaches what the backend offers to tests: `page.request.post('/control/push', { data })`.
 * To run one file: `npm test -- web`, then `npx tsx --test journeys/navigation.journey.ts`.
 */
export function journey(name: string, steps: Steps, options: Options = {}) {
  test(name, { timeout: LONGEST_MS + MARGIN_MS }, async () => {
    const [chromium, backend] = await Promise.all([browser(), startBackend()]);
    const context = await chromium.newContext({
      baseURL: backend,
      viewport: WINDOWS[options.window ?? 'phone'],
      locale: 'da-DK',
      timezoneId: 'Europe/Copenhagen',
    });
    context.setDefaultTimeout(PATIENCE_MS);
    await checkDialogs(context);
    await context.addInitScript(rememberToasts);
    if (options.hasLargeTexts) await context.addInitScript({ path: 'journeys/harness/enlarge-text.js' });
    if (!options.isFirstStart) await context.addInitScript(rememberEarlierStart);
    const page = await context.newPage();
    followRequests(page);
    const messages = collectMessages(page, options.expectedMessages ?? []);
    try {
      if (options.disturbance) await page.request.post('/control/rules', { data: options.disturbance });
      await page.goto('/');
      await Promise.race([steps({ page }), tooLong()]);
      if (messages.length > 0) throw new Error('The browser’s console is not clean');
    } catch (error) {
      const screenshot = `${SCREENSHOTS}/${name.replace(/\W+/g, '-')}.png`;
      console.log([`${name}: see ${screenshot}`, ...messages].join('\n'));
      mkdirSync(SCREENSHOTS, { recursive: true });
      await page.screenshot({ path: screenshot });
      throw error;
    } finally {
      await context.close();
    }
  });
}

async function tooLong() {
  await delay(LONGEST_MS, undefined, { ref: false });
  throw new Error(`Not at the end after ${LONGEST_MS / 1000} s`);
}

/** The app turns console errors into warnings, so both count. */
function collectMessages(page: Page, expected: RegExp[]) {
  const messages: string[] = [];
  const add = (text: string) => {
    if (!expected.some((pattern) => pattern.test(text))) messages.push(text);
  };
  page.on('pageerror', (error) => add(`Uncaught ${error.stack ?? error}`));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) add(`${message.text()} (${message.location().url})`);
  });
  return messages;
}
