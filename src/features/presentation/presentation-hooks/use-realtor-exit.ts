import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { useMobileInteraction } from '@/foundation/mobile-hooks/use-mobile-interaction';
import { useMobileUserFacade } from '@/foundation/mobile-hooks/use-mobile-user-facade';
import { links } from '@/platform/links/links';

/** What people press to get to the realtor, as it is counted. */
export type RealtorExit = 'læs mere' | 'se hos mægler';

type ShownPage = { caseID: string; fromPushNotification: boolean };

/** Counts the visit to the page of a home, and leads on from there to its realtor. */
export function useRealtorExit({ caseID, fromPushNotification }: ShownPage) {
  const { user } = useMobileUserFacade();
  const { caseRedirectURL } = useMobileInteraction({ caseID, user, fromPushNotification });
  const { trackSiteExit } = useViewDetailAnalytics();

  return (exit: RealtorExit) => {
    trackSiteExit(exit);
    links
      .openURL(caseRedirectURL)
      .catch((error) => console.error('Failed to open the page of the realtor due to:', error));
  };
}
