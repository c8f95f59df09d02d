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
