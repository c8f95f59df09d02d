import { useFocusEffect } from '@react-navigation/native';
import { catchError, EMPTY } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { useMobileInteraction } from '@/foundation/mobile-hooks/use-mobile-interaction';
import { links } from '@/platform/links/links';

/** What people press to get to the realtor, as it is counted. */
export type RealtorExit = 'læs mere' | 'se hos mægler';

type ShownPage = { caseID: string; fromPushNotification: boolean; isVisitCounted?: boolean };

/** Counts the visit to the page of a home, and leads on from there to its realtor. */
export function useRealtorExit(page: ShownPage) {
  useFocusEffect(readUser);
  const { caseRedirectURL } = useMobileInteraction(page);
  const { trackSiteExit } = useViewDetailAnalytics();

  return (exit: RealtorExit) => {
    trackSiteExit(exit);
    links
      .openURL(caseRedirectURL)
      .catch((error) => console.error('Failed to open the page of the realtor due to:', error));
  };
}

/** Notices a session that has run out. The page shows nothing of the user, so it need not hear the answer. */
function readUser() {
  usersService
    .fetchUser()
    // Fails for everyone who is not signed in.
    .pipe(catchError(() => EMPTY))
    .subscribe();
}
