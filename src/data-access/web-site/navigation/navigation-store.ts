import { createStore } from '@/state/entity-store';
import type { FooterNavigation, HeaderNavigation } from './navigation-items';

type NavigationProps = {
  footerNavigation: FooterNavigation;
  headerNavigation: HeaderNavigation;
  isFooterNavigationLoaded: boolean;
  isHeaderNavigationLoaded: boolean;
};

export const navigationStore = createStore<NavigationProps>({
  name: 'navigation',
  initialState: {
    footerNavigation: { left: [], right: [] },
    headerNavigation: { items: [] },
    isFooterNavigationLoaded: false,
    isHeaderNavigationLoaded: false,
  },
});
