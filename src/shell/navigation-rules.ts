import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type Router,
  type ScreenListeners,
} from '@react-navigation/native';
import type {
  StackNavigationEventMap,
  StackNavigationOptions,
  StackNavigationProp,
} from '@react-navigation/stack';
import type { RouteName } from '@/foundation/routes';
import { COVERED_SCREENS } from './covered-screen';

// Given to the navigators, so that the plain `navigate` of every screen and service keeps to them.

/**
 * Going to a screen that is open already goes back to it, in place of opening it once more: the results keep
 * their place in the list and know where they were opened from, and the tabs close what lies above them.
 *
 * What is opened above the page about a lost connection, such as the home of a tapped message, takes its place: the
 * next request without a connection would go back to that page, and close the home.
 */
export const returnToOpenScreen = changeNavigate(
  (payload) => ({ ...payload, pop: true, merge: payload.params === undefined }),
  withoutLostConnection,
);

/**
 * A screen inside a tab that was never shown opens above the tab's first screen, so that back leads there. It is told
 * from which other tab people were led to it.
 *
 * The tab bar hands over the parameters that the tab has had from here: were they copied again, they would open
 * that screen again.
 */
export const keepFirstScreenOfTab = changeNavigate((payload, { routes, index }) => {
  if (!isNewlyNested(payload.params)) return payload;
  const tab = routes[index]?.name;
  const openedFrom = tab === payload.name ? undefined : tab;
  return { ...payload, params: { ...payload.params, initial: false, params: { openedFrom } } };
});

/**
 * Every way back from a page to which people were led from another tab leads to that tab, as they left it. What becomes of
 * the page when they leave it by the tab bar is up to its own tab.
 */
export function returnToOpener(leaveByTabBar: (page: ScreenInTab['navigation']) => void) {
  return ({ route, navigation }: ScreenInTab): Listeners => {
    const openedFrom = route.params?.openedFrom;
    return {
      beforeRemove: ({ data: { action } }) => {
        if (!openedFrom || !WAYS_BACK.has(action.type)) return;
        const tabs = navigation.getParent();
        // With parameters of its own, the tab would take this for another link.
        const params = tabs?.getState().routes.find(({ name }) => name === openedFrom)?.params;
        tabs?.dispatch(CommonActions.navigate(openedFrom, params));
      },
      blur: () => {
        const tabs = navigation.getParent()?.getState();
        // Something above the tabs may cover it for a while.
        const isCovered = tabs?.routes[tabs.index]?.state?.key === navigation.getState().key;
        if (openedFrom && !isCovered) leaveByTabBar(navigation);
      },
    };
  };
}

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

/** By an arrow or the device, and by a finger. */
const WAYS_BACK: ReadonlySet<string> = new Set(['GO_BACK', 'POP']);
const LOST_CONNECTION: RouteName = 'no-internet';

type ScreenInTab = {
  route: { params?: { openedFrom?: string } };
  navigation: StackNavigationProp<ParamListBase>;
};
type Listeners = ScreenListeners<NavigationState, StackNavigationEventMap>;

type NavigatePayload = { name?: string; params?: object };

function changeNavigate(
  change: (payload: NavigatePayload, state: NavigationState) => NavigatePayload,
  begin = <State extends NavigationState>(state: State, _payload: NavigatePayload) => state,
) {
  return <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) => {
      if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
      const payload = action.payload ?? {};
      return router.getStateForAction(
        begin(state, payload),
        { ...action, payload: change(payload, state) },
        options,
      );
    },
  });
}

function withoutLostConnection<State extends NavigationState>(
  state: State,
  { name }: NavigatePayload,
): State {
  const isOnTop = state.index > 0 && state.routes[state.index]?.name === LOST_CONNECTION;
  if (!isOnTop || name === LOST_CONNECTION) return state;
  return { ...state, index: state.index - 1, routes: state.routes.slice(0, -1) };
}

function isNewlyNested(params: object | undefined) {
  return params !== undefined && 'screen' in params && !('initial' in params);
}
