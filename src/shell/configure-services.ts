import { combineLatest, debounceTime, filter, firstValueFrom, race, timer } from 'rxjs';
import { PromotionPlatform } from '@/api-client/enums';
import { pointsOfInterestService } from '@/data-access/points-of-interest/points-of-interest-service';
import { promotionsService } from '@/data-access/promotions/promotions-service';
import { promotionsSessionService } from '@/data-access/promotions/promotions-session-service';
import { searchService } from '@/data-access/search/search-service';
import { type User, UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { usersService } from '@/data-access/user/users-service';
import { notificationsQuery } from '@/features/notifications/mobile-notifications/notifications-query';
import { notificationsService } from '@/features/notifications/mobile-notifications/notifications-service';
import { promotionsSessionStorage } from '@/features/presentation/mobile-promotions/promotions-session-storage';
import { promotionsStorage } from '@/features/presentation/mobile-promotions/promotions-storage';
import { homeService } from '@/features/search/home/home-service';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { listenToNetwork } from '@/foundation/mobile-hooks/boot/network-listener';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { userConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { isAndroid } from '@/foundation/mobile-utils/platform-flags';
import { md5, sha256 } from '@/platform/digest/digest';
import { type PushMessage, push } from '@/platform/push/push';
import { sessionReplay } from '@/platform/session-replay/session-replay';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { authService } from '@/services/mobile-auth/auth-service';
import { consents } from '@/services/mobile-auth/consents';
import { favoritesPage } from '@/services/mobile-favorites/favorites-page';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { saveSearchService } from '@/services/save-search/save-search-service';
import { savedSearches } from '@/services/user-searches/saved-searches';
import { searchRecording } from '@/services/user-searches/search-recording';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { settings } from '@/settings';
import { keepPlaceDuringLogin } from './place-during-login';

/**
 * These go to work when they are created, long before a screen asks for them, and also when a message starts the
 * app without any screen. Without being named here, a bundler may load them later or leave them out.
 */
const SERVICES_AT_WORK = [
  mobileSearchService,
  searchRecording,
  savedSearches,
  userSearchesService,
  saveSearchService,
  homeService,
  authService,
  consents,
  notificationsService,
  mobileFavoritesService,
  favoritesPage,
  mobileCasePreviewService,
  pointsOfInterestService,
  trackingService,
  userConfigService,
];

/**
 * Gives the services what only this app can choose. They have begun to work by now but wait for their first
 * answer, so this has to happen at once.
 */
export function configureServices() {
  if (!SERVICES_AT_WORK.every(Boolean)) throw new Error('A service is missing: its files import each other.');

  // Before the first requests, which may fail long before there is a screen.
  listenToNetwork(navigationRef);
  appService.setSearchServices({ userSearchesService, mobileSearchService });
  usersService.configureAuth();
  usersService.setUserCreatorFn(withHashedId);
  searchService.setHasherFn(md5);

  promotionsSessionService.storageService = promotionsSessionStorage;
  promotionsService.storageService = promotionsStorage;
  promotionsService.promotionsPlatform = PromotionPlatform.Apps;

  push.setBackgroundMessageHandler(refreshNotifications);
  push.onMessage(() => notificationsService.fetchNotifications());
  keepPlaceDuringLogin();
  if (isAndroid) recordSession();
}

const LONGEST_BACKGROUND_WORK_MS = 20_000;

/** Who has just been found to be signed in is about to fetch them. */
const areNotificationsFetched$ = combineLatest([
  userQuery.status$,
  notificationsQuery.isFetchingNotificationItems$,
]).pipe(
  debounceTime(0),
  filter(([status, isFetching]) => status !== UserStatus.Pending && !isFetching),
);

/** Analytics take nothing longer than this as a property of a user. */
const HASHED_ID_LENGTH = 36;

/** Analytics must not learn who the user is. */
function withHashedId(user: User): User {
  return { ...user, hashedId: sha256(user.id).slice(0, HASHED_ID_LENGTH) };
}

async function refreshNotifications(message: PushMessage) {
  console.log('Message handled in the background!', JSON.stringify(message));
  notificationsService.fetchNotifications();
  // The system puts the app to sleep as soon as this is over.
  await firstValueFrom(race(areNotificationsFetched$, timer(LONGEST_BACKGROUND_WORK_MS)));
}

async function recordSession() {
  try {
    sessionReplay.start(settings.sessionReplayProjectId);
    const id = await sessionReplay.getSessionId();
    if (id) console.log('Session replay:', id);
  } catch (error) {
    console.warn('Failed to record the session due to:', error);
  }
}
