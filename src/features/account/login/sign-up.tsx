import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { FONT_SCALE, TYPE } from '@/ui-assets/type';
import { AuthErrors } from './auth-errors';
import { EmailInput } from './email-input';
import { FORM } from './form-layout';
import { LOGIN_TEXT } from './login-text';
import { PasswordInput } from './password-input';

export function SignUp() {
  const passwordInput = useRef<TextInputInstance>(null);
  const confirmInput = useRef<TextInputInstance>(null);
  const password = useStored(authQuery.loginPassword$);
  const confirmPassword = useStored(authQuery.loginConfirmPassword$);
  const canSignUp = useStored(authQuery.loginCanSignUp$);
  return (
    <View>
      <Heading level={1} style={LOGIN_TEXT.title}>
        Opret profil på Kalvora
      </Heading>
      <View style={FORM.fields}>
        <EmailInput returnKeyType="next" onSubmitEditing={() => passwordInput.current?.focus()} />
        <PasswordInput
          ref={passwordInput}
          kind="new"
          placeholder="Kodeord"
          returnKeyType="next"
          value={password}
          onChangeText={(text) => authService.setLoginPassword(text)}
          onSubmitEditing={() => confirmInput.current?.focus()}
        />
        <PasswordInput
          ref={confirmInput}
          kind="new"
          placeholder="Gentag kodeord"
          returnKeyType="go"
          value={confirmPassword}
          onChangeText={(text) => authService.setLoginConfirmPassword(text)}
          onBlur={() => authService.validatePasswords()}
          onSubmitEditing={() => canSignUp && authService.signUp()}
        />
      </View>
      <View style={styles.errors}>
        <AuthErrors />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Room that is scrolled into sight with the last field, before anything is wrong.
  errors: { minHeight: TYPE.small.lineHeight * FONT_SCALE },
});
