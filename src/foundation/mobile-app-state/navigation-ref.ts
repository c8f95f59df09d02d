// The core package loads in plain Node as well, which the package for React Native does not.
import { CommonActions, createNavigationContainerRef } from '@react-navigation/core';
import type { NavigateArguments, Routes } from '../routes';

export const navigationRef = createNavigationContainerRef<Routes>();

/** Opens a route from outside the screens. Does nothing until the navigation container is ready. */
export function navigate(...[name, params]: NavigateArguments) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params));
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}
