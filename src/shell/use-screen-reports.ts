import { useRef } from 'react';
import { appService } from '../foundation/mobile-app-state/app-service';
import { navigationRef } from '../foundation/mobile-app-state/navigation-ref';
import { useAnalytics } from '../foundation/mobile-hooks/analytics-hooks/use-analytics';

/** Tells the app's state, analytics and the session's recording which screen is in front. */
export function useScreenReports() {
  const { logTabRoute } = useAnalytics();
  const reported = useRef<string>(undefined);

  const report = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    appService.setCurrentScreen(name);
    if (!name || name === reported.current) return;
    // The screen that the app starts with is nothing that people went to.
    if (reported.current) logTabRoute(name);
    appService.trackSessionReplayScreen(name);
    reported.current = name;
  };
  return { onReady: report, onStateChange: report };
}
