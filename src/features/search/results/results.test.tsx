import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { of } from 'rxjs';
import type { CasePreview } from '@/api-client/records/case-preview';
import { defaultSearchCasesSorting } from '@/data-access/search/search-sorting';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import type { Routes } from '@/foundation/routes';
import { installBackButton } from '@/platform/back-button/back-button';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { ListResults, MobileSearchState } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { saveSearchService } from '@/services/save-search/save-search-service';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { reset, setProp, setProps } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';
import * as caseFacts from '@/ui/ui-molecules/case-list-card/case-facts';
import { ListFooter } from './results-list/list-footer';
import { ResultsScreen } from './results-screen/results-screen';

require('@shopify/flash-list/jestSetup');
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const Stack = createStackNavigator<Pick<Routes, 'SearchResults' | 'Search' | 'Login'>>();
const Nothing = () => null;

const homes = [1, 2, 3].map((number) => ({ ...sampleCase, caseID: `home ${number}` }));
const coming = {
  previewID: 'coming',
  address: { type: 'villa', zip: { zipCode: 5000, name: 'Odense C' } },
} as CasePreview;
const search = { searchID: 'recent', query: {}, metadata: { name: 'Odense' } };

const FRAME_MS = 20;

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
// Searches end at once; the tests put the results into the store.
for (const search of [
  'searchListCases',
  'searchListRentals',
  'searchListAddresses',
  'searchPreviewCases',
  'searchHighlightedCases',
] as const) {
  jest.spyOn(mobileSearchService, search).mockReturnValue(of(true));
}

beforeEach(() => {
  jest.clearAllMocks();
  userStore.update(reset());
  userSearchesStore.update(reset());
  mobileSearchStore.update(reset());
});

it('shows the homes, and after the last one how to find others', () => {
  show({ listResults: { on_market: homes }, listTotalHits: { on_market: 3 } });
  expect(screen.getByText('3 boliger til salg i din søgning')).toBeOnTheScreen();
  expect(screen.getAllByRole('link')).toHaveLength(3);
  fireEvent.press(screen.getByText(/Nulstil filtre/));
  expect(screen.getByRole('heading', { name: 'Filtre' })).toBeOnTheScreen();
});

it('tells how many homes are highlighted after the fifth of the others', () => {
  const listed = [...homes, { ...sampleCase, caseID: 'home 4' }, { ...sampleCase, caseID: 'home 5' }];
  const highlighted = { ...sampleCase, caseID: 'highlighted' };
  show({ listResults: { on_market: listed }, listHighlighted: { on_market: [highlighted] } });
  expect(screen.getByRole('heading', { name: '1 fremhævet bolig' })).toBeOnTheScreen();
});

it('says that there are no homes only after the search has come to rest, and until the next one has', () => {
  show({ listResults: { on_market: [] }, listTotalHits: { on_market: 0 } });
  wait(600);
  expect(screen.queryByText('Vi fandt desværre ingen boliger')).toBeNull();
  wait(100);
  expect(screen.getByText('Vi fandt desværre ingen boliger')).toBeOnTheScreen();

  change({ loading: { ...mobileSearchStore.value.loading, results: true } });
  wait(1000);
  expect(screen.getByText('Vi fandt desværre ingen boliger')).toBeOnTheScreen();
  // Of another place that was not said.
  change({ isListElsewhere: true });
  expect(screen.getByText('Søger..')).toBeOnTheScreen();
  change({
    isListElsewhere: false,
    listResults: { on_market: homes },
    loading: { ...mobileSearchStore.value.loading, results: false },
  });
  wait(700);
  expect(screen.getAllByRole('link')).toHaveLength(3);
});

it('claims no more than the part of the search that the map beside it shows', () => {
  const find = (on_market: typeof homes, isListPartial: boolean) =>
    act(() => mobileSearchStore.update(setProps({ listResults: { on_market }, isListPartial })));
  show({ listResults: { on_market: homes }, listTotalHits: { on_market: 3 } });
  find(homes, true);
  expect(screen.getByText('3 boliger til salg her omkring')).toBeOnTheScreen();
  find([], true);
  wait(700);
  expect(screen.getByText('Ingen boliger her')).toBeOnTheScreen();

  find(homes, false);
  expect(screen.queryByText('Vi fandt desværre ingen boliger')).toBeNull();
  wait(700);
  expect(screen.getByText('3 boliger til salg i din søgning')).toBeOnTheScreen();
});

