import { createListeners } from '../listeners';
import type { Keyboard } from './keyboard';

const SMALLEST_KEYBOARD = 150;

/** Browsers only tell how much of the page is left to see. */
export function createBrowserKeyboard(): Keyboard {
  const shown = createListeners<void>();
  const hidden = createListeners<void>();
  const viewport = window.visualViewport;
  let isShown = false;
  viewport?.addEventListener('resize', () => {
    const covered = window.innerHeight - viewport.height * viewport.scale;
    if (covered > SMALLEST_KEYBOARD === isShown) return;
    isShown = !isShown;
    (isShown ? shown : hidden).notify();
  });

  return {
    dismiss: () => {
      // A button that somebody has pressed by keys keeps the focus.
      if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
    },
    onShow: shown.add,
    onHide: hidden.add,
  };
}
