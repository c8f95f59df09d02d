import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { COLORS } from '@/ui-assets/colors';

// What stories stand in. A frame of its own for a story: `frame({ padding: 20, alignItems: 'flex-start' })`.

export function frame(style: ViewStyle) {
  return (Story: ComponentType) => (
    <View style={style}>
      <Story />
    </View>
  );
}

/** Fills the canvas, with the story in its middle. */
export const centredFrame = frame({ flex: 1, alignItems: 'center', justifyContent: 'center' });
export const centredBox = frame({ alignItems: 'center', justifyContent: 'center' });
export const horizontalCentring = frame({ alignItems: 'center' });
export const sidePaddedFrame = frame({ paddingHorizontal: 16 });
export const sideMarginFrame = frame({ marginHorizontal: 80 });
export const paddedCentringFrame = frame({ padding: 24, alignItems: 'center' });
export const whiteFrame = frame({ backgroundColor: COLORS.white });
/** For parts that are placed absolutely. */
export const positionedFrame = frame({ position: 'relative' });
export const tabletWidthFrame = frame(isTablet ? { width: 375, alignSelf: 'center' } : { width: '100%' });

export function paddedFrame(padding: 16 | 20 | 24) {
  return frame({ padding });
}

export function pageColouredFrame(
  padding: Pick<ViewStyle, 'padding' | 'paddingHorizontal' | 'paddingVertical'>,
) {
  return frame({ backgroundColor: COLORS.bg.page, ...padding });
}

export function scrollingFrame(content: ViewStyle = { padding: 16 }) {
  return (Story: ComponentType) => (
    <ScrollView contentContainerStyle={content}>
      <Story />
    </ScrollView>
  );
}

export function gestureFrame(Story: ComponentType) {
  return (
    <GestureHandlerRootView style={styles.gestures}>
      <Story />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  gestures: { flex: 1, backgroundColor: COLORS.white },
});
