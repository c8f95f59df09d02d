import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  FadeInUp,
  FadeOutUp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { MOTION } from '@/ui-assets/motion';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';

type MapMenuProps = {
  open?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The buttons. */
  children?: ReactNode;
  onToggle: () => void;
};

const CLOSED_GAP = 4;
const OPEN_GAP = 6;

/** Three dots that move apart while a column of buttons opens below them. */
export function MapMenu({ open = false, style, children, onToggle }: MapMenuProps) {
  const gap = useSharedValue(CLOSED_GAP);
  const middleDotStyle = useAnimatedStyle(() => ({ marginVertical: gap.get() }));
  useEffect(() => gap.set(withTiming(open ? OPEN_GAP : CLOSED_GAP)), [gap, open]);
  return (
    <View pointerEvents="box-none" style={style}>
      <View pointerEvents="box-none" style={styles.row}>
        <PressArea
          aria-label="Kortmenu"
          aria-expanded={open}
          style={styles.button}
          pressedStyle={styles.pressed}
          onPress={onToggle}
        >
          <View style={styles.dot} />
          <Animated.View style={[styles.dot, middleDotStyle]} />
          <View style={styles.dot} />
        </PressArea>
      </View>
      {open && (
        <Animated.View
          entering={FadeInUp.duration(MOTION.moveMs)}
          exiting={FadeOutUp.duration(MOTION.quickMs)}
          pointerEvents="box-none"
          style={styles.buttons}
        >
          {children}
        </Animated.View>
      )}
    </View>
  );
}

export default MapMenu;

const styles = StyleSheet.create({
  row: { minWidth: 100, alignItems: 'flex-end' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  // Opaque: the map must not shine through.
  pressed: { backgroundColor: COLORS.theme.background[600] },
  dot: { width: 4, height: 4, borderRadius: CORNERS.round, backgroundColor: COLORS.content.primary },
  buttons: { alignItems: 'flex-end', gap: 14, marginTop: SPACING.md },
});
