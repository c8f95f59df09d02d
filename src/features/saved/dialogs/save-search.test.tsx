import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { saveSearchService } from '@/services/save-search/save-search-service';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { SaveSearch } from './save-search';

const Stack = createStackNavigator();

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation(() => {});
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('gives way to the home of a message that is tapped', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <SheetHost>
        <Stack.Navigator>
          <Stack.Screen name="favorites">{() => null}</Stack.Screen>
          <Stack.Screen name="PresentationOnMarketAddress">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </SheetHost>
      <SaveSearch />
    </NavigationContainer>,
  );
  act(() => {
    saveSearchService.update({ searchID: 'a', query: {}, metadata: { name: 'Fyn' }, isSaved: true });
    saveSearchService.openModal();
  });
  expect(screen.getByLabelText('Navn på søgning')).toBeOnTheScreen();
  act(() => navigationRef.navigate('PresentationOnMarketAddress', { caseID: 'a' }));
  expect(screen.queryByLabelText('Navn på søgning')).toBeNull();
});
