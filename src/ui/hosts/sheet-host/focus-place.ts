/** Where somebody is who moves by keys: what has the focus, and all that it stands in, from the inside out. */
export type FocusPlace = readonly HTMLElement[];

/** What lies beyond these has no name that a screen reader could say, and may hold another page. */
const WHOLES = '[role=main], [role=navigation], [role=dialog]';

export function focusPlaceOf(element: Element | null): FocusPlace {
  if (!element || element === document.body) return [];
  return [element as HTMLElement, ...(element.matches(WHOLES) ? [] : focusPlaceOf(element.parentElement))];
}

/**
 * What had the focus may be gone. Then the nearest part that remains takes it, and the next key goes on from there. Where
 * another page has taken the place of all that, people begin with that one.
 */
export function goBackTo(place: FocusPlace): void {
  if (place.length > 0 && !place.some(takesFocus)) pages().some(takesFocus);
}

function takesFocus(part: HTMLElement) {
  // Makes it take the focus without being a stop on the way.
  if (part.tabIndex < 0) part.tabIndex = -1;
  part.focus({ preventScroll: true });
  return document.activeElement === part;
}

/** Covered ones among them take no focus. */
function pages() {
  return Array.from(document.querySelectorAll<HTMLElement>('[role=main]'));
}
