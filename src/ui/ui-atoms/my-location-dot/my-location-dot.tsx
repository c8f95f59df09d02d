import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';

export function MyLocationDot({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    // On a map, Android takes the picture of it from its first view, which must hold the dot too.
    <View collapsable={false} style={[styles.halo, style]}>
      <View style={styles.dot} />
    </View>
  );
}

export default MyLocationDot;

const styles = StyleSheet.create({
  halo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 88,
    height: 88,
    borderRadius: CORNERS.round,
    backgroundColor: `${COLORS.bg.position}1a`,
  },
  dot: {
    width: 24,
    height: 24,
    borderWidth: 3,
    borderColor: COLORS.white,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.bg.position,
    ...SHADOWS.floating,
  },
});
