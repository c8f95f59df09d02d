import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { NEVER } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { useMobileUserFacade } from './use-mobile-user-facade';

const Stack = createStackNavigator<{ More: undefined; Login: undefined }>();
const navigation = createNavigationContainerRef<{ More: undefined; Login: undefined }>();

function More() {
  useMobileUserFacade();
  return null;
}

const Login = () => null;

it('finds out who is signed in when people come back from the login', () => {
  const fetchUser = jest.spyOn(usersService, 'fetchUser').mockReturnValue(NEVER);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="More" component={More} />
        <Stack.Screen name="Login" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Login'));
  fetchUser.mockClear();
  act(() => navigation.goBack());
  expect(fetchUser).toHaveBeenCalledTimes(1);
});