it('draws a card again only for a change of its own home or heart', () => {
  const drawn = jest.spyOn(caseFacts, 'casePrice');
  const on_market = homes.map((home) => ({
    ...home,
    address: home.address && { ...home.address, addressID: home.caseID },
  }));
  show({ listResults: { on_market }, listTotalHits: { on_market: 4 } });
  drawn.mockClear();
  act(() => favoritesStore.update(setProp('addressIDs', ['home 2'])));
  expect(drawn.mock.calls).toEqual([[expect.objectContaining({ caseID: 'home 2' }), false]]);
  drawn.mockClear();
  change({ listResults: { on_market: [...on_market, { ...sampleCase, caseID: 'home 4' }] } });
  expect(drawn.mock.calls.map(([{ caseID }]) => caseID)).toEqual(['home 4']);
});

it('draws no home for rent anew below the filters that cover the list', () => {
  const drawn = jest.spyOn(caseFacts, 'casePrice');
  show({});
  act(() => mobileSearchService.updateFilters({ scope: 'rent' }));
  change({ listResults: { rent: [createCase(sampleCase)] }, listTotalHits: { rent: 1 } });
  expect(screen.getByRole('link')).toBeOnTheScreen();
  act(() => mobileSearchService.updateUI({ showFilters: true }));
  drawn.mockClear();
  act(() => mobileSearchService.updateFilters({ areaMin: 50 }));
  expect(drawn).not.toHaveBeenCalled();
});

it.each<[SearchFiltersScope, ListResults, string[]]>([
  ['rent', { rent: [createCase(sampleCase)] }, ['heart', 'filters', 'save search']],
  ['sold', { sold: [createAddress(sampleAddresses.offMarket)] }, ['filters']],
  ['preview', { preview: [coming] }, ['heart']],
])('offers for homes of the kind "%s" what can be done with them', (scope, listResults, expected) => {
  show({});
  act(() => mobileSearchService.updateFilters({ scope }));
  wait(1);
  change({ listResults, listTotalHits: { [scope]: 1 } });
  const offers = {
    heart: /^Gem (?!søgning)/,
    filters: /^Nulstil filtre/,
    'save search': /^Gem søgning for/,
  };
  expect(screen.getByRole('link')).toBeOnTheScreen();
  expect(
    Object.entries(offers).flatMap(([offer, name]) => (screen.queryByRole('button', { name }) ? offer : [])),
  ).toEqual(expected);
});

/** Sooner after the press before, it would be the second half of a double tap. */
function turnTo(view: 'Se kort' | 'Se liste') {
  wait(DOUBLE_TAP_MS);
  fireEvent.press(screen.getByRole('button', { name: view }));
}

it('opens the map without its menu, and without the pin that was chosen there before', () => {
  show({ listResults: { on_market: homes } });
  turnTo('Se kort');
  act(() => mobileSearchService.toggleMapMenu());
  turnTo('Se liste');
  turnTo('Se kort');
  expect(mobileSearchStore.value.ui.isMapMenuOpen).toBe(false);

  change({ selectedMapPinIds: ['home 1'] });
  expect(screen.queryByRole('button', { name: 'Se liste' })).toBeNull();
  // As the filters do it.
  act(() => mobileSearchService.resetFilters('on_market', {}));
  turnTo('Se kort');
  expect(screen.getByRole('button', { name: 'Se liste' })).toBeOnTheScreen();
});

it('keeps the list as it was behind the map', () => {
  show({ listResults: { on_market: homes }, listTotalHits: { on_market: 3 } });
  const cards = screen.getAllByRole('link');
  turnTo('Se kort');
  expect(screen.queryAllByRole('link')).toEqual([]);
  // A double tap on it comes to the map, too.
  fireEvent.press(screen.getByRole('button', { name: 'Se liste' }));
  expect(screen.queryAllByRole('link')).toEqual([]);
  turnTo('Se liste');
  expect(screen.getAllByRole('link')).toEqual(cards);
});

it('tells how to see more homes where the list beside the map has only the first of them', () => {
  const hint = /^Du ser de første 3 boliger\. Zoom ind på kortet/;
  render(<ListFooter />);
  change({ listResults: { on_market: homes }, listTotalHits: { on_market: 570 } });
  expect(screen.queryByText(hint)).toBeNull();
  change({ filters: { ...mobileSearchStore.value.filters, view: 'map' } });
  expect(screen.getByText(hint)).toBeOnTheScreen();
});

