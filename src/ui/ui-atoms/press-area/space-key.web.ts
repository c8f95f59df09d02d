import type { KeyboardEvent } from 'react';
import type { Role } from 'react-native';

const PRESSED_BY_SPACE: readonly Role[] = ['checkbox', 'radio', 'switch', 'tab'];

/** React Native for the browser lets the space bar press buttons only, but people expect it to tick a box. */
export function spaceKeyPresses(role: Role, press: () => void): object {
  if (!PRESSED_BY_SPACE.includes(role)) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || event.target !== event.currentTarget) return;
      event.preventDefault();
      press();
    },
  };
}
