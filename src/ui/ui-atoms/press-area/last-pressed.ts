import type { GestureResponderEvent } from 'react-native';

type Element = GestureResponderEvent['currentTarget'];

let pressed: Element | undefined;

export function notePressed(view: Element) {
  pressed = view;
}

/** Where a screen reader is to go on when people come back to this screen. */
export function lastPressed() {
  return pressed;
}
