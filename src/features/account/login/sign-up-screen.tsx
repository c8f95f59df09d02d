import { useNavigation } from '@react-navigation/native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { LoginPage } from './login-page';
import { SignUp } from './sign-up';
import { SignUpAwaitingMail } from './sign-up-awaiting-mail';

export function SignUpScreen() {
  const navigation = useNavigation();
  const canSignUp = useStored(authQuery.loginCanSignUp$);
  const isInitiated = useStored(authQuery.loginInitiatedSignUp$);
  const isLoading = useStored(authQuery.loginIsSigningUp$);
  return (
    <LoginPage
      action={
        <Button
          variant="secondary"
          fullWidth
          disabled={!canSignUp && !isInitiated}
          loading={isLoading}
          onPress={() => (isInitiated ? navigation.goBack() : authService.signUp())}
        >
          Fortsæt
        </Button>
      }
    >
      {isInitiated ? <SignUpAwaitingMail /> : <SignUp />}
    </LoginPage>
  );
}
