import { StyleSheet, View } from 'react-native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { SPACING } from '@/ui-assets/spacing';
import { AuthErrors } from './auth-errors';
import { EmailInput } from './email-input';
import { FORM } from './form-layout';
import { LOGIN_TEXT } from './login-text';

export function ResetPassword() {
  const canReset = useStored(authQuery.loginCanResetPassword$);
  return (
    <View>
      <Heading level={1} style={LOGIN_TEXT.title}>
        Lav en ny adgangskode
      </Heading>
      <Text style={[LOGIN_TEXT.body, styles.explanation]}>
        Indtast din e-mailadresse, hvorefter du modtager en mail med et link, du skal bruge til at lave en ny
        adgangskode.
      </Text>
      <View style={FORM.fields}>
        <EmailInput returnKeyType="send" onSubmitEditing={() => canReset && authService.resetPassword()} />
        <AuthErrors />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  explanation: { marginTop: SPACING.xs },
});
