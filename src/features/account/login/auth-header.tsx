import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { authService } from '@/services/mobile-auth/auth-service';
import { authStore } from '@/services/mobile-auth/auth-store';
import { BackArrow } from '@/ui/ui-atoms/back-arrow/back-arrow';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';

type AuthHeaderProps = { disableGoBack?: boolean };

/** The only thing that clears the login form: its arrow. */
export function AuthHeader({ disableGoBack = false }: AuthHeaderProps) {
  const navigation = useNavigation();
  const goBack = () => {
    // Whoever only had a look at "Glemt kodeord?" goes on signing in.
    const isBackAtSignIn = navigation.getState()?.routes.at(-2)?.name === 'LoginSignIn';
    // Set anew, so that nothing is held against it there.
    authService.setLoginEmail(isBackAtSignIn ? authStore.value.login.email : '');
    authService.setLoginPassword('');
    authService.setLoginConfirmPassword('');
    authService.setInitiatedSignUp(false);
    authService.setIntiatedResetPassword(false);
    authService.setLoginError(null);
    navigation.goBack();
  };
  return (
    <View style={styles.header}>
      {!disableGoBack && <BackArrow style={styles.back} onPress={goBack} />}
      <Icon name="Kalvora" size="custom" />
    </View>
  );
}

const styles = StyleSheet.create({
  // Content that is scrolled away ends a little below the logo.
  header: { alignItems: 'center', paddingTop: TOUCH_TARGET, paddingBottom: SPACING.xs },
  back: { position: 'absolute', left: SPACING.xs, top: 0 },
});
