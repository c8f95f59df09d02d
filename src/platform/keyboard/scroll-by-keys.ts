/** Each as a share of what can be seen. */
const STEPS: Partial<Record<string, number>> = {
  ArrowUp: -0.08,
  ArrowDown: 0.08,
  PageUp: -0.85,
  PageDown: 0.85,
  ' ': 0.85,
  // Further than any page goes.
  Home: -10_000,
  End: 10_000,
};
const PLACES = '[role=dialog], [role=main]';
const USES_KEYS = 'input, textarea, select, [role=slider], [role=radio], [role=tab]';

/**
 * Browsers scroll the page by keys, or what holds the focus. The app's page never scrolls, as each screen does so inside
 * itself: without this, keys would do nothing until something in the middle of a screen has the focus.
 */
export function scrollByKeys() {
  window.addEventListener('keydown', (event) => {
    const { key, target, shiftKey, altKey, ctrlKey, metaKey, defaultPrevented, repeat } = event;
    const step = STEPS[key];
    if (!step || altKey || ctrlKey || metaKey || defaultPrevented || !(target instanceof HTMLElement)) return;
    const isPressed = key === ' ' && target.tabIndex >= 0;
    if (isPressed || target.matches(USES_KEYS)) return;

    const place = target.closest(PLACES) ?? uppermostPlace();
    const scrollers = Array.from(place?.querySelectorAll('div') ?? []).filter(canScroll);
    if (scrollers.some((scroller) => scroller.contains(target))) return;
    const largest = scrollers.sort((one, other) => areaOf(other) - areaOf(one))[0];
    if (!largest) return;
    event.preventDefault();
    const way = key === ' ' && shiftKey ? -step : step;
    // A key that is held down moves on before a smooth step would have come to its end.
    largest.scrollBy({ top: way * largest.clientHeight, behavior: repeat ? 'instant' : 'smooth' });
  });
}

function uppermostPlace() {
  return Array.from(document.querySelectorAll(PLACES)).findLast(
    (place) => place.checkVisibility({ visibilityProperty: true }) && !place.closest('[aria-hidden=true]'),
  );
}

function canScroll(element: HTMLElement) {
  return (
    element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)
  );
}

function areaOf({ clientWidth, clientHeight }: HTMLElement) {
  return clientWidth * clientHeight;
}
