import type { Page } from 'playwright-core';
import { pause } from './rest';

type Point = { x: number; y: number };
type Way = { from: Point; to: Point };

const STEPS = [0.25, 0.5, 0.75, 1];

/** Moves one finger or several over the screen, and lifts them once they have come to rest. */
export async function moveFingers(page: Page, ...ways: Way[]) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', part: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ways.map(({ from, to }, id) => ({
        x: from.x + (to.x - from.x) * part,
        y: from.y + (to.y - from.y) * part,
        id,
      })),
    });
  await touch('touchStart', 0);
  for (const part of STEPS) {
    await touch('touchMove', part);
    await pause(page, 50);
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
