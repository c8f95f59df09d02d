import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { AuthTextInput, type AuthTextInputProps } from './auth-text-input';

export function EmailInput(props: Pick<AuthTextInputProps, 'returnKeyType' | 'onSubmitEditing'>) {
  const navigation = useNavigation();
  const email = useStored(authQuery.loginEmail$);
  const isInvalid = useStored(authQuery.loginIsEmailInvalid$);
  // All forms share one email. That it was left empty in another one is nothing to hold against this one.
  const [isLeft, setIsLeft] = useState(false);
  const leave = () => {
    // A phone takes the keyboard away after its page was left, whose arrow has emptied the form by then.
    if (!navigation.isFocused()) return;
    setIsLeft(true);
    authService.validateLoginEmail();
  };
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
      error={isInvalid && (email || isLeft) ? 'Ugyldig email' : undefined}
      // Keyboards and clipboards add blanks that nobody sees. Browsers leave them out by themselves.
      onChangeText={(text) => authService.setLoginEmail(text.trim())}
      onBlur={leave}
    />
  );
}
