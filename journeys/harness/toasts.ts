import type { Page } from 'playwright-core';

type Told = { toldByToasts: Set<string> };

/** Runs in the browser, before the app. Toasts leave by themselves, and on a busy machine before a journey has looked. */
export function rememberToasts() {
  const told = new Set<string>();
  Object.assign(window, { toldByToasts: told });
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      if (!(target instanceof Element && target.closest('[aria-live=polite]'))) continue;
      for (const { textContent } of addedNodes) told.add(textContent ?? '');
    }
  }).observe(document, { childList: true, subtree: true });
}

/** Until the toast has come and gone: one that slides over a button takes the press that was meant for it. */
export function toastPasses(page: Page, text: string) {
  return page.waitForFunction((wanted) => {
    const { toldByToasts } = window as unknown as Told;
    const told = Array.from(toldByToasts).filter((each) => each.includes(wanted));
    const places = Array.from(document.querySelectorAll('[aria-live=polite]'));
    if (told.length === 0 || places.some((place) => place.textContent.includes(wanted))) return false;
    for (const each of told) toldByToasts.delete(each);
    return true;
  }, text);
}
