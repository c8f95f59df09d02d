import { authQuery } from '@/services/mobile-auth/auth-query';
import { useStored } from '@/state/use-stored';
import { Text } from '@/ui/ui-atoms/text/text';
import { authErrorText } from './auth-error-text';
import { LOGIN_TEXT } from './login-text';

export function AuthErrors() {
  const error = useStored(authQuery.loginError$);
  if (!error) return null;
  return (
    <Text role="alert" style={LOGIN_TEXT.error}>
      {authErrorText(error)}
    </Text>
  );
}
