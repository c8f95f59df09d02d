import { StyleSheet } from 'react-native';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { ConsentQuestion } from '@/ui/connected/consent-question/consent-question';
import { SPACING } from '@/ui-assets/spacing';

export function MoreConsentAlert() {
  // Not known before the profile has been read, and nobody is asked for what they may have given.
  const consent = useStored(authQuery.userConsent$);
  const isOpen = useStored(authQuery.showConsentAlert$);
  if (!consent || consent.searches || !isOpen) return null;
  return (
    <ConsentQuestion
      about="searches"
      style={styles.alert}
      onClose={() => authService.setShowConsentAlert(false)}
    />
  );
}

const styles = StyleSheet.create({ alert: { marginTop: SPACING.lg } });
