import { StyleSheet, View } from 'react-native';
import { device } from '@/platform/device/device';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { OnceUserIsKnown } from '@/ui/connected/missing-answer/once-user-is-known';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { InfoModal } from '@/ui/ui-organisms/info-modal/info-modal';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useFooter } from './use-footer';

/** The ways into the account and out of it. */
export function MoreFooter() {
  const user = useStored(authQuery.user$);
  const isAskedToDelete = useStored(authQuery.showDeleteUserModal$);
  const { isSigningOut, handleSignOut, handleLogin, handleDeleteUser } = useFooter();
  return (
    <View style={styles.footer}>
      {user ? (
        <>
          <Button variant="secondary" fullWidth loading={isSigningOut} onPress={handleSignOut}>
            Log ud
          </Button>
          <Button variant="primary" fullWidth onPress={toggleQuestion}>
            Slet konto
          </Button>
        </>
      ) : (
        <OnceUserIsKnown>
          <Button variant="primary" fullWidth onPress={handleLogin}>
            Log ind
          </Button>
          <View style={styles.signUp}>
            <Text style={styles.text}>Har du ikke en profil på Kalvora?</Text>
            <ArrowButton onPress={handleLogin}>Opret profil</ArrowButton>
          </View>
        </OnceUserIsKnown>
      )}
      <Text style={styles.version}>{`Version ${device.appVersion}`}</Text>
      <InfoModal
        visible={isAskedToDelete}
        icon="cookie"
        header="Er du sikker på du vil slette din konto?"
        body="Hvis du sletter din konto, mister du din historik med gemte søgninger og boliger."
        btnText="Slet"
        bottomLinkText="Fortryd"
        onButtonPress={handleDeleteUser}
        onBottomLinkPress={toggleQuestion}
      />
    </View>
  );
}

const toggleQuestion = () => authService.toggleDeleteUserModal();

const styles = StyleSheet.create({
  footer: { gap: SPACING.sm },
  signUp: { alignItems: 'center', gap: SPACING.xs, paddingVertical: SPACING.xs },
  text: { ...TYPE.body, textAlign: 'center', color: COLORS.content.secondary },
  version: { ...TYPE.small, textAlign: 'center', color: QUIET_TEXT },
});
