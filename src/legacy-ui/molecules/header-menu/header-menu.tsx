import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';

export type HeaderMenuProps = {
  iconLeft: IconName;
  textLeft: string;
  pressLeft?: () => void;
  disabledLeft?: boolean;
  removeLeft?: boolean;
  iconRight: IconName;
  textRight: string;
  pressRight?: () => void;
};

/** Two actions side by side, across the whole width. */
export function HeaderMenu({
  iconLeft,
  textLeft,
  pressLeft,
  disabledLeft = false,
  removeLeft = false,
  iconRight,
  textRight,
  pressRight,
}: HeaderMenuProps) {
  return (
    <View style={styles.row}>
      {!removeLeft && <Half icon={iconLeft} text={textLeft} disabled={disabledLeft} onPress={pressLeft} />}
      <Half icon={iconRight} text={textRight} onPress={pressRight} />
    </View>
  );
}

type HalfProps = { icon: IconName; text: string; disabled?: boolean; onPress?: () => void };

function Half({ icon, text, disabled = false, onPress }: HalfProps) {
  return (
    <Pressable
      disabled={disabled}
      style={[styles.half, disabled && styles.disabled]}
      contentStyle={styles.content}
      onPress={onPress}
    >
      <MobileUiIcon name={icon} style={styles.icon} />
      <MobileUiText>{text}</MobileUiText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.grays[100],
    backgroundColor: colors.grayBackground,
  },
  half: { flex: 1, justifyContent: 'center', minHeight: TOUCH_TARGET },
  disabled: { opacity: 0.5 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacings.tiny },
  icon: { width: iconSizes.mediumSmall, height: iconSizes.mediumSmall, color: colors.red },
});
