import { useNavigation } from '@react-navigation/native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { AuthTextInput, type AuthTextInputProps } from './auth-text-input';

export function EmailInput(props: Pick<AuthTextInputProps, 'returnKeyType' | 'onSubmitEditing'>) {
  const navigation = useNavigation();
  const email = useStored(authQuery.loginEmail$);
  const isInvalid = useStored(authQuery.loginIsEmailInvalid$);
  return (
    <AuthTextInput
      {...props}
      placeholder="Email"
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      // Together with the password, so that the phone offers both.
      textContentType="username"
      submitBehavior="submit"
      value={email}
      error={isInvalid ? 'Ugyldig email' : undefined}
      // Keyboards and clipboards add blanks that nobody sees. Browsers leave them out by themselves.
      onChangeText={(text) => authService.setLoginEmail(text.trim())}
      // A phone takes the keyboard away after its page was left, whose arrow has emptied the form by then.
      onBlur={() => navigation.isFocused() && authService.validateLoginEmail()}
    />
  );
}
