/*
 * Draws a floating button with an icon and a label. The handlers and style from `SCROLL_BELOW` let
 * a drag or a turn of the wheel that begins on the button scroll the list under it on the web; on
 * phones both are empty and change nothing.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';
import { SCROLL_BELOW } from './scroll-below';

type MapButtonProps = {
  label: string;
  icon: IconName;
  /**
   * Changes only the size of the icon and the weight of the label; the colours are the same for
   * both.
   */
  variant?: 'primary' | 'secondary';
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/**
 * The caller's `style` follows `SCROLL_BELOW.style`, so a `touchAction` given there would replace
 * the `none` that dragging on the web needs. The handlers are spread last, so one named `onPress`
 * among them would replace the caller's.
 */
export function MapButton({ label, icon, variant = 'secondary', style, onPress }: MapButtonProps) {
  const isPrimary = variant === 'primary';
  return (
    <PressArea
      aria-label={label}
      style={[styles.button, SCROLL_BELOW.style, style]}
      pressedStyle={styles.pressed}
      onPress={onPress}
      {...SCROLL_BELOW.handlers}
    >
      <Icon name={icon} size={isPrimary ? 'md' : 'sm'} />
      <Text style={[styles.label, isPrimary && styles.primaryLabel]}>{label}</Text>
    </PressArea>
  );
}

export default MapButton;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  // Opaque: the map must not shine through.
  pressed: { backgroundColor: COLORS.theme.background[600] },
  label: { ...TYPE.body, color: COLORS.content.primary },
  primaryLabel: { fontWeight: 'bold' },
});
