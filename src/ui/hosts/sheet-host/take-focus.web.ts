import type { ViewInstance } from 'react-native';
import { focusPlaceOf, goBackTo } from './focus-place';

/** Keys and screen readers go on from here, unless something inside has asked for the focus already. Gives what brings it back. */
export function takeFocus(view: ViewInstance): () => void {
  const before = focusPlaceOf(document.activeElement);
  const element = view as unknown as HTMLElement;
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  return () => goBackTo(before);
}
