import type { RouteName } from './routes';

const screensToCome = new Set<RouteName>();

/** The shell tells which routes have no screen of their own yet. */
export function noteScreensToCome(names: readonly RouteName[]) {
  for (const name of names) screensToCome.add(name);
}

/** A control that would lead to nothing is not drawn. Ask while drawing: when files load, the shell has not spoken. */
export function hasScreen(name: RouteName) {
  return !screensToCome.has(name);
}
