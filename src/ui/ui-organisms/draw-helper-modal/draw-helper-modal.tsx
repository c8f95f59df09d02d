import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { rounded, spacings } from '@/ui/mobile-ui/sizes';

const SHOWN_OPACITY = 0.9;
const FADE = { duration: 250, easing: Easing.linear };

/** Lies over a map and tells to draw an area. */
export function DrawHelperModal({ show = false }: { show?: boolean }) {
  const opacity = useSharedValue(show ? SHOWN_OPACITY : 0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withTiming(show ? SHOWN_OPACITY : 0, FADE));
  }, [show, opacity]);
  if (!show) return null;
  return (
    <Animated.View pointerEvents="none" style={[styles.panel, fade]}>
      <MobileUiIcon name="draw_guide" style={styles.icon} />
      <MobileUiText bold type="large" color={colors.grays[600]}>
        Tegn på et område
      </MobileUiText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: '10%',
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacings.small,
    width: '90%',
    maxWidth: 350,
    padding: spacings.medium,
    borderRadius: rounded.xl,
    backgroundColor: colors.grays[25],
  },
  icon: { width: 74, height: 74, color: colors.grays[600] },
});
