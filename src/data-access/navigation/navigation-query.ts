import type { Observable } from 'rxjs';
import type { FooterNavigation, HeaderNavigation } from './navigation-items';
import { type NavigationStore, navigationStore } from './navigation-store';

export class NavigationQuery {
  readonly footerNavigation$: Observable<FooterNavigation>;
  readonly headerNavigation$: Observable<HeaderNavigation>;

  constructor(private readonly store: NavigationStore) {
    this.footerNavigation$ = store.select(({ footerNavigation }) => footerNavigation);
    this.headerNavigation$ = store.select(({ headerNavigation }) => headerNavigation);
  }

  isFooterNavigationLoaded(): boolean {
    return this.store.value.isFooterNavigationLoaded;
  }

  isHeaderNavigationLoaded(): boolean {
    return this.store.value.isHeaderNavigationLoaded;
  }
}

export const navigationQuery = new NavigationQuery(navigationStore);
