import type { ViewInstance } from 'react-native';

export type Box = { x: number; y: number; width: number; height: number };

/**
 * Tells where a view stands on all that the app draws. `measureInWindow` does not: Android counts it from below the
 * status bar, although the app begins above.
 */
export function measureOnPage(view: ViewInstance | null, onMeasure: (box: Box) => void) {
  view?.measure((_x, _y, width, height, pageX, pageY) => onMeasure({ x: pageX, y: pageY, width, height }));
}
