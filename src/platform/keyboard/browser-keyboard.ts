import { createListeners } from '../listeners';
import { focusedField } from './focused-field';
import type { Keyboard } from './keyboard';

const SMALLEST_KEYBOARD = 150;
/** A press beside a field takes the focus from it first. Nothing may move before it has reached what it is meant for. */
const PRESS_MS = 500;

/**
 * Browsers only tell how much is left to see while somebody types. On Android the keyboard makes the window smaller; on an
 * iPhone it covers the page, which then has to end above it.
 */
export function createBrowserKeyboard(): Keyboard {
  const shown = createListeners<void>();
  const hidden = createListeners<void>();
  let free = sizeInSight();
  let isShown = false;

  const look = () => {
    const inSight = sizeInSight();
    const isTurned = inSight.width !== free.width;
    if (isTurned || inSight.height > free.height || !focusedField()) free = inSight;
    const isCovered = window.innerHeight - inSight.height > SMALLEST_KEYBOARD;
    endPageAbove(isCovered ? inSight.height : undefined);
    if ((isCovered || free.height - inSight.height > SMALLEST_KEYBOARD) === isShown) return;
    isShown = !isShown;
    (isShown ? shown : hidden).notify();
  };
  (window.visualViewport ?? window).addEventListener('resize', look);
  // In a window that was made smaller by hand, no other size tells of the end.
  window.addEventListener('focusout', () => setTimeout(look, PRESS_MS));

  return {
    // A button that somebody has pressed by keys keeps the focus.
    dismiss: () => focusedField()?.blur(),
    onShow: shown.add,
    onHide: hidden.add,
  };
}

/** However near people have drawn the page. */
function sizeInSight() {
  const { height, scale } = window.visualViewport ?? { height: window.innerHeight, scale: 1 };
  return { width: document.documentElement.clientWidth, height: Math.round(height * scale) };
}

function endPageAbove(height: number | undefined) {
  const { style } = document.documentElement;
  const wanted = height === undefined ? '' : `${height}px`;
  if (style.height === wanted) return;
  style.height = wanted;
  // The rest is seen for a moment when the keyboard goes.
  document.body.style.background = wanted && 'white';
  // The browser has moved the page up to show the field, which stands higher by now.
  window.scrollTo(0, 0);
}