describe('the homes that come soon', () => {
  let pressBack: (() => boolean) | undefined;
  beforeEach(() => {
    const onPress = (listener: () => boolean) => {
      pressBack = listener;
      return () => {
        pressBack = undefined;
      };
    };
    installBackButton({ onPress });
  });

  it.each([
    ['the button above them', () => fireEvent.press(screen.getByRole('button', { name: 'Tilbage' }))],
    ['the back button', () => act(() => pressBack?.())],
  ])('lead back to those for sale by %s', (_, goBack) => {
    show({ listResults: { on_market: homes }, listTotalHits: { on_market: 3, preview: 1 } });
    fireEvent.press(screen.getByRole('button', { name: /snart kommer til salg/ }));
    wait(1);
    change({ listResults: { preview: [coming] }, listTotalHits: { preview: 1 } });
    expect(screen.getByText('Denne bolig kommer snart til salg')).toBeOnTheScreen();
    goBack();
    expect(mobileSearchStore.value.filters).toMatchObject({
      scope: 'on_market',
      ...defaultSearchCasesSorting,
    });
    expect(pressBack).toBeUndefined();
  });

  it('leave the list of those for sale as it was', () => {
    show({ listResults: { on_market: homes }, listTotalHits: { on_market: 3, preview: 1 } });
    const cards = screen.getAllByRole('link');
    fireEvent.press(screen.getByRole('button', { name: /snart kommer til salg/ }));
    wait(1);
    change({ listResults: { preview: [coming] }, listTotalHits: { preview: 1 } });
    wait(1000);
    expect(screen.getAllByRole('link')).toHaveLength(1);
    fireEvent.press(screen.getByRole('button', { name: 'Tilbage' }));
    expect(screen.getAllByRole('link')).toEqual(cards);
  });

  it('lead out of the results, by either way, when people came from elsewhere', () => {
    mobileSearchService.resetFilters('preview');
    show({});
    act(() => navigationRef.dispatch(StackActions.push('Search')));
    act(() => navigationRef.dispatch(StackActions.push('SearchResults')));
    wait(FRAME_MS);
    change({ listResults: { preview: [coming] }, listTotalHits: { preview: 1 } });
    expect(screen.getByText('Denne bolig kommer snart til salg')).toBeOnTheScreen();
    expect(pressBack).toBeUndefined();
    fireEvent.press(screen.getByRole('button', { name: 'Tilbage' }));
    expect(navigationRef.getCurrentRoute()?.name).toBe('Search');
    expect(mobileSearchStore.value.filters.scope).toBe('preview');
  });
});

it('takes no other order for the list that stands still beside a drawing', () => {
  show({ listResults: { on_market: homes } });
  const order = () => screen.queryByRole('radio', { name: 'Aktuel liggetid' });
  expect(order()).toBeOnTheScreen();
  change({ ui: { ...mobileSearchStore.value.ui, isMapDrawing: true } });
  expect(order()).toBeNull();
});

it('says that it searches when a failed search is tried again after one without homes', () => {
  show({ listResults: { on_market: [] }, listTotalHits: { on_market: 0 } });
  wait(700);
  change({ hasSearchFailed: true });
  expect(screen.getByText('Vi kunne ikke hente boligerne')).toBeOnTheScreen();
  change({ hasSearchFailed: false, loading: { ...mobileSearchStore.value.loading, results: true } });
  expect(screen.getByText('Søger..')).toBeOnTheScreen();
});

it.each([
  ['in the place of homes that lie elsewhere', true, []],
  ['beside the homes of before', false, homes],
])('tells of a failed search %s, and repeats it', (_, isListElsewhere, listed) => {
  show({ listResults: { on_market: homes }, isListElsewhere, hasSearchFailed: true });
  expect(screen.queryAllByRole('link')).toHaveLength(listed.length);
  const searchAgain = jest.spyOn(mobileSearchService, 'searchAgain').mockClear();
  const [tryAgain = screen.root] = screen.getAllByRole('button', { name: 'Prøv igen' });
  fireEvent.press(tryAgain);
  expect(searchAgain).toHaveBeenCalledTimes(1);
});

