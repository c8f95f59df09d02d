import { useNavigation } from '@react-navigation/native';
import { Login } from './login';
import { LoginPage } from './login-page';
import { Providers } from './providers';
import { Seperator } from './seperator';

/** Greets people at the first start. Nothing lies behind it, so they may skip it instead of going back. */
export function LoginWelcomeScreen() {
  const navigation = useNavigation();
  return (
    <LoginPage disableGoBack centred>
      <Login />
      <Seperator />
      <Providers onSkip={() => navigation.navigate('OnboardingFlow')} />
    </LoginPage>
  );
}
