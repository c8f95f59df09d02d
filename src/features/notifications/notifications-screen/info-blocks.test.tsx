import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { type User, UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { Routes } from '@/foundation/routes';
import { setProp, setProps } from '@/state/entity-store';
import { InfoBlocks } from './info-blocks';

const Stack = createStackNavigator<Routes>();
const Nothing = () => null;

const user = { email: 'ida@mail.example' } as User;
const signedIn = { status: UserStatus.LoggedIn, user, consent: { favorites: false, searches: false } };
const signedOut = { status: UserStatus.Anonymous, user: undefined, consent: undefined };

jest.spyOn(console, 'log').mockImplementation();

it.each([
  ['Log ind', signedOut, [], { name: 'Login' }],
  ['Giv samtykke', signedIn, ['home'], { name: 'More', params: { screen: 'MoreConsent' } }],
  ['Lav en søgning her', signedIn, [], { name: 'Search' }],
])('leads from a page without news by "%s" to what is missing', (name, account, addressIDs, route) => {
  favoritesStore.update(setProp('addressIDs', addressIDs));
  userStore.update(setProps(account));
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="NotificationsIndex" component={InfoBlocks} />
        <Stack.Screen name="Login" component={Nothing} />
        <Stack.Screen name="More" component={Nothing} />
        <Stack.Screen name="Search" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name }));
  expect(navigationRef.getCurrentRoute()).toMatchObject(route);
});
