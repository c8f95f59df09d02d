import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { filter, race, take, timer } from 'rxjs';
import { UserStatus } from '../data-access/user/user';
import { userQuery } from '../data-access/user/user-query';
import type { RouteName } from '../foundation/routes';
import { Page } from '../legacy-ui/templates/page/page';

const PATIENCE_MS = 5000;

/**
 * Stands in for the introduction after the login. There is nothing to see yet, so people are soon back where the
 * login has interrupted them, such as on the home whose heart they pressed.
 */
export function ReturnFromLogin() {
  const navigation = useNavigation();
  useEffect(() => {
    // Before the app knows who has signed in, the same heart would lead to the login once more.
    const isKnown$ = userQuery.status$.pipe(filter((status) => status === UserStatus.LoggedIn));
    const subscription = race(isKnown$, timer(PATIENCE_MS))
      .pipe(take(1))
      .subscribe(() => navigation.dispatch(closeLogin));
    return () => subscription.unsubscribe();
  }, [navigation]);
  return <Page.Container loading />;
}

/** Stands in for the introduction of those who go on without a login. */
export function SkipLogin() {
  const navigation = useNavigation();
  useEffect(() => navigation.dispatch(closeLogin), [navigation]);
  return null;
}

const CLOSED: readonly string[] = ['Login', 'OnboardingIntro', 'OnboardingFlow'] satisfies RouteName[];

function closeLogin(state: NavigationState) {
  const routes = state.routes.filter(({ name }) => !CLOSED.includes(name));
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}
