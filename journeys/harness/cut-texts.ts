import type { Page } from 'playwright-core';

/** Texts in sight that end in "…", and those that stand out of the window. */
export function findCutTexts(page: Page): Promise<string[]> {
  return page.evaluate(() =>
    Array.from(document.querySelectorAll<HTMLElement>('[dir="auto"]'))
      .filter((text) => {
        const { left, right, width } = text.getBoundingClientRect();
        const isSeen = width > 0 && text.checkVisibility({ visibilityProperty: true, opacityProperty: true });
        const isInWindow = right > 0 && left < innerWidth;
        const isCut = text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 4;
        return isSeen && isInWindow && getComputedStyle(text).overflow === 'hidden' && isCut;
      })
      .map(({ textContent }) => textContent),
  );
}
