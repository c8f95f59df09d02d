import { userQuery } from '@/data-access/user/user-query';
import { createStore, setProp, setProps } from '@/state/entity-store';
import type { TabOption } from '@/ui/ui-atoms/tab-option';

export type FavoritesTab = 'addresses' | 'searches';

export const DEFAULT_ACTIVE_TAB: FavoritesTab = 'addresses';

type FavoritesScreenState = {
  activeTab: FavoritesTab;
  showAddressesConsentAlert: boolean;
  showSearchesConsentAlert: boolean;
};

const store = createStore<FavoritesScreenState>({
  name: 'favoritesScreen',
  initialState: {
    activeTab: DEFAULT_ACTIVE_TAB,
    showAddressesConsentAlert: false,
    showSearchesConsentAlert: false,
  },
});

/** Which of the saved things are on screen, and whether to ask for leave to send news about them. */
class FavoritesScreenService {
  readonly tabs: readonly TabOption<FavoritesTab>[] = [
    { label: 'Boliger', key: 'addresses' },
    { label: 'Søgninger', key: 'searches' },
  ];

  readonly activeTab$ = store.select(({ activeTab }) => activeTab);
  readonly showAddressesConsentAlert$ = store.select((state) => state.showAddressesConsentAlert);
  readonly showSearchesConsentAlert$ = store.select((state) => state.showSearchesConsentAlert);

  constructor() {
    // A closed alert comes back with the next change of the consent. Who is signed out has none, and is not asked.
    userQuery.consent$.subscribe((consent) => {
      store.update(
        setProps({
          showAddressesConsentAlert: consent !== undefined && !consent.favorites,
          showSearchesConsentAlert: consent !== undefined && !consent.searches,
        }),
      );
    });
  }

  updateActiveTab(tab: FavoritesTab): void {
    store.update(setProp('activeTab', tab));
  }

  toggleShowAddressesConsentAlert(): void {
    store.update(setProp('showAddressesConsentAlert', (isShown) => !isShown));
  }

  toggleShowSearchesConsentAlert(): void {
    store.update(setProp('showSearchesConsentAlert', (isShown) => !isShown));
  }
}

export const favoritesScreenService = new FavoritesScreenService();
