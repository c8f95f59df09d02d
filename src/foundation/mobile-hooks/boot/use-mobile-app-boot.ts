import { useEffect, useState } from 'react';
import type { NavigationRef } from '../../mobile-app-state/when-navigation-ready';
import { useNotificationsHandler } from '../push/use-notifications-handler';
import { useMobileNetlistener } from './use-mobile-netlistener';
import { welcomeFirstTimeUser } from './welcome-first-time-user';

/**
 * Starts the app behind its splash, which may go when `isLoading` is false. If a notification started the app, the
 * page that it opens has had the whole `animationDelay` (in milliseconds) to load by then.
 */
export function useMobileAppBoot(navigationRef: NavigationRef, animationDelay: number) {
  const [isLoading, setIsLoading] = useState(true);
  const [isLaunchPending, setIsLaunchPending] = useState(true);

  useMobileNetlistener({ navigationRef });
  useNotificationsHandler({ navigationRef, setIsLoadingInternal: setIsLaunchPending });

  useEffect(() => {
    welcomeFirstTimeUser(navigationRef);
  }, [navigationRef]);

  useEffect(() => {
    if (isLaunchPending) return;
    const timer = setTimeout(() => setIsLoading(false), animationDelay);
    return () => clearTimeout(timer);
  }, [isLaunchPending, animationDelay]);

  return { isLoading };
}
