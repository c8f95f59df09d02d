import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { ConsentAlert } from '@/ui/ui-organisms/consent-alert/consent-alert';
import { SPACING } from '@/ui-assets/spacing';

export function MoreConsentAlert() {
  const { navigate } = useNavigation();
  // Not known before the profile has been read, and nobody is asked for what they may have given.
  const consent = useStored(authQuery.userConsent$);
  const isOpen = useStored(authQuery.showConsentAlert$);
  if (!consent || consent.searches || !isOpen) return null;
  return (
    <ConsentAlert
      style={styles.alert}
      label="Giv os lov til at sende dig nyt om dine gemte søgninger."
      onPress={() => navigate('MoreConsent')}
      onRemove={() => authService.setShowConsentAlert(false)}
    />
  );
}

const styles = StyleSheet.create({ alert: { marginTop: SPACING.lg } });
