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

/** One choice of several: arrow keys lead to the others. */
const GROUP_OF: Partial<Record<Role, string>> = { radio: 'radiogroup', tab: 'tablist' };
const STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

export function keyPresses(role: Role, press: () => void): object {
  const leftOut = LEFT_OUT[role];
  if (!leftOut) return {};
  return {
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.target !== event.currentTarget) return;
      const step = STEPS[event.key];
      if (step && GROUP_OF[role]) {
        event.preventDefault();
        moveChoice(event.currentTarget, role, step);
      } else if (event.key === leftOut && !event.repeat) {
        event.preventDefault();
        press();
      }
    },
  };
}

function moveChoice(from: HTMLElement, role: Role, step: number) {
  const group = from.closest(`[role="${GROUP_OF[role]}"]`) ?? from.parentElement;
  const choices = Array.from(group?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ?? []);
  const next = choices.at((choices.indexOf(from) + step) % choices.length);
  next?.focus();
  // A tab may open a whole page, so it waits to be pressed. Radio buttons follow the arrows.
  if (role === 'radio') next?.click();
}
