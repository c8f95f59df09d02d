import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { Routes } from '@/foundation/routes';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { MobileSearchState } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp, setProps } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { SearchScreen } from './search-screen';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const Stack =
  createStackNavigator<Pick<Routes, 'SearchResults' | 'Search' | 'PresentationOnMarketAddress'>>();

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('looks for another kind of home by what is typed, but not by the address of a home seen before', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Search" component={SearchScreen} />
        <Stack.Screen name="PresentationOnMarketAddress">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const addresses = [{ name: 'Ribevej 1, 6760 Ribe', caseID: 'home' }];
  act(() =>
    mobileSearchStore.update(
      setProps({ query: 'Ribevej 1' }),
      setProp('suggestions', { on_market: { addresses } }),
    ),
  );
  fireEvent.press(screen.getByRole('tab', { name: 'Solgte' }));
  expect(mobileSearchStore.value).toMatchObject({ query: 'Ribevej 1', filters: { scope: 'sold' } });

  fireEvent.press(screen.getByRole('tab', { name: 'Til salg' }));
  fireEvent.press(screen.getByRole('button', { name: /^Ribevej 1/ }));
  act(() => navigationRef.goBack());
  fireEvent.press(screen.getByRole('tab', { name: 'Solgte' }));
  expect(mobileSearchStore.value.query).toBe('');
});

it('gives the search back to whoever only looks at another kind of home, and begins a new one for the others', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="SearchResults">{() => null}</Stack.Screen>
        <Stack.Screen name="Search" component={SearchScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const seenOnMap: BoundingBox = [12, 55, 13, 56];
  const lookAt = (...kinds: string[]) => {
    act(() => {
      mobileSearchService.setFilters({ scope: 'sold', priceMax: 3_000_000, yearSoldFrom: 2025 });
      mobileSearchStore.update(setProps({ mapBbox: seenOnMap }));
      navigationRef.navigate('Search');
    });
    for (const name of kinds) fireEvent.press(screen.getByRole('tab', { name }));
  };
  lookAt('Til salg', 'Solgte');
  act(() => navigationRef.goBack());
  expect(mobileSearchStore.value.filters).toMatchObject({
    scope: 'sold',
    priceMax: 3_000_000,
    yearSoldFrom: 2025,
  });
  expect(mobileSearchStore.value.mapBbox).toEqual(seenOnMap);

  lookAt('Til salg');
  act(() => mobileSearchService.updateFilters({ priceMax: 4_000_000 }));
  act(() => navigationRef.goBack());
  expect(mobileSearchStore.value.filters).toMatchObject({ scope: 'on_market', priceMax: 4_000_000 });
});

it('filters the homes of a typed place, and gives the text back to whoever goes no further', () => {
  const radius = { radius: 1000, centerPoint: { latitude: 55, longitude: 10 } };
  const suggestions = { on_market: { municipalities: [{ name: 'Ribe' }] } };
  const typed = { query: 'rib', suggestions, lastSuggested: answerFor('rib') };
  openFilters({ radius }, typed);
  expect(mobileSearchStore.value.filters).toMatchObject({
    municipalities: [{ name: 'Ribe' }],
    radius: undefined,
  });
  act(() => mobileSearchService.updateFilters({ priceMax: 3_000_000 }));
  act(() => jest.advanceTimersByTime(1000));
  // Such as the page about a lost connection.
  act(() => navigationRef.dispatch(StackActions.push('SearchResults')));
  act(() => navigationRef.goBack());
  press('Luk');
  expect(mobileSearchStore.value).toMatchObject(typed);
  expect(mobileSearchStore.value.filters).toMatchObject({ municipalities: [], radius, priceMax: 3_000_000 });

  press(/^Filtre/);
  press(/^Vis .* resultater/);
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
  expect(mobileSearchStore.value).toMatchObject({
    query: '',
    filters: { municipalities: [{ name: 'Ribe' }], radius: undefined, priceMax: 3_000_000 },
  });
});

it('filters no place that half a word may only happen to begin', () => {
  const suggestions = {
    on_market: { municipalities: [{ name: 'Rudersdal' }], cities: [{ name: 'Rudkøbing' }] },
  };
  openFilters({}, { query: 'rud', suggestions, lastSuggested: answerFor('rud') });
  expect(mobileSearchStore.value).toMatchObject({
    query: 'rud',
    filters: { municipalities: [], cities: [] },
  });
  press('Luk');
});

it.each<[string, LocationSearchResult, Partial<SearchFilters>]>([
  ['with a place that is still looked for', { cities: [{ name: 'Ribe' }] }, { cities: [{ name: 'Ribe' }] }],
  ['without an address, which has nothing to filter', { addresses: [{ name: 'Ribevej 1' }] }, { cities: [] }],
  ['when nothing has that name', {}, { cities: [] }],
])('goes on from the filters %s', (_case, found, filters) => {
  openFilters({}, { query: 'ribe', suggestions: {}, lastSuggested: answerFor('rib') });
  press(/^Vis .* resultater/);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Search');
  act(() =>
    mobileSearchStore.update(
      setProps({ suggestions: { on_market: found }, lastSuggested: answerFor('ribe') }),
    ),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
  expect(mobileSearchStore.value.filters).toMatchObject(filters);
});

it('leads back to the homes of a chosen place by the search key', () => {
  openFilters({ cities: [{ name: 'Ribe' }] }, { query: '' });
  press('Luk');
  fireEvent(screen.getByPlaceholderText(/^Tilføj/), 'submitEditing');
  act(() => jest.runOnlyPendingTimers());
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
});

function openFilters(filters: Partial<SearchFilters>, typed: Partial<MobileSearchState>) {
  mobileSearchService.setFilters(filters);
  mobileSearchStore.update(setProps(typed));
  render(
    <NavigationContainer ref={navigationRef}>
      <SheetHost>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Search" component={SearchScreen} />
          <Stack.Screen name="SearchResults">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </SheetHost>
    </NavigationContainer>,
  );
  press(/^Filtre/);
}

function answerFor(text: string) {
  return { text, scope: 'on_market', hasFailed: false } as const;
}

function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
}
