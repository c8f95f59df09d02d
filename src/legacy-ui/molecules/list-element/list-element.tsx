import { StyleSheet } from 'react-native';
import type { IconName } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';

export type ListElementProps = { icon: IconName; title: string; onPress?: () => void };

/** One row of a menu. */
export function ListElement({ icon, title, onPress }: ListElementProps) {
  return (
    <Pressable style={styles.row} contentStyle={styles.content} onPress={onPress}>
      <MobileUiIcon name={icon} style={styles.icon} />
      <MobileUiText type="large" textStyle={styles.title}>
        {title}
      </MobileUiText>
      <MobileUiIcon name="arrow_right" style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    marginBottom: spacings.micro,
    padding: spacings.mini,
    backgroundColor: colors.white,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  icon: { width: iconSizes.large, height: iconSizes.large, color: colors.red },
  title: { flex: 1 },
  arrow: { width: iconSizes.small, height: iconSizes.small, color: colors.black },
});
