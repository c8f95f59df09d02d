import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { of, throwError } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { LoginRoutes } from '@/foundation/routes';
import { analytics } from '@/platform/analytics/analytics';
import { authStore } from '@/services/mobile-auth/auth-store';
import { reset } from '@/state/entity-store';
import { LoginScreen } from './login-screen';
import { ResetPasswordScreen } from './reset-password-screen';
import { SignInScreen } from './sign-in-screen';
import { SignUpScreen } from './sign-up-screen';

const Stack = createStackNavigator<LoginRoutes>();

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();

beforeEach(() => {
  authStore.update(reset());
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Login/index" component={LoginScreen} />
        <Stack.Screen name="LoginSignUp" component={SignUpScreen} />
        <Stack.Screen name="LoginSignIn" component={SignInScreen} />
        <Stack.Screen name="LoginResetPassword" component={ResetPasswordScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

it('tells of the mail of a sign-up also after a double tap, and gives the address back to whoever waits in vain', () => {
  jest.spyOn(usersService, 'signUp').mockReturnValue(of({ isSignUpComplete: false }));
  press('Opret profil');
  for (const name of ['Email', 'Kodeord', 'Gentag kodeord']) {
    fireEvent.changeText(screen.getByPlaceholderText(name), 'ida@mail.example');
  }
  press('Fortsæt');
  fireEvent.press(screen.getByRole('button', { name: 'Fortsæt' }));
  expect(screen.getByText('Tak fordi du oprettede en profil')).toBeOnTheScreen();
  press('Fortsæt');
  press('Opret profil');
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('ida@mail.example');
  expect(screen.getByPlaceholderText('Kodeord')).toHaveDisplayValue('');

  press('Tilbage');
  press('Opret profil');
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('');
  expect(screen.getByRole('button', { name: 'Fortsæt' })).toBeDisabled();
});

it('keeps the email of whoever only looks at the page for a forgotten password', () => {
  press('Log ind med email');
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'ida@mail.example');
  press('Glemt kodeord?');
  press('Tilbage');
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('ida@mail.example');
  press('Tilbage');
  press('Log ind med email');
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('');
});

it('holds no empty email against whoever goes on to the page for a forgotten password, or comes back from it', () => {
  press('Log ind med email');
  fireEvent(screen.getByPlaceholderText('Email'), 'blur');
  press('Glemt kodeord?');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent(screen.getByPlaceholderText('Email'), 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('Ugyldig email');
  press('Tilbage');
  expect(screen.queryByRole('alert')).toBeNull();
});

it('holds no empty email against whoever goes back out of its field', () => {
  press('Log ind med email');
  const left = screen.getByPlaceholderText('Email');
  fireEvent.changeText(left, 'ida@mail.example');
  // While the page slides away, the phone closes its keyboard.
  const { onBlur } = left.props;
  press('Tilbage');
  act(() => onBlur());
  press('Opret profil');
  expect(screen.queryByRole('alert')).toBeNull();

  // A swipe closes it before.
  fireEvent(screen.getByPlaceholderText('Email'), 'blur');
  act(() => navigationRef.goBack());
  press('Log ind med email');
  expect(screen.queryByRole('alert')).toBeNull();
});

it('tells what is wrong with a field as soon as it is left', () => {
  press('Opret profil');
  const fill = (name: string, text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText(name), text);
    fireEvent(screen.getByPlaceholderText(name), 'blur');
  };
  fill('Email', 'ida@mail');
  expect(screen.getByRole('alert')).toHaveTextContent('Ugyldig email');
  // Keyboards add a blank to what they suggest.
  fill('Email', 'ida@mail.example ');
  expect(screen.queryByRole('alert')).toBeNull();

  fill('Kodeord', 'hemmelig1');
  fill('Gentag kodeord', 'hemmelig2');
  expect(screen.getByRole('alert')).toHaveTextContent('Kodeordene er ikke ens');
  fill('Gentag kodeord', 'hemmelig1');
  expect(screen.queryByRole('alert')).toBeNull();
});

it('tells in the form that another way in has failed, until someone types', async () => {
  const logged = jest.spyOn(analytics, 'logEvent');
  jest.spyOn(usersService, 'federatedSignIn').mockReturnValue(throwError(() => refusal('cancelled')));
  press('Fortsæt med Apple');
  await act(async () => {});
  expect(logged.mock.calls).toContainEqual(['AnalyticsEventLogin', { type: 'apple' }]);

  press('Log ind med email');
  expect(screen.getByText('Ugyldigt login')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'i');
  expect(screen.queryByText('Ugyldigt login')).toBeNull();
});

it('takes the email along to the reset and back, but not what was wrong with the password', () => {
  jest.spyOn(usersService, 'signIn').mockReturnValue(throwError(() => refusal('Incorrect password')));
  jest.spyOn(usersService, 'resetPassword').mockReturnValue(of({ isPasswordReset: false }));
  press('Log ind med email');
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'ida@mail.example');
  fireEvent.changeText(screen.getByPlaceholderText('Kodeord'), 'forkert1');
  press('Fortsæt');
  expect(screen.getByText('Ugyldigt login')).toBeOnTheScreen();
  press('Glemt kodeord?');
  expect(screen.queryByText('Ugyldigt login')).toBeNull();
  press('Gendan adgangskode');
  expect(usersService.resetPassword).toHaveBeenCalledWith('ida@mail.example');
  expect(screen.getByText('Der sendes en mail til dig')).toBeOnTheScreen();
  press('Fortsæt');
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('ida@mail.example');
  expect(screen.getByPlaceholderText('Kodeord')).toHaveDisplayValue('');

  // That mail may never have come.
  press('Glemt kodeord?');
  press('Gendan adgangskode');
  expect(usersService.resetPassword).toHaveBeenCalledTimes(2);
});

it('holds nothing against a sign-in that was wrong with a new profile', () => {
  const taken = Object.assign(new Error('User already exists'), { name: 'UsernameExistsException' });
  jest.spyOn(usersService, 'signUp').mockReturnValue(throwError(() => taken));
  press('Opret profil');
  for (const name of ['Email', 'Kodeord', 'Gentag kodeord']) {
    fireEvent.changeText(screen.getByPlaceholderText(name), 'ida@mail.example');
  }
  press('Fortsæt');
  expect(screen.getByText('Email er allerede i brug')).toBeOnTheScreen();

  act(() => navigationRef.goBack());
  press('Log ind med email');
  expect(screen.queryByText('Email er allerede i brug')).toBeNull();
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('ida@mail.example');
  // People may have made up another one for the new profile.
  expect(screen.getByPlaceholderText('Kodeord')).toHaveDisplayValue('');
  fireEvent.changeText(screen.getByPlaceholderText('Kodeord'), 'hemmelig1');
  expect(screen.getByRole('button', { name: 'Fortsæt' })).toBeEnabled();
});

it('begins a new profile without the password of a sign-in that was left by the back button', () => {
  press('Log ind med email');
  fireEvent.changeText(screen.getByPlaceholderText('Kodeord'), 'glemt123');
  act(() => navigationRef.goBack());
  press('Opret profil');
  expect(screen.getByPlaceholderText('Kodeord')).toHaveDisplayValue('');
});

it('promises no mail to an address that is none, also before its field is left', () => {
  const reset = jest.spyOn(usersService, 'resetPassword').mockReturnValue(of({ isPasswordReset: false }));
  reset.mockClear();
  press('Log ind med email');
  press('Glemt kodeord?');
  fireEvent.changeText(screen.getByPlaceholderText('Email'), 'ida@mail');
  press('Gendan adgangskode');
  expect(screen.getByRole('alert')).toHaveTextContent('Ugyldig email');
  expect(reset).not.toHaveBeenCalled();
});

it('sends another mail once a mistyped address is corrected', () => {
  const signUp = jest.spyOn(usersService, 'signUp').mockReturnValue(of({ isSignUpComplete: false }));
  const reset = jest.spyOn(usersService, 'resetPassword').mockReturnValue(of({ isPasswordReset: false }));
  const typeEmail = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Email'), text);
  const typePasswords = () => {
    for (const name of ['Kodeord', 'Gentag kodeord']) {
      fireEvent.changeText(screen.getByPlaceholderText(name), 'hemmelig1');
    }
  };
  press('Opret profil');
  typeEmail('ida@mial.example');
  typePasswords();
  press('Fortsæt');
  press('Fortsæt');

  press('Log ind med email');
  press('Glemt kodeord?');
  press('Gendan adgangskode');
  press('Fortsæt');
  typeEmail('ida@mail.example');
  press('Glemt kodeord?');
  press('Gendan adgangskode');
  expect(reset).toHaveBeenLastCalledWith('ida@mail.example');

  act(() => navigationRef.navigate('Login/index'));
  press('Opret profil');
  typePasswords();
  press('Fortsæt');
  expect(signUp).toHaveBeenLastCalledWith('ida@mail.example', 'hemmelig1');
});

function refusal(message: string) {
  return Object.assign(new Error(message), { name: 'NotAuthorizedException' });
}

function press(name: string) {
  // Sooner, it would be the second half of a double tap.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole('button', { name }));
}
