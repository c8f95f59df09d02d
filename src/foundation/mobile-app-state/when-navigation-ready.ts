import { CommonActions } from '@react-navigation/core';
import type { NavigateArguments } from '../routes';
import type { navigationRef } from './navigation-ref';

export type NavigationRef = typeof navigationRef;

/** What happens at start may come before the first screen, and would open nothing. */
export function whenNavigationReady(navigation: NavigationRef): Promise<void> {
  if (navigation.isReady()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = navigation.addListener('ready', () => {
      stop();
      resolve();
    });
  });
}

export async function navigateWhenReady(navigation: NavigationRef, ...[name, params]: NavigateArguments) {
  await whenNavigationReady(navigation);
  navigation.dispatch(CommonActions.navigate(name, params));
}
