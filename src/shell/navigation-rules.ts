import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { COVERED_SCREENS } from './covered-screen';

// Given to the navigators, so that the plain `navigate` of every screen and service keeps to them.

/**
 * Going to a screen that is open already goes back to it, in place of opening it once more: the results keep
 * their place in the list, and the tabs close what lies above them.
 */
export const returnToOpenScreen = changeNavigate((payload) => ({ ...payload, pop: true }));

/**
 * A screen inside a tab that was never shown opens above the tab's first screen, so that back leads there.
 *
 * The tab bar hands over the parameters that the tab has had from here: were they copied again, they would open
 * that screen again.
 */
export const keepFirstScreenOfTab = changeNavigate((payload) => ({
  ...payload,
  params: isNewlyNested(payload.params) ? { ...payload.params, initial: false } : payload.params,
}));

/**
 * For every stack. A browser would let a card grow with its content: then nothing inside scrolls, and a long
 * list draws all of its rows.
 */
export const STACK_SCREENS: StackNavigationOptions = {
  headerShown: false,
  cardStyle: { flex: 1 },
  // An iPhone goes back by a swipe from the very edge. Further in, the finger means the map, a picture or a slider.
  gestureResponseDistance: 24,
  ...COVERED_SCREENS,
};

type NavigatePayload = { params?: object };

function changeNavigate(change: (payload: NavigatePayload) => NavigatePayload) {
  return <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) =>
      router.getStateForAction(
        state,
        action.type === 'NAVIGATE' ? { ...action, payload: change(action.payload ?? {}) } : action,
        options,
      ),
  });
}

function isNewlyNested(params: object | undefined) {
  return params !== undefined && 'screen' in params && !('initial' in params);
}
