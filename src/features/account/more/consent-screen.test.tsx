import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createUnsavedSearch } from '@/data-access/user/conversions/create-unsaved-search';
import type { User } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { authService } from '@/services/mobile-auth/auth-service';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { setProps } from '@/state/entity-store';
import { ConsentScreen } from './consent-screen';

const Stack = createStackNavigator();

jest.spyOn(console, 'log').mockImplementation();

const renderScreen = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="MoreConsent" component={ConsentScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

it('gives and withdraws each consent by a switch of its own', () => {
  const update = jest.spyOn(authService, 'updateUserConsent').mockReturnValue();
  const user = { email: 'ida@mail.example' } as User;
  userStore.update(setProps({ user, consent: { favorites: true, searches: false } }));
  renderScreen();
  const aboutHomes = screen.getByRole('switch', { name: /gemte boliger$/ });
  const aboutSearches = screen.getByRole('switch', { name: /gemte søgninger$/ });
  expect(aboutHomes).toBeChecked();
  expect(aboutSearches).not.toBeChecked();
  fireEvent(aboutHomes, 'valueChange', false);
  fireEvent(aboutSearches, 'valueChange', true);
  expect(update.mock.calls).toEqual([[{ favorites: false }], [{ searches: true }]]);
});

it('says how many saved searches stay silent although there is consent', () => {
  const saved = ({ email, pushNotification } = { email: false, pushNotification: false }) => {
    const search = createUnsavedSearch();
    return { ...search, isSaved: true, metadata: { name: 'Fyn', subscribe: { email, pushNotification } } };
  };
  const savedSearches = [saved(), saved(), saved({ email: true, pushNotification: false })];
  userStore.update(setProps({ consent: { favorites: true, searches: true } }));
  userSearchesStore.update(setProps({ savedSearches }));
  renderScreen();
  expect(screen.getByRole('status')).toHaveTextContent(/slået fra for 2 af dine gemte søgninger/);
  act(() => userStore.update(setProps({ consent: { favorites: true, searches: false } })));
  expect(screen.queryByRole('status')).toBeNull();
});
