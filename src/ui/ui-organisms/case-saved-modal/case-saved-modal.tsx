import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { MobileUiSwitch } from '@/ui/mobile-ui/mobile-ui-switch/mobile-ui-switch';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';

export type CaseSavedModalProps = {
  visible: boolean;
  /** To e-mails and push messages about saved homes. */
  userHasPushConsent?: boolean;
  onClose: () => void;
  onToggleConsent: (value: boolean) => void;
  navigateToFavorites: () => void;
};

export function CaseSavedModal({
  visible,
  userHasPushConsent = false,
  onClose,
  onToggleConsent,
  navigateToFavorites,
}: CaseSavedModalProps) {
  const openFavorites = () => {
    navigateToFavorites();
    onClose();
  };
  return (
    <Dialog
      isVisible={visible}
      label="Boligen er gemt"
      maxWidth={500}
      style={styles.content}
      onClose={onClose}
    >
      <IconButton aria-label="Luk" style={styles.close} onPress={onClose}>
        <MobileUiIcon name="close" style={styles.closeIcon} />
      </IconButton>
      <MobileUiIcon name="check_formcheckbox" style={styles.check} />
      <MobileUiText bold size={18}>
        Boligen er gemt
      </MobileUiText>
      <MobileUiText size={16} textStyle={styles.where}>
        {'Du kan altid se eller fjerne den under dine '}
        <MobileUiText size={16} color={colors.red} onPress={openFavorites}>
          Gemte boliger
        </MobileUiText>
      </MobileUiText>
      <View style={[styles.consent, !userHasPushConsent && styles.missingConsent]}>
        <MobileUiText bold size={18} textStyle={styles.centered}>
          Få besked, når der er nyt om boligen
        </MobileUiText>
        <MobileUiText size={16} textStyle={styles.centered}>
          Du skal først give os samtykke, før vi må sende e-mails og push-beskeder til dig. Du accepterer ved
          at aktivere knappen nedenfor.
        </MobileUiText>
        <MobileUiSwitch
          aria-label="Få besked, når der er nyt om boligen"
          active={userHasPushConsent}
          onValueChange={onToggleConsent}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.sm, padding: SPACING.md, paddingTop: SPACING.xl },
  close: { position: 'absolute', top: SPACING.xs, right: SPACING.xs },
  closeIcon: { width: 14, height: 14, color: colors.red },
  check: { width: 51, height: 51, color: colors.brightGreen },
  centered: { textAlign: 'center' },
  // The link begins a line of its own where there is room for the words before it, and follows them elsewhere.
  where: { textAlign: 'center', maxWidth: 350 },
  consent: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: SPACING.sm,
    marginTop: SPACING.sm,
    borderRadius: CORNERS.medium,
    padding: SPACING.md,
  },
  missingConsent: { backgroundColor: COLORS.salmon.s100 },
});
