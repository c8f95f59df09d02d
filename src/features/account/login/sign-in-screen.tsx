import { useEffect } from 'react';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { authStore } from '@/services/mobile-auth/auth-store';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { LoginPage } from './login-page';
import { SignIn } from './sign-in';

export function SignInScreen() {
  const canSignIn = useStored(authQuery.loginCanSignIn$);
  const isLoading = useStored(authQuery.loginIsSigningIn$);
  useEffect(forgetPasswordOfSignUp, []);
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

/** Whose email has a profile already may have typed another one there, and would type theirs behind its dots. */
function forgetPasswordOfSignUp() {
  if (!authStore.value.login.confirmPassword) return;
  authService.setLoginPassword('');
  authService.setLoginConfirmPassword('');
}
