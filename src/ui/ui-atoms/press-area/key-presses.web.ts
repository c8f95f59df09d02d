import type { KeyboardEvent } from 'react';
import type { Role } from 'react-native';

/**
 * People expect the space bar to tick a box and Enter to follow a link. React Native for the browser lets the
 * space bar press buttons only, and leaves links to the browser, which knows none without an address.
 */
const LEFT_OUT: Partial<Record<Role, string>> = {
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  link: 'Enter',
};

export function keyPresses(role: Role, press: () => void): object {
  const leftOut = LEFT_OUT[role];
  if (!leftOut) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== leftOut || event.repeat || event.target !== event.currentTarget) return;
      event.preventDefault();
      press();
    },
  };
}
