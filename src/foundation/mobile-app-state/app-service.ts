import { sessionReplay } from '@/platform/session-replay/session-replay';
import { setProp } from '@/state/entity-store';
import { isAndroid, isIOS } from '../mobile-utils/platform-flags';
import type { NavigateArguments, RouteName } from '../routes';
import {
  checkAndroidNotificationPermission,
  requestAndroidNotificationPermission,
} from './android-notification-permission';
import { appStore } from './app-store';
import { navigate } from './navigation-ref';

export const SEARCH_INDEX_SCREEN_NAME = 'SearchIndex' satisfies RouteName;

type SearchServices = {
  userSearchesService: { clearActiveSearch: () => void };
  mobileSearchService: {
    resetFilters: () => void;
    resetMapDraw: () => void;
    updateQuery: (text: string) => void;
  };
};

export class AppService {
  private searchServices?: SearchServices;

  /** The search is built on top of the app's state, so the entry brings the two together. */
  setSearchServices(services: SearchServices): void {
    this.searchServices = services;
  }

  /** Every arrival at the start of the search begins a new one. */
  setCurrentScreen(name: string | undefined): void {
    appStore.update(setProp('currentScreen', name));
    if (name !== SEARCH_INDEX_SCREEN_NAME) return;
    this.searchServices?.userSearchesService.clearActiveSearch();
    this.searchServices?.mobileSearchService.resetFilters();
    this.searchServices?.mobileSearchService.resetMapDraw();
    this.searchServices?.mobileSearchService.updateQuery('');
  }

  navigate(...route: NavigateArguments): void {
    navigate(...route);
  }

  trackSessionReplayScreen(name: string): void {
    if (isAndroid) sessionReplay.setScreen(name);
  }

  setLoading(isLoading: boolean): void {
    appStore.update(setProp('isLoading', isLoading));
  }

  async requestAndroidNotificationPermission(): Promise<void> {
    if (isIOS || (await checkAndroidNotificationPermission()) === 'granted') return;
    if ((await requestAndroidNotificationPermission()) === 'granted') return;
    console.log("[requestAndroidNotificationPermission()] Notification permission wasn't granted");
  }
}

export const appService = new AppService();
