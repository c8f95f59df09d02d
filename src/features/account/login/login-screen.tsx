import { Login } from './login';
import { LoginPage } from './login-page';
import { Providers } from './providers';
import { Seperator } from './seperator';

export function LoginScreen() {
  return (
    <LoginPage centred>
      <Login />
      <Seperator />
      <Providers />
    </LoginPage>
  );
}
