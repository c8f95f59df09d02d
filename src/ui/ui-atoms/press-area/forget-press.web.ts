/** To be called when a drag begins: the mouse that ends it would click on whatever it was dragging. */
export function forgetPress() {
  const swallow = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  window.addEventListener(
    'pointerup',
    () => setTimeout(() => window.removeEventListener('click', swallow, true)),
    { capture: true, once: true },
  );
}
