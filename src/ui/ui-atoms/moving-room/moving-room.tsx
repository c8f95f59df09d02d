import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { SPACING } from '@/ui-assets/spacing';

const MOVES_AFTER_MS = 100;
const MOVE_MS = 500;

/** Holds what comes and goes above a page, which then moves to its new place and does not jump there. */
export function MovingRoom({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  /** As high as the children until they have been measured. */
  const height = useSharedValue<number | undefined>(undefined);
  const animatedHeight = useAnimatedStyle(() => ({ height: height.get() }));

  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const isFirst = height.get() === undefined;
    height.set(
      isFirst ? layout.height : withDelay(MOVES_AFTER_MS, withTiming(layout.height, { duration: MOVE_MS })),
    );
  };

  return (
    <Animated.View style={[styles.room, style, animatedHeight]}>
      <View style={styles.content} onLayout={follow}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // A little wider than the children, so that their shadows are whole.
  room: { overflow: 'hidden', marginHorizontal: -SPACING.xs, paddingHorizontal: SPACING.xs },
  // Takes its natural height however high the room is.
  content: { flexShrink: 0 },
});
