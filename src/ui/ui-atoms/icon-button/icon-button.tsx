/*
 * Wraps an icon in a press area of a given size and shape, with a longer reach for touches when
 * the button is smaller than `TOUCH_TARGET`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { PressArea } from '../press-area/press-area';

type IconButtonProps = {
  /** What the button does, for those who can't see its icon. */
  'aria-label': string;
  children: React.ReactNode;
  width?: number;
  height?: number;
  variant?: 'round' | 'square';
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/**
 * The reach is half of what the shorter side lacks, and never below 0: with a target of 48, a 40
 * by 40 button would get (48 - 40) / 2 = 4, and a 60 by 60 one 0. `style` comes last, so a size
 * given there wins over `width` and `height` but does not count for the reach.
 */
export function IconButton({
  'aria-label': label,
  children,
  width = 40,
  height = 40,
  variant = 'round',
  style,
  onPress,
}: IconButtonProps) {
  return (
    <PressArea
      aria-label={label}
      reach={Math.max(0, (TOUCH_TARGET - Math.min(width, height)) / 2)}
      style={[styles.button, styles[variant], { width, height }, style]}
      onPress={onPress}
    >
      {children}
    </PressArea>
  );
}

export default IconButton;

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
  round: { borderRadius: CORNERS.round },
  square: { borderRadius: CORNERS.medium },
});
