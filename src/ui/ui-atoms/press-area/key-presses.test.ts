import type { Role } from 'react-native';
import { keyPresses } from './key-presses.web';

it.each<[Role, string, boolean, boolean]>([
  ['link', 'Enter', false, true],
  ['link', 'Enter', true, false],
  ['link', ' ', false, false],
  ['checkbox', ' ', false, true],
])('on a %s, "%s" (on a button inside it: %s) presses: %s', (role, key, isInside, isPressed) => {
  const press = jest.fn();
  const element = {};
  const props: { onKeyDown?: (event: object) => void } = keyPresses(role, press);
  props.onKeyDown?.({ key, currentTarget: element, target: isInside ? {} : element, preventDefault() {} });
  expect(press).toHaveBeenCalledTimes(isPressed ? 1 : 0);
});

it.each<[Role, string, number, number]>([
  ['tab', 'ArrowRight', 0, 1],
  ['tab', 'ArrowRight', 2, 0],
  ['radio', 'ArrowUp', 0, 2],
])('on a %s, %s leads from choice %d to choice %d', (role, key, from, to) => {
  const group = { querySelectorAll: () => choices };
  const choices = [0, 1, 2].map(() => ({ focus: jest.fn(), click: jest.fn(), closest: () => group }));
  const element = choices[from];
  const props: { onKeyDown?: (event: object) => void } = keyPresses(role, jest.fn());
  props.onKeyDown?.({ key, currentTarget: element, target: element, preventDefault() {} });
  expect(choices.map(({ focus }) => focus.mock.calls.length)).toEqual(
    [0, 1, 2].map((at) => (at === to ? 1 : 0)),
  );
  expect(choices[to]?.click).toHaveBeenCalledTimes(role === 'radio' ? 1 : 0);
});
