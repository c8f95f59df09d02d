import type { ViewInstance } from 'react-native';

let pressed: ViewInstance | undefined;

export function notePressed(view: ViewInstance) {
  pressed = view;
}

/** Where a screen reader is to go on when people come back to this screen. */
export function lastPressed() {
  return pressed;
}
