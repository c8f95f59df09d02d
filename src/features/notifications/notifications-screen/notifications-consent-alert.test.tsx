import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { userStore } from '@/data-access/user/user-store';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { Routes } from '@/foundation/routes';
import { setProp } from '@/state/entity-store';
import { NotificationsConsentAlert } from './notifications-consent-alert';

const Stack = createStackNavigator<Routes>();

jest.spyOn(console, 'log').mockImplementation();

it.each(['searches', 'favorites'])(
  'leads to the consents while the one to news about %s is missing',
  (missing) => {
    userStore.update(setProp('consent', { searches: true, favorites: true, [missing]: false }));
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="NotificationsIndex" component={NotificationsConsentAlert} />
          <Stack.Screen name="More">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    fireEvent.press(screen.getByRole('button', { name: 'Giv samtykke' }));
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'More',
      params: { screen: 'MoreConsent' },
    });
  },
);
