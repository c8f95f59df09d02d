/*
 * Reads the two menus from the store as streams, and tells at once whether they have been loaded.
 */
import { navigationStore } from './navigation-store';

export class NavigationQuery {
  readonly footerNavigation$ = navigationStore.select(({ footerNavigation }) => footerNavigation);
  readonly headerNavigation$ = navigationStore.select(({ headerNavigation }) => headerNavigation);

  /**
   * Asks a flag of its own, which NavigationService sets together with the menu.
   */
  isFooterNavigationLoaded(): boolean {
    return navigationStore.value.isFooterNavigationLoaded;
  }

  isHeaderNavigationLoaded(): boolean {
    return navigationStore.value.isHeaderNavigationLoaded;
  }
}

export const navigationQuery = new NavigationQuery();
