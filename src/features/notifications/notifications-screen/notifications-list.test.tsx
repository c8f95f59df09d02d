import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { setProp } from '@/state/entity-store';
import { notificationsStore } from '../mobile-notifications/notifications-store';
import { NotificationsList } from './notifications-list';

require('@shopify/flash-list/jestSetup');
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

const Stack = createStackNavigator();

it('calls the news of today those of yesterday once the night is over', () => {
  jest.useFakeTimers({ now: new Date('2030-03-10T22:00:00Z') });
  const news = { savedSearchID: 'odense', savedSearchName: 'Odense', newCases: 2, newNotificationsAmount: 2 };
  notificationsStore.update(setProp('notificationItems', [{ date: '2030-03-10', savedSearches: [news] }]));
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="NotificationsIndex" component={NotificationsList} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('I dag')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(3 * 60 * 60 * 1000));
  expect(screen.getByText('I går')).toBeOnTheScreen();
});
