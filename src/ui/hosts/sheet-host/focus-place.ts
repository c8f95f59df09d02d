/** Where somebody is who moves by keys: what has the focus, and all that it stands in, from the inside out. */
export type FocusPlace = readonly HTMLElement[];

export function focusPlaceOf(element: Element | null): FocusPlace {
  if (!element || element === document.body) return [];
  return [element as HTMLElement, ...focusPlaceOf(element.parentElement)];
}

/** What had the focus may be gone. Then the nearest part that remains takes it, and the next key goes on from there. */
export function goBackTo(place: FocusPlace): void {
  place.some((part) => {
    // Makes it take the focus without being a stop on the way.
    if (part.tabIndex < 0) part.tabIndex = -1;
    part.focus({ preventScroll: true });
    return document.activeElement === part;
  });
}
