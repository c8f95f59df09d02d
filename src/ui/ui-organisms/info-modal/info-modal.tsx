import { StyleSheet } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiButton } from '@/ui/mobile-ui/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { spacings } from '@/ui/mobile-ui/sizes';
import type { IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';

export type InfoModalProps = {
  visible: boolean;
  icon?: IconName;
  header: string;
  body: string;
  btnText: string;
  bottomLinkText: string;
  onButtonPress: () => void;
  onBottomLinkPress: () => void;
};

/** A question that its button answers with yes, its link and the back button with no. */
export function InfoModal({
  visible,
  icon,
  header,
  body,
  btnText,
  bottomLinkText,
  onButtonPress,
  onBottomLinkPress,
}: InfoModalProps) {
  const { isTablet } = useDeviceInfo();
  const paddingVertical = isTablet ? spacings.Medium : spacings.medium15;
  return (
    <Dialog
      isVisible={visible}
      label={header}
      style={[styles.content, { paddingVertical }]}
      onClose={onBottomLinkPress}
    >
      {icon && <MobileUiIcon name={icon} style={styles.icon} />}
      <MobileUiText bold type="large" textStyle={styles.centred}>
        {header}
      </MobileUiText>
      <MobileUiText textStyle={styles.centred}>{body}</MobileUiText>
      <MobileUiButton title={btnText} style={styles.button} onPress={onButtonPress} />
      <MobileUiText color={colors.red} textStyle={styles.link} onPress={onBottomLinkPress}>
        {bottomLinkText}
      </MobileUiText>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.md },
  icon: { width: 64, height: 64, color: colors.red },
  centred: { textAlign: 'center' },
  button: { width: '100%', maxWidth: 250, marginTop: SPACING.xs },
  link: { padding: SPACING.sm, textAlign: 'center' },
});
