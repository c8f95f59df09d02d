import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { LoginPage } from './login-page';
import { SignIn } from './sign-in';

export function SignInScreen() {
  const canSignIn = useStored(authQuery.loginCanSignIn$);
  const isLoading = useStored(authQuery.loginIsSigningIn$);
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
