import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { FavoritesScreen } from './favorites-screen';

const Stack = createStackNavigator();

it('reports the tab that a link opens, and then each one that is chosen', () => {
  jest.spyOn(console, 'log').mockImplementation();
  const logPageGroup = jest.spyOn(trackingService, 'logPageGroup').mockImplementation();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="favorites" component={FavoritesScreen} initialParams={{ tab: 'searches' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(logPageGroup.mock.calls).toEqual([['Saved|Searches']]);
  fireEvent.press(screen.getByRole('tab', { name: 'Boliger' }));
  expect(logPageGroup.mock.calls).toEqual([['Saved|Searches'], ['Saved|Properties']]);
});
