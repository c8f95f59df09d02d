import { createRequire } from 'node:module';
import type { BrowserContext, Page } from 'playwright-core';

const AXE = createRequire(import.meta.url).resolve('axe-core/axe.min.js');
const CHECK = 'journeys/harness/check-dialogs.js';

export async function checkDialogs(context: BrowserContext) {
  await context.addInitScript({ path: AXE });
  await context.addInitScript({ path: CHECK });
}

/** What keeps people with a screen reader or keyboard out of the page as it stands, a line for each thing. */
export function findBarriers(page: Page): Promise<string[]> {
  return page.evaluate('findBarriers(document)');
}