it('repeats a failed search when people come back to it, and no other one', () => {
  const searchAgain = jest.spyOn(mobileSearchService, 'searchAgain');
  const leaveAndComeBack = () => {
    act(() => navigationRef.navigate('Search'));
    act(() => navigationRef.goBack());
  };
  show({ listResults: { on_market: homes } });
  leaveAndComeBack();
  expect(searchAgain).not.toHaveBeenCalled();
  change({ hasSearchFailed: true });
  leaveAndComeBack();
  expect(searchAgain).toHaveBeenCalledTimes(1);
});

it('searches anew when people come back to a list without homes, not when they have found some on the map', () => {
  show({ listResults: { on_market: [] }, listTotalHits: { on_market: 0 } });
  const leaveAndComeBack = () => {
    act(() => navigationRef.navigate('Search'));
    act(() => navigationRef.goBack());
    wait(1);
  };
  jest.mocked(mobileSearchService.searchListCases).mockClear();
  leaveAndComeBack();
  expect(mobileSearchService.searchListCases).toHaveBeenCalledTimes(1);

  act(() => mobileSearchService.updateFilters({ view: 'map' }));
  const { filters } = mobileSearchStore.value;
  change({ answered: { map: { filters } }, mapTotalHits: { on_market: 3 } });
  const { answered } = mobileSearchStore.value;
  leaveAndComeBack();
  expect(mobileSearchStore.value.answered).toBe(answered);
});

it.each<[SearchFiltersScope, string, object]>([
  ['on_market', 'Samlet liggetid', { sortBy: 'totalTimeOnMarket', sortAscending: true, isOpen: false }],
  ['on_market', 'Aktuel liggetid', { sortBy: 'timeOnMarket', sortAscending: true, isOpen: false }],
  ['on_market', 'Adresse', { sortBy: 'address', sortAscending: false, isOpen: true }],
  ['sold', 'Salgspris', { sortBy: 'address', sortAscending: false, isOpen: true }],
])('sorts homes of the scope %s after a press on "%s"', (scope, label, expected) => {
  show({ listResults: { on_market: homes }, listTotalHits: { on_market: 3 } });
  act(() => mobileSearchService.updateFilters({ scope, sortBy: 'address', sortAscending: false }));
  fireEvent.press(screen.getByText(label));
  const { filters, ui } = mobileSearchStore.value;
  expect({ ...filters, isOpen: ui.showSorting }).toMatchObject(expected);
});

describe('saving the search', () => {
  beforeEach(() => {
    for (const call of ['save', 'update', 'openModal'] as const) {
      jest.spyOn(saveSearchService, call).mockReset().mockReturnValue();
    }
  });
  const pressSave = () => fireEvent.press(screen.getByLabelText(/^Gem søgning$|^Søgningen er gemt$/));
  const logIn = () =>
    userStore.update(
      setProps({ status: UserStatus.LoggedIn, consent: { searches: true, favorites: false } }),
    );

  it('is for those who are signed in', () => {
    userSearchesStore.update(setProps({ unsavedSearches: [search], activeSearchId: 'recent' }));
    show({});
    pressSave();
    expect(navigationRef.getCurrentRoute()?.name).toBe('Login');
    expect(saveSearchService.openModal).not.toHaveBeenCalled();
  });

  it('brings news as far as the user has agreed to them', () => {
    jest.mocked(saveSearchService.save).mockRestore();
    const create = jest.spyOn(userSearchesService, 'create').mockReturnValue();
    logIn();
    show({});
    act(() => userSearchesService.store());
    const { activeSearchId: searchID } = userSearchesStore.value;
    pressSave();
    const subscribe = { email: true, pushNotification: true };
    const metadata = { name: 'Danmark, alle boligtyper', subscribe };
    expect(create).toHaveBeenCalledWith(expect.objectContaining({ searchID, metadata }));
    expect(saveSearchService.openModal).toHaveBeenCalled();
    act(() => saveSearchService.closeModal());
  });

  it('edits one that is saved already', () => {
    logIn();
    const saved = { ...search, isSaved: true };
    userSearchesStore.update(
      setProps({ savedSearches: [saved], activeSearchId: 'recent', isActiveSearchSaved: true }),
    );
    show({});
    pressSave();
    expect(saveSearchService.update).toHaveBeenCalledWith(saved);
    expect(saveSearchService.save).not.toHaveBeenCalled();
  });

  it('is offered again when a place was taken out of a saved search', () => {
    const saved = { ...search, query: { municipalities: ['Odense'] }, isSaved: true };
    userSearchesStore.update(setProp('savedSearches', [saved]));
    show({});
    act(() => userSearchesService.search(saved));
    expect(screen.getByRole('button', { name: 'Søgningen er gemt' })).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Fjern Odense' }));
    expect(screen.queryByRole('button', { name: 'Søgningen er gemt' })).toBeNull();
    expect(userSearchesStore.value.savedSearches).toMatchObject([{ query: saved.query }]);
  });

  it('is offered for what became of a saved search, until it is as saved again', () => {
    logIn();
    const query: UserSearch['query'] = {
      municipalities: ['Odense'],
      addressTypes: ['villa'],
      priceMax: 3_000_000,
    };
    const saved: UserSearch = { ...search, query, isSaved: true };
    userSearchesStore.update(setProp('savedSearches', [saved]));
    show({});
    act(() => userSearchesService.search(saved));
    act(() => mobileSearchService.updateFilters({ sortBy: 'price' }));
    expect(screen.getByRole('button', { name: 'Søgningen er gemt' })).toBeOnTheScreen();
    act(() => mobileSearchService.updateFilters({ priceMax: undefined }));
    expect(screen.queryByRole('button', { name: 'Søgningen er gemt' })).toBeNull();
    act(() => mobileSearchService.updateFilters({ priceMax: 3_000_000 }));
    expect(screen.getByRole('button', { name: 'Søgningen er gemt' })).toBeOnTheScreen();

    act(() => mobileSearchService.updateFilters({ priceMax: undefined }));
    pressSave();
    expect(saveSearchService.save).toHaveBeenCalledWith(
      expect.objectContaining({ metadata: expect.objectContaining({ name: 'Odense, villa' }) }),
    );
  });

  it('works for results that people came to without a search of their own', () => {
    logIn();
    show({});
    pressSave();
    expect(saveSearchService.save).toHaveBeenCalledWith(
      expect.objectContaining({ metadata: expect.objectContaining({ name: 'Danmark, alle boligtyper' }) }),
    );
  });
});

