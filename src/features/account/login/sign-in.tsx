import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { FONT_SCALE } from '@/ui-assets/type';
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
      {/* The button stays where it is when an error shows: to the left of it, or below where that has no room. */}
      <View style={styles.help}>
        <TextButton title="Glemt kodeord?" onPress={openReset} />
        <View style={styles.errors}>
          <AuthErrors />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  help: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: SPACING.md },
  // No narrower than the longest word.
  errors: { flex: 1, flexBasis: 80 * FONT_SCALE, justifyContent: 'center', minHeight: TOUCH_TARGET },
});
