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
}
