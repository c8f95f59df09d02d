import type { NavigationState, PartialState } from '@react-navigation/core';
import { skip, switchMap, take } from 'rxjs';
import type { SearchFilters } from '@/domain/search/search-filters';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { whenNavigationReady } from '@/foundation/mobile-app-state/when-navigation-ready';
import { readLocalStorage, writeLocalStorage } from '@/foundation/mobile-utils/local-storage';
import type { RouteName } from '@/foundation/routes';
import { authService } from '@/services/mobile-auth/auth-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';

const KEPT_AS = 'place-during-login';
/** Whoever comes back later has long done something else. */
const LONGEST_LOGIN_MS = 15 * 60_000;
const SEARCH_TAB: RouteName = 'search';

type Screens = PartialState<NavigationState>;
type Place = { leftAt: number; screens: Screens; filters: SearchFilters; isRecorded: boolean };

/**
 * Another provider's sign-in pages take the place of the app in a browser, and may on a phone that is short of memory.
 * It then starts anew when people return, and would have lost what they were looking for.
 */
export function keepPlaceDuringLogin() {
  authService.leavesForProvider$.subscribe(() => {
    const screens = readScreens();
    if (!screens) return;
    const place: Place = {
      leftAt: Date.now(),
      screens,
      filters: mobileSearchStore.value.filters,
      isRecorded: userSearchesStore.value.activeSearchId !== undefined,
    };
    writeLocalStorage(KEPT_AS, place);
  });
  // The app has outlived the login, whatever came of it, and people have gone on.
  authService.leavesForProvider$
    .pipe(switchMap(() => appQuery.currentScreen$.pipe(skip(1), take(1))))
    .subscribe(() => writeLocalStorage(KEPT_AS, undefined));
}

export async function returnToPlace() {
  const place = await readLocalStorage<Place>(KEPT_AS);
  if (!place) return;
  await writeLocalStorage(KEPT_AS, undefined);
  if (Date.now() - place.leftAt > LONGEST_LOGIN_MS) return;

  await whenNavigationReady(navigationRef);
  mobileSearchService.setFilters(place.filters);
  if (place.isRecorded) userSearchesService.store();
  const left = place.screens.routes.filter(({ name }) => name !== ('Login' satisfies RouteName));
  // Those who are signed in by now are being welcomed already.
  const opened = readScreens()?.routes.slice(1) ?? [];
  navigationRef.reset({ routes: [...left, ...opened], index: left.length + opened.length - 1 });
}

function readScreens(): Screens | undefined {
  const state = navigationRef.getRootState();
  return state && withoutKeys(state);
}

function withoutKeys({ routes, index, type }: NavigationState | Screens): Screens {
  return {
    index,
    routes: routes.map(({ name, params, state }, at) =>
      type === 'tab' && at !== index && name !== SEARCH_TAB
        ? // It only comes when it is opened, and would show what it holds in place of the screen that was asked for.
          { name }
        : { name, params, ...(state && { state: withoutKeys(state) }) },
    ),
  };
}
