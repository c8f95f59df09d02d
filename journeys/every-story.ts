import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import type { Page } from 'playwright-core';
import { browser } from './harness/browser';

// Opens the catalogue of components story by story. `npm test -- catalogue` builds it and runs this.

const ADDRESS = 'http://catalogue.example';
/** Said by the packages that draw the catalogue itself, whatever the story. */
const KNOWN_MESSAGES = /useAnimatedKeyboard is not available on web/;
/** Sheets that are closed. */
const DRAW_NOTHING = ['organisms-cookieinformationmodal--default'];
const PIXEL = Buffer.from('R0lGODlhAQABAIAAAP///wAAACH5BAAAAAAALAAAAAABAAEAAAICRAEAOw==', 'base64');

let page: Page;
const messages: string[] = [];

before(async () => {
  const folder = process.env.CATALOGUE_FOLDER;
  assert.ok(folder, 'CATALOGUE_FOLDER names the exported catalogue');
  const context = await (await browser()).newContext({
    viewport: { width: 390, height: 844 },
    locale: 'da-DK',
  });
  page = await context.newPage();
  page.on('pageerror', (error) => messages.push(`Uncaught ${error.stack ?? error}`));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) messages.push(message.text());
    // The catalogue catches what a story throws and says only this.
    if (message.text().startsWith('Error rendering story')) messages.push(message.text());
  });
  await page.route('**/*', (route) => {
    const { origin, pathname } = new URL(route.request().url());
    const file = join(folder, pathname === '/' ? 'index.html' : decodeURIComponent(pathname));
    if (origin === ADDRESS && existsSync(file)) return route.fulfill({ path: file });
    // Pictures of the sample homes lie on the portal's own servers.
    return route.fulfill({ body: PIXEL, contentType: 'image/gif' });
  });
  await page.goto(ADDRESS);
  await page.waitForFunction(() => globalThis.__STORYBOOK_PREVIEW__?.currentSelection);
});

after(() => page?.context().close());

test('every story draws something and complains of nothing', async (t) => {
  const ids = await page.evaluate(() =>
    Object.keys(globalThis.__STORYBOOK_PREVIEW__?.storyStoreValue.storyIndex.entries ?? {}),
  );
  assert.ok(ids.length > 0, 'The catalogue has stories');
  for (const id of ids) {
    await t.test(id, async () => {
      messages.length = 0;
      await page.evaluate(
        (storyId) => globalThis.__STORYBOOK_PREVIEW__?.channel.emit('setCurrentStory', { storyId }),
        id,
      );
      const story = page.getByTestId(id);
      await story.waitFor();
      if (!DRAW_NOTHING.includes(id)) await page.waitForFunction(isDrawn, id);
      assert.deepEqual(
        messages.filter((message) => !KNOWN_MESSAGES.test(message)),
        [],
      );
    });
  }
});

/** Text, a picture or a drawing with a size, or a box with an edge or a ground of its own. */
function isDrawn(id: string) {
  const parts = document.querySelectorAll(`[data-testid="${id}"] *, [role=dialog] *`);
  return Array.from(parts).some((part) => {
    const { width, height } = part.getBoundingClientRect();
    if (width === 0 || height === 0) return false;
    const { backgroundColor, backgroundImage, borderTopWidth } = getComputedStyle(part);
    const hasText = Array.from(part.childNodes).some((node) => node.nodeType === 3 && node.nodeValue?.trim());
    const isBox = part.children.length === 0 && backgroundColor !== 'rgba(0, 0, 0, 0)';
    return (
      hasText ||
      isBox ||
      backgroundImage !== 'none' ||
      borderTopWidth !== '0px' ||
      /^(svg|img|input)$/i.test(part.tagName)
    );
  });
}

type Tool = {
  currentSelection?: unknown;
  storyStoreValue: { storyIndex: { entries: Record<string, unknown> } };
  channel: { emit: (name: string, data: unknown) => void };
};
/** Where the catalogue's package keeps itself in the page. */
declare global {
  var __STORYBOOK_PREVIEW__: Tool | undefined;
}
