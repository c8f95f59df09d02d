import type { Page } from 'playwright-core';

/** Texts in sight that end in "…", and those that reach out of the window without a way to scroll there. */
export function findCutTexts(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const rows = Array.from(document.querySelectorAll('*')).filter((element) =>
      /auto|scroll/.test(getComputedStyle(element).overflowX),
    );
    return Array.from(document.querySelectorAll<HTMLElement>('[dir="auto"]'))
      .filter((text) => {
        const { left, right, width } = text.getBoundingClientRect();
        // Headings for screen readers are as small as can be.
        const isSeen = width > 1 && text.checkVisibility({ visibilityProperty: true, opacityProperty: true });
        if (!isSeen || right <= 0 || left >= innerWidth) return false;
        const isCut = text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 4;
        if (getComputedStyle(text).overflow === 'hidden' && isCut) return true;
        return (left < 0 || right > innerWidth) && !rows.some((row) => row.contains(text));
      })
      .map(({ textContent }) => textContent);
  });
}
