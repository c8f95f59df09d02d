import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { User } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { authService } from '@/services/mobile-auth/auth-service';
import { setProps } from '@/state/entity-store';
import { ConsentScreen } from './consent-screen';

const Stack = createStackNavigator();

jest.spyOn(console, 'log').mockImplementation();

it('gives and withdraws each consent by a switch of its own', () => {
  const update = jest.spyOn(authService, 'updateUserConsent').mockReturnValue();
  const user = { email: 'ida@mail.example' } as User;
  userStore.update(setProps({ user, consent: { favorites: true, searches: false } }));
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="MoreConsent" component={ConsentScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const aboutHomes = screen.getByRole('switch', { name: /gemte boliger$/ });
  const aboutSearches = screen.getByRole('switch', { name: /gemte søgninger$/ });
  expect(aboutHomes).toBeChecked();
  expect(aboutSearches).not.toBeChecked();
  fireEvent(aboutHomes, 'valueChange', false);
  fireEvent(aboutSearches, 'valueChange', true);
  expect(update.mock.calls).toEqual([[{ favorites: false }], [{ searches: true }]]);
});
