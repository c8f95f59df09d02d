/**
 * Browsers make a double tap of any two presses of one spot, also where the first one met a button or a pin that is gone by
 * then. The map hears nothing of the second half of those, or it would go nearer.
 */
export function hearOwnDoubleTapsOnly(element: HTMLElement, signal: AbortSignal) {
  const options = { signal, capture: true };
  let hasBegunHere = false;
  window.addEventListener(
    'click',
    ({ detail, target }) => {
      if (detail > 1 || !(target instanceof Element)) return;
      hasBegunHere = element.contains(target) && !target.closest('[role="button"]');
    },
    options,
  );
  const skipSecondHalf = (event: MouseEvent) => {
    if (event.detail > 1 && !hasBegunHere) event.stopPropagation();
  };
  element.addEventListener('click', skipSecondHalf, options);
  element.addEventListener('dblclick', skipSecondHalf, options);
}
