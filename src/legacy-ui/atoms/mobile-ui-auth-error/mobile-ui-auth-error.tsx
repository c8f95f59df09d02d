import { StyleSheet } from 'react-native';
import { colors } from '../../tokens/colors';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { authErrorMessage, UNCONFIRMED } from './auth-error-message';

export type MobileUiAuthErrorProps = {
  /** The name that the identity service gives the error. */
  errorCode?: string;
  /** The form that failed, such as "reset-password". */
  source?: string;
  email?: string;
  onResendVerificationClick?: (email: string) => void;
};

/** Stands below a form that has to do with signing in. */
export function MobileUiAuthError({
  errorCode,
  source,
  email,
  onResendVerificationClick,
}: MobileUiAuthErrorProps) {
  const resend = email && onResendVerificationClick && (() => onResendVerificationClick(email));
  const message = authErrorMessage({ errorCode, source, canResend: !!resend });
  return (
    <MobileUiText color={colors.red}>
      {message}
      {resend && message === UNCONFIRMED && (
        <>
          {' '}
          <MobileUiText textStyle={styles.link} onPress={resend}>
            klik her.
          </MobileUiText>
        </>
      )}
    </MobileUiText>
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
});
