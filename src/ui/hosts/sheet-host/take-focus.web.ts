import type { View } from 'react-native';

/** Keys and screen readers go on from here, unless something inside has asked for the focus already. */
export function takeFocus(view: View) {
  const element = view as unknown as HTMLElement;
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
}
