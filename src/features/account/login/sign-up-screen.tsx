import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { authStore } from '@/services/mobile-auth/auth-store';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { useIsMeant } from '@/ui/ui-atoms/press-area/use-is-meant';
import { LoginPage } from './login-page';
import { SignUp } from './sign-up';
import { SignUpAwaitingMail } from './sign-up-awaiting-mail';

export function SignUpScreen() {
  const navigation = useNavigation();
  const canSignUp = useStored(authQuery.loginCanSignUp$);
  const isInitiated = useStored(authQuery.loginInitiatedSignUp$);
  const isLoading = useStored(authQuery.loginIsSigningUp$);
  const isMeant = useIsMeant(isInitiated);
  useEffect(() => {
    forgetPasswordOfSignIn();
    return beginAnew;
  }, []);
  const goOn = () => {
    if (!isInitiated) authService.signUp();
    // Whoever has pressed twice still has to read of the mail.
    else if (isMeant()) navigation.goBack();
  };
  return (
    <LoginPage
      action={
        <Button
          variant="secondary"
          fullWidth
          disabled={!canSignUp && !isInitiated}
          loading={isLoading}
          onPress={goOn}
        >
          Fortsæt
        </Button>
      }
    >
      {isInitiated ? <SignUpAwaitingMail /> : <SignUp />}
    </LoginPage>
  );
}

/** The back button leaves it there, and people would type theirs behind its dots. */
function forgetPasswordOfSignIn() {
  if (!authStore.value.login.confirmPassword) authService.setLoginPassword('');
}

/** A mail that never comes may have gone to a mistyped address, which stands in the form the next time. */
function beginAnew() {
  if (!authStore.value.login.initiatedSignUp) return;
  authService.setInitiatedSignUp(false);
  authService.setLoginPassword('');
  authService.setLoginConfirmPassword('');
}
