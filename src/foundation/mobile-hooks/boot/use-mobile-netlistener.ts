import { useLayoutEffect } from 'react';
import type { NavigationRef } from '../../mobile-app-state/when-navigation-ready';
import { listenToNetwork } from './network-listener';

export function useMobileNetlistener({ navigationRef }: { navigationRef?: NavigationRef }) {
  // Before the effects of all screens, which send requests. The app's entry listens since even earlier.
  useLayoutEffect(() => listenToNetwork(navigationRef), [navigationRef]);
}