it('counts a view for the list of each kind of home, but none for what comes soon', () => {
  const logPageGroup = jest.spyOn(trackingService, 'logPageGroup').mockImplementation();
  show({});
  act(() => mobileSearchService.updateFilters({ priceMin: 1_000_000 }));
  act(() => mobileSearchService.updateFilters({ scope: 'sold' }));
  act(() => mobileSearchService.updateFilters({ scope: 'preview' }));
  expect(logPageGroup.mock.calls).toEqual([['Serp|Sale|List'], ['Serp|Sold|List']]);
});

it('counts a view of another kind of home once people come to its results, not while they choose it above these', () => {
  const logPageGroup = jest.spyOn(trackingService, 'logPageGroup').mockImplementation();
  show({});
  act(() => navigationRef.dispatch(StackActions.push('Search')));
  act(() => mobileSearchService.updateFilters({ scope: 'rent' }));
  act(() => mobileSearchService.updateFilters({ scope: 'on_market' }));
  act(() => navigationRef.goBack());
  expect(logPageGroup.mock.calls).toEqual([['Serp|Sale|List']]);

  act(() => navigationRef.dispatch(StackActions.push('Search')));
  act(() => mobileSearchService.updateFilters({ scope: 'rent' }));
  act(() => navigationRef.goBack());
  expect(logPageGroup.mock.calls).toEqual([['Serp|Sale|List'], ['Serp|Rent|List']]);
});

function show(state: Partial<MobileSearchState>) {
  render(
    <NavigationContainer ref={navigationRef}>
      <SheetHost>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="SearchResults" component={ResultsScreen} />
          <Stack.Screen name="Search" component={Nothing} />
          <Stack.Screen name="Login" component={Nothing} />
        </Stack.Navigator>
      </SheetHost>
    </NavigationContainer>,
  );
  // The homes follow the first frame.
  wait(FRAME_MS);
  change({ isListElsewhere: false, hasMoreResults: {}, ...state });
}

/** Homes that a test lists are those of the present search, unless it says otherwise. */
function change(state: Partial<MobileSearchState>) {
  act(() => {
    const { filters } = mobileSearchStore.value;
    if (state.listResults) mobileSearchStore.update(setProp('answered', { list: { filters } }));
    mobileSearchStore.update(setProps(state));
  });
}

function wait(timeMs: number) {
  act(() => jest.advanceTimersByTime(timeMs));
}
