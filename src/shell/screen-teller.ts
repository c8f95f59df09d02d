import { signedOut$ } from '@/data-access/user/user-session';
import { appService, SEARCH_INDEX_SCREEN_NAME } from '@/foundation/mobile-app-state/app-service';
import type { RouteName } from '@/foundation/routes';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';

const RESULTS: RouteName = 'SearchResults';

/**
 * Tells the app's state which screen is in front. Every arrival at the start of the search begins a new one there, but what
 * people had chosen on that page waits for them until they have gone on to a search with it, or signed out.
 */
export function createScreenTeller() {
  let screen: string | undefined;
  let restoreChoices: (() => void) | undefined;
  signedOut$.subscribe(() => {
    restoreChoices = undefined;
  });

  return (next: string | undefined) => {
    // Whoever is there already does not arrive.
    if (next === screen) return;
    if (next === RESULTS) restoreChoices = undefined;
    else if (screen === SEARCH_INDEX_SCREEN_NAME) restoreChoices = keepChoices();
    screen = next;
    appService.setCurrentScreen(next);
    if (next === SEARCH_INDEX_SCREEN_NAME) restoreChoices?.();
  };
}

function keepChoices() {
  const { scope, priceMin, priceMax, rentMin, rentMax, addressTypes } = mobileSearchStore.value.filters;
  const chosen = { priceMin, priceMax, rentMin, rentMax, addressTypes };
  return () => mobileSearchService.resetFilters(scope, chosen);
}
