import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/core';
import type { RouteName } from '@/foundation/routes';
import { onboardingService } from './onboarding-service';

type State = NavigationState | PartialState<NavigationState>;

const CLOSED: readonly string[] = ['Login', 'OnboardingIntro'] satisfies RouteName[];
const START: RouteName = 'SearchIndex';

/**
 * People go on where the login has interrupted them: on the home whose heart they pressed, or with the search that
 * they wanted to save. Those who had only just started, and have nothing saved, are led through a first search. All in
 * one step, as passing the start page would empty the search.
 */
export function leaveIntro(state: NavigationState, hasSavedSearches: boolean) {
  const routes = state.routes.filter(({ name }) => !CLOSED.includes(name));
  const remaining = { ...state, routes, index: routes.length - 1 };
  if (shownRoute(remaining) !== START || hasSavedSearches) return CommonActions.reset(remaining);
  // Somebody may have gone through it before, and the start page has emptied that search since.
  onboardingService.resetFlow();
  const flow = { name: 'OnboardingFlow' satisfies RouteName, key: 'OnboardingFlow' };
  return CommonActions.reset({ ...state, routes: [...routes, flow], index: routes.length });
}

/** A tab that was never opened has no state yet, and shows the start. */
function shownRoute({ routes, index = routes.length - 1 }: State): string | undefined {
  const route = routes[index];
  if (route?.state) return shownRoute(route.state);
  return route?.name === 'tabs' || route?.name === 'search' ? START : route?.name;
}
