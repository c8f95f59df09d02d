/**
 * Browsers tell of a finger only where it was put down. If that was on a pin which has left the map since, the map would not
 * hear that the finger moves or is lifted. It would take the next one for the same, even where that scrolls something else.
 */
export function hearLostFingers(element: HTMLElement, signal: AbortSignal) {
  const passOn = ({ type, target, touches, targetTouches, changedTouches }: TouchEvent) => {
    if ((target as Node).isConnected) return;
    const fingers = {
      touches: Array.from(touches),
      targetTouches: Array.from(targetTouches),
      changedTouches: Array.from(changedTouches),
    };
    element.dispatchEvent(new TouchEvent(type, { ...fingers, bubbles: true, cancelable: true }));
  };
  element.addEventListener(
    'touchstart',
    ({ target }) => {
      const touched = target as HTMLElement;
      touched.addEventListener('touchmove', passOn, { passive: true });
      touched.addEventListener('touchend', passOn);
      touched.addEventListener('touchcancel', passOn);
    },
    { signal, capture: true, passive: true },
  );
}
