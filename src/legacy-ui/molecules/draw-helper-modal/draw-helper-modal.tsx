import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';

const SHOWN_OPACITY = 0.9;
const FADE = { duration: 250, easing: Easing.linear };
const { gray } = COLORS.theme;

/** Lies over a map and tells to draw an area. */
export function DrawHelperModal({ show = false }: { show?: boolean }) {
  const sized = useLargerOnTablets();
  const opacity = useSharedValue(show ? SHOWN_OPACITY : 0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withTiming(show ? SHOWN_OPACITY : 0, FADE));
  }, [show, opacity]);
  if (!show) return null;
  return (
    <Animated.View pointerEvents="none" style={[styles.panel, fade]}>
      <Icon name="draw_guide" size="custom" style={styles.icon} />
      <Text style={[styles.text, sized(16)]}>Tegn på et område</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: '10%',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 15,
    width: '90%',
    maxWidth: 350,
    padding: 30,
    borderRadius: 10,
    backgroundColor: gray[25],
  },
  icon: { width: 74, height: 74, color: gray[600] },
  text: { fontWeight: 'bold', color: gray[600] },
});
