import type { Role } from 'react-native';

/** Only browsers have to be told. */
export function spaceKeyPresses(_role: Role, _press: () => void): object {
  return {};
}
