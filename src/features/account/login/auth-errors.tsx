import { useEffect } from 'react';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Text } from '@/ui/ui-atoms/text/text';
import { authErrorText } from './auth-error-text';
import { LOGIN_TEXT } from './login-text';

export function AuthErrors() {
  const error = useStored(authQuery.loginError$);
  // An email that is taken is the right one to sign in with.
  useEffect(() => () => authService.setLoginError(null), []);
  if (!error) return null;
  return (
    <Text role="alert" style={LOGIN_TEXT.error}>
      {authErrorText(error)}
    </Text>
  );
}
