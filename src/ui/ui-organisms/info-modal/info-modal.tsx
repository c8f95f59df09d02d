import { StyleSheet, View } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { TextLink } from '@/ui/ui-atoms/text-link/text-link';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';

type InfoModalProps = {
  visible: boolean;
  icon?: IconName;
  header: string;
  body: string;
  btnText: string;
  bottomLinkText: string;
  onButtonPress: () => void;
  onBottomLinkPress: () => void;
};

/** A question that only its two answers close. */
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
  const sized = useLargerOnTablets();
  return (
    <Dialog
      isVisible={visible}
      label={header}
      style={[styles.content, { paddingVertical: isTablet ? 60 : 45 }]}
    >
      {icon && <Icon name={icon} size="custom" style={styles.icon} />}
      <Heading level={2} style={[styles.header, sized(16)]}>
        {header}
      </Heading>
      <Text style={[styles.body, sized(14)]}>{body}</Text>
      <View style={styles.button}>
        <Button variant="green" fullWidth onPress={onButtonPress}>
          {btnText}
        </Button>
      </View>
      <TextLink onPress={onBottomLinkPress}>{bottomLinkText}</TextLink>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.md },
  icon: { width: 64, height: 64, color: COLORS.red.primary },
  header: { fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  body: { textAlign: 'center', color: COLORS.content.greys3 },
  button: { width: 250, maxWidth: '100%', marginTop: SPACING.xs },
});
