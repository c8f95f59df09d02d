type Listeners = {
  onStart: (isPinch: boolean) => void;
  onMove: (event: PointerEvent) => void;
  onEnd: () => void;
};

/** Follows a finger, or a pressed mouse, that was put down on the element. The signal ends it. */
export function watchTouches(
  element: HTMLElement,
  { onStart, onMove, onEnd }: Listeners,
  signal: AbortSignal,
) {
  // Before anything inside the element hears of it.
  const options = { signal, capture: true };
  let isTouched = false;

  element.addEventListener(
    'pointerdown',
    ({ isPrimary }) => {
      isTouched ||= isPrimary;
      if (isTouched) onStart(!isPrimary);
    },
    options,
  );
  element.addEventListener('pointermove', (event) => isTouched && event.isPrimary && onMove(event), options);

  const end = ({ isPrimary }: PointerEvent) => {
    if (!isPrimary) return;
    if (isTouched) onEnd();
    isTouched = false;
  };
  // The finger may have left the element by then.
  window.addEventListener('pointerup', end, options);
  window.addEventListener('pointercancel', end, options);
  keepPresses(element, options);
}

/** Browsers give a press to what lies under the finger at its end, such as a button that came when the touch began. */
function keepPresses(element: HTMLElement, options: AddEventListenerOptions) {
  const isWithin = ({ target }: Event) => element.contains(target as Node);
  let hasBegunHere = false;
  window.addEventListener(
    'pointerdown',
    (event) => {
      hasBegunHere = isWithin(event);
    },
    options,
  );
  window.addEventListener(
    'click',
    (event) => {
      const isByKey = event.detail === 0;
      if (!hasBegunHere || isByKey || isWithin(event)) return;
      event.preventDefault();
      event.stopImmediatePropagation();
      element.dispatchEvent(new MouseEvent('click', event));
    },
    options,
  );
}
