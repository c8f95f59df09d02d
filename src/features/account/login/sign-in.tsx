import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { AuthErrors } from './auth-errors';
import { EmailInput } from './email-input';
import { FORM } from './form-layout';
import { LOGIN_TEXT } from './login-text';
import { PasswordInput } from './password-input';
import { TextButton } from './text-button';

export function SignIn() {
  const navigation = useNavigation();
  const passwordInput = useRef<TextInputInstance>(null);
  const password = useStored(authQuery.loginPassword$);
  const canSignIn = useStored(authQuery.loginCanSignIn$);
  const openReset = () => {
    // The refused password would be held against the email that is asked for next.
    authService.setLoginError(null);
    // Who asks again is still without a mail, and another one has to be sent.
    authService.setIntiatedResetPassword(false);
    navigation.navigate('LoginResetPassword');
  };
  return (
    <View>
      <Heading level={1} style={LOGIN_TEXT.title}>
        Log ind på Kalvora
      </Heading>
      <View style={FORM.fields}>
        <EmailInput returnKeyType="next" onSubmitEditing={() => passwordInput.current?.focus()} />
        <PasswordInput
          ref={passwordInput}
          kind="current"
          placeholder="Kodeord"
          returnKeyType="go"
          value={password}
          onChangeText={(text) => authService.setLoginPassword(text)}
          onSubmitEditing={() => canSignIn && authService.signInWithEmail()}
        />
      </View>
      {/* Side by side: the button stays where it is when an error shows. */}
      <View style={styles.help}>
        <View style={styles.errors}>
          <AuthErrors />
        </View>
        <TextButton title="Glemt kodeord?" onPress={openReset} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  help: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACING.md },
  errors: { flex: 1, justifyContent: 'center', minHeight: TOUCH_TARGET },
});
