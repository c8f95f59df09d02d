import { useRef, useState } from 'react';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import type { RouteName } from '@/foundation/routes';
import { backButton } from '@/platform/back-button/back-button';
import { countScreensBehind } from './count-screens-behind';
import { createScreenTeller } from './screen-teller';

/** They cover a screen for a moment, so the Escape key closes them as it closes a sheet. */
const LAYERS: ReadonlySet<RouteName> = new Set([
  'CalculateMortgage',
  'Login/index',
  'presentation-gallery',
  'presentation-sold-gallery',
  'presentation-map',
  'PresentationPreviewMap',
]);

/** Tells the app's state, analytics, the session's recording and the back button which screen is in front. */
export function useScreenReports() {
  const { logTabRoute } = useAnalytics();
  const reported = useRef<string>(undefined);
  const [tellScreen] = useState(createScreenTeller);

  const report = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    tellScreen(name);
    backButton.followScreens(
      countScreensBehind(navigationRef.getRootState()),
      navigationRef.goBack,
      name !== undefined && LAYERS.has(name),
    );
    if (!name || name === reported.current) return;
    // The screen that the app starts with is nothing that people went to.
    if (reported.current) logTabRoute(name);
    appService.trackSessionReplayScreen(name);
    reported.current = name;
  };
  return { onReady: report, onStateChange: report };
}
