/*
 * Tells that a home was saved, links to the saved homes and offers a switch for consent to
 * messages. The dialog holds no state of its own: whether it is open, what the switch shows and
 * whether the spinner turns all come from props. Presses go out through the callbacks, and the
 * caller answers with new props.
 */
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { Switch } from '@/ui/ui-atoms/switch/switch';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type CaseSavedModalProps = {
  visible: boolean;
  /** To e-mails and push messages about saved homes. */
  userHasPushConsent?: boolean;
  /** The switch was moved, and follows as soon as that counts. */
  isConsentUnderWay?: boolean;
  onClose: () => void;
  /**
   * Gets the value that was asked for, not one that is already in force. The switch goes on being
   * given `userHasPushConsent` until the caller changes it, and `isConsentUnderWay` fills the time
   * between with a spinner.
   */
  onToggleConsent: (value: boolean) => void;
  navigateToFavorites: () => void;
};

export function CaseSavedModal({
  visible,
  userHasPushConsent = false,
  isConsentUnderWay = false,
  onClose,
  onToggleConsent,
  navigateToFavorites,
}: CaseSavedModalProps) {
  // Both steps are needed, since navigating does not change `visible`. The close button runs
  // `onClose` alone.
  const openFavorites = () => {
    navigateToFavorites();
    onClose();
  };
  // The live region around the spinner is there even when empty, because screen readers announce
  // what changes inside a region they already know. The switch and that region share a `View`,
  // which is what the spinner is placed against.
  return (
    <Dialog isVisible={visible} label="Boligen er gemt" maxWidth={500} style={styles.content}>
      <IconButton aria-label="Luk" style={styles.close} onPress={onClose}>
        <Icon name="close" size="custom" style={styles.closeIcon} />
      </IconButton>
      <Icon name="check_formcheckbox" size="custom" style={styles.check} />
      <Heading level={2} style={styles.title}>
        Boligen er gemt
      </Heading>
      <Text style={[styles.text, styles.where]}>
        {'Du kan altid se eller fjerne den under dine '}
        <Text role="button" style={styles.link} onPress={openFavorites}>
          Gemte boliger
        </Text>
      </Text>
      <View style={[styles.consent, !userHasPushConsent && styles.missingConsent]}>
        <Heading level={3} style={styles.title}>
          Få besked, når der er nyt om boligen
        </Heading>
        <Text style={styles.text}>
          Du skal først give os samtykke, før vi må sende e-mails og push-beskeder til dig. Du accepterer ved
          at aktivere knappen nedenfor.
        </Text>
        <View>
          <Switch
            aria-label="Få besked, når der er nyt om boligen"
            value={userHasPushConsent}
            onValueChange={onToggleConsent}
          />
          <View aria-live="polite" style={styles.beside}>
            {isConsentUnderWay && (
              <Spinner aria-label="Opdaterer samtykke" color={COLORS.content.secondary} />
            )}
          </View>
        </View>
      </View>
    </Dialog>
  );
}

/**
 * `beside` starts at the right edge of the switch's wrapper and takes no part in the layout, so
 * the switch stays centred when the spinner comes and goes. `missingConsent` only adds a
 * background; the padding is in `consent`, so nothing moves when consent is given.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.sm, padding: SPACING.md, paddingTop: SPACING.xl },
  close: { position: 'absolute', top: SPACING.xs, right: SPACING.xs },
  closeIcon: { width: 14, height: 14, color: COLORS.red.primary },
  check: { width: 51, height: 51, color: COLORS.bg.realEstate },
  title: {
    fontSize: 18,
    lineHeight: 27,
    fontWeight: 'bold',
    textAlign: 'center',
    color: COLORS.content.primary,
  },
  text: { ...TYPE.lead, textAlign: 'center', color: COLORS.content.greys3 },
  // The link begins a line of its own where there is room for the words before it, and follows them elsewhere.
  where: { maxWidth: 350 },
  link: { color: COLORS.red.primary },
  consent: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: SPACING.sm,
    marginTop: SPACING.sm,
    borderRadius: CORNERS.medium,
    padding: SPACING.md,
  },
  beside: {
    position: 'absolute',
    left: '100%',
    height: '100%',
    justifyContent: 'center',
    marginLeft: SPACING.md,
  },
  missingConsent: { backgroundColor: COLORS.salmon.s100 },
});
