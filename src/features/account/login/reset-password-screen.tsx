import { useNavigation } from '@react-navigation/native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { useIsMeant } from '@/ui/ui-atoms/press-area/use-is-meant';
import { AwaitingMail } from './awaiting-mail';
import { LoginPage } from './login-page';
import { ResetPassword } from './reset-password';

/** Asks for the mail. The new password is chosen behind its link, outside the app. */
export function ResetPasswordScreen() {
  const navigation = useNavigation();
  const canReset = useStored(authQuery.loginCanResetPassword$);
  const isInitiated = useStored(authQuery.loginIntiatedResetPassword$);
  const isLoading = useStored(authQuery.loginIsResettingPassword$);
  const isMeant = useIsMeant(isInitiated);
  const goOn = () => {
    if (!isInitiated) authService.resetPassword();
    // Whoever has pressed twice still has to read of the mail.
    else if (isMeant()) navigation.goBack();
  };
  return (
    <LoginPage
      action={
        <Button
          variant="secondary"
          fullWidth
          disabled={!canReset && !isInitiated}
          loading={isLoading}
          onPress={goOn}
        >
          {isInitiated ? 'Fortsæt' : 'Gendan adgangskode'}
        </Button>
      }
    >
      {isInitiated ? <AwaitingMail /> : <ResetPassword />}
    </LoginPage>
  );
}
