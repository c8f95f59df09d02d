import { createContext, type ReactNode, use, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE_MS = 100;

type Face = 'front' | 'back';

const VisibleFace = createContext<Face>('front');

function Container({ visible, children }: { visible: Face; children: ReactNode }) {
  return (
    <VisibleFace value={visible}>
      <View style={styles.container}>{children}</View>
    </VisibleFace>
  );
}

/** Fades away and grows a little, as if one went through it to the back. */
function Front({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const isVisible = use(VisibleFace) === 'front';
  const presence = useSharedValue(isVisible ? 1 : 0);
  const fading = useAnimatedStyle(() => ({
    opacity: presence.get(),
    // Once it is gone it is as large as the screen again: a browser would scroll the whole app to what hangs over.
    transform: [{ scale: presence.get() === 0 ? 1 : 1.08 - 0.08 * presence.get() }],
  }));

  useEffect(() => {
    presence.set(withTiming(isVisible ? 1 : 0, { duration: FADE_MS }));
  }, [isVisible, presence]);

  return (
    <Animated.View
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[styles.front, style, fading]}
    >
      {children}
    </Animated.View>
  );
}

/** Is there from the start, behind the front: what it holds can get ready before it shows. */
function Back({ children }: { children?: ReactNode }) {
  const isVisible = use(VisibleFace) === 'back';
  return (
    // Not collapsable, or phones would take the whole app off the window for a moment when it shows.
    <View collapsable={false} aria-hidden={!isVisible} style={styles.back}>
      {children}
    </View>
  );
}

/** Two faces, of which one shows. */
export const FlipView = { Container, Front, Back };

const styles = StyleSheet.create({
  container: { flex: 1 },
  front: { ...StyleSheet.absoluteFill, zIndex: 1 },
  back: { flex: 1 },
});
