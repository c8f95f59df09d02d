import { delay, filter, map, merge, type Observable, pairwise, skip } from 'rxjs';
import { favoritesQuery } from '@/data-access/user/favorites-query';
import { userQuery } from '@/data-access/user/user-query';
import { NO_NEWS } from '@/data-access/user-notifications/user-notifications-service';
import { appReturned$ } from '@/data-access/utils/app-returned';
import { whenConnected } from '@/data-access/utils/when-connected';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appStore } from '@/foundation/mobile-app-state/app-store';
import { seenScreen$ } from '@/foundation/mobile-app-state/seen-screen';
import type { RouteName } from '@/foundation/routes';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { notificationsStore } from './notifications-store';

const NEWS_SCREEN: RouteName = 'NotificationsIndex';

/** What the user wants to hear of decides what there is. The first answer after a sign-in changes nothing. */
const consentChanged$ = userQuery.consent$.pipe(filter(Boolean), skip(1));

/** Their number shows on every screen, so after a failure any will do. */
const isMissed = (screen?: string) => {
  const { notificationItems, hasFetchFailed } = notificationsStore.value;
  return hasFetchFailed || (screen === NEWS_SCREEN && notificationItems === NO_NEWS);
};
const newsMissed$ = seenScreen$.pipe(filter(isMissed), whenConnected);

/**
 * Other devices read news too, and the backend has found more while people were elsewhere: their number shows on every screen.
 * Those that are there can be read until it answers.
 */
export const newsOpened$: Observable<unknown> = merge(
  appQuery.currentScreen$.pipe(filter((screen) => screen === NEWS_SCREEN)),
  appReturned$,
).pipe(
  filter(() => !isMissed(appStore.value.currentScreen)),
  whenConnected,
);

/** As the backend has them: before it has taken a change, it still gives the old news. */
const searches$ = userSearchesStore
  .select(({ savedSearches }) => savedSearches)
  .pipe(map((searches) => searches.map(({ searchID, metadata }) => `${searchID} ${metadata.name}`)));

/** The news about what is no longer saved go with it, and those about a search bear its name. */
const savedChanged$ = merge(losingAny(searches$), losingAny(favoritesQuery.addressIDs$)).pipe(
  // All of them go at a sign-out, which nobody listens to any more by then.
  delay(0),
);

/** Tells a signed-in user's app to ask for the news again. */
export const newsOutdated$: Observable<unknown> = merge(consentChanged$, newsMissed$, savedChanged$);

/** Tells when one of them is no longer there. More of them change nothing: their news are still to come. */
function losingAny(saved$: Observable<readonly string[]>) {
  return saved$.pipe(
    pairwise(),
    filter(([before, now]) => !before.every((each) => now.includes(each))),
  );
}
