import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** How often the way back leads to another screen before it leads out of the app. */
export function countScreensBehind(state: State | undefined): number {
  if (!state) return 0;
  const { routes, index = routes.length - 1, type } = state;
  // From any other tab, the way out leads through the first one.
  const passed =
    type === 'tab' ? routes.filter((_, at) => at === 0 || at === index) : routes.slice(0, index + 1);
  return passed.reduce((sum, route) => sum + countScreensBehind(route.state), passed.length - 1);
}
