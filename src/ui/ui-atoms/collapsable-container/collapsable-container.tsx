/*
 * Opens and closes its children by animating the height of an outer view that clips them. The
 * inner view reports its natural height through `onLayout`, and the effect then moves the outer
 * height to that value, or to 0 when closed.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

type CollapsableContainerProps = { children?: ReactNode; expanded?: boolean };

export function CollapsableContainer({ children, expanded = false }: CollapsableContainerProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  const animatedHeight = useAnimatedStyle(() => ({ height: height.get() }));

  // Runs for a new content height as well: content that grows from 120 to 180 while open moves the
  // container on to 180.
  useEffect(() => {
    height.set(withTiming(expanded ? contentHeight : 0));
  }, [contentHeight, expanded, height]);

  return (
    <Animated.View aria-hidden={!expanded} style={[styles.container, animatedHeight]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => {
          // A height of 0 is passed over, so the last real height is kept for the next opening.
          if (nativeEvent.layout.height > 0) setContentHeight(nativeEvent.layout.height);
        }}
      >
        {children}
      </View>
    </Animated.View>
  );
}

export default CollapsableContainer;

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  // Takes its natural height however far the container is open.
  content: { position: 'absolute', top: 0, right: 0, left: 0 },
});
