import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { SearchRoutes } from '@/foundation/routes';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { setProps } from '@/state/entity-store';
import { UserSections } from './user-sections';

const Stack = createStackNavigator<SearchRoutes>();
const search = (town: string) => ({
  searchID: town,
  query: { scope: 'ON_MARKET' as const, municipalities: [town] },
  metadata: { name: town },
});

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('repeats a search of earlier days, from all of them or from those that are saved', () => {
  userSearchesStore.update(
    setProps({
      unsavedSearches: [search('Dragør')],
      savedSearches: [{ ...search('Odense'), isSaved: true }],
    }),
  );
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Search" component={UserSections} />
        <Stack.Screen name="SearchResults">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByRole('link', { name: 'Dragør' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'Gemte søgninger' }));
  expect(screen.queryByRole('link', { name: 'Dragør' })).toBeNull();
  fireEvent.press(screen.getByRole('link', { name: 'Odense' }));
  expect(mobileSearchStore.value.filters.municipalities).toEqual([{ name: 'Odense' }]);
  act(() => jest.advanceTimersByTime(0));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
});
