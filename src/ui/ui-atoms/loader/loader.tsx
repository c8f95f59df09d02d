/*
 * Draws the loading icon, by default on a floating white pill, and presents it to screen readers
 * as one progress bar with a Danish label.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { LoadingIcon } from '@/ui-assets/loading/loading-icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';

type LoaderProps = { shadow?: boolean; style?: StyleProp<ViewStyle>; width?: number; height?: number };

/**
 * `shadow` switches the whole pill: without it, the padding, the centring and the white background
 * go as well. `style` comes after the pill and can override it.
 */
export function Loader({ shadow = true, style, width = 36, height = 16 }: LoaderProps) {
  return (
    <View accessible role="progressbar" aria-label="Indlæser" style={[shadow && styles.pill, style]}>
      <LoadingIcon width={width} height={height} />
    </View>
  );
}

export default Loader;

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
});
