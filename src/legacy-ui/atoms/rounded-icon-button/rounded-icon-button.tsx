/*
 * Draws a round button around an icon, with its proportions worked out from one number, `size`.
 * Half of it gives the icon and the corner radius, and shadowBelow takes fractions of it for the
 * shadow. While loading, a spinner of the same size and colour stands in the icon's place, so the
 * button keeps its shape.
 */
import { ActivityIndicator, type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconName } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { colors } from '../../tokens/colors';
import { iconSizes } from '../../tokens/sizes';
import { MobileUiIcon } from '../mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '../pressable/pressable';

export type RoundedIconButtonProps = {
  /** What the button does, for those who can't see its icon. */
  'aria-label': string;
  icon: IconName;
  size?: number;
  backgroundColor?: ColorValue;
  iconColor?: ColorValue;
  shadow?: boolean;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  onPress?: () => void;
};

export function RoundedIconButton({
  'aria-label': label,
  icon,
  size = iconSizes.huge,
  backgroundColor = colors.whiteBackground,
  iconColor = colors.red,
  shadow = false,
  style,
  isLoading = false,
  onPress,
}: RoundedIconButtonProps) {
  // The size, the radius and the background come after `style` below, so a caller's style can't
  // change them, though it can change the shadow. The reach makes up for a small button: were
  // TOUCH_TARGET 44, a size of 30 would add 7 on each side, and a size of 60 nothing, as Math.max
  // stops it from going below 0.
  const iconSize = size * 0.5;
  return (
    <Pressable
      aria-label={label}
      aria-busy={isLoading}
      reach={Math.max(0, (TOUCH_TARGET - size) / 2)}
      style={[
        styles.button,
        shadow && shadowBelow(size),
        style,
        { width: size, height: size, borderRadius: size / 2, backgroundColor },
      ]}
      onPress={onPress}
    >
      {isLoading ? (
        <ActivityIndicator size={iconSize} color={iconColor} />
      ) : (
        <MobileUiIcon name={icon} style={{ width: iconSize, height: iconSize, color: iconColor }} />
      )}
    </Pressable>
  );
}

/**
 * iOS draws the shadow from the shadow fields and Android from the elevation, so both are given. A
 * size of 70 gives an offset of 10 and a radius of 14.
 */
function shadowBelow(size: number): ViewStyle {
  return {
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: size / 7 },
    shadowOpacity: 0.5,
    shadowRadius: size / 5,
    elevation: size / 3,
  };
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
