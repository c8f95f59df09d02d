import type { Role } from 'react-native';

/** Only browsers have to be told. */
export function keyPresses(_role: Role, _press: () => void): object {
  return {};
}
