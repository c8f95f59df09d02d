import { userQuery } from '@/data-access/user/user-query';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useObservable } from '@/state/use-observable';
import { Button } from '@/ui/ui-atoms/button/button';
import { LoginPage } from './login-page';
import { SignIn } from './sign-in';

export function SignInScreen() {
  const [canSignIn] = useObservable(authQuery.loginCanSignIn$, false);
  const [isLoading] = useObservable(userQuery.isLoading$, false);
  return (
    <LoginPage
      action={
        <Button
          variant="secondary"
          fullWidth
          disabled={!canSignIn}
          loading={isLoading}
          onPress={() => authService.signInWithEmail()}
        >
          Fortsæt
        </Button>
      }
    >
      <SignIn />
    </LoginPage>
  );
}
