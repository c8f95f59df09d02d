import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { Routes } from '@/foundation/routes';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp, setProps } from '@/state/entity-store';
import { SearchScreen } from './search-screen';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const Stack = createStackNavigator<Pick<Routes, 'Search' | 'PresentationOnMarketAddress'>>();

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
