import { Children, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { MOTION } from '../motion';

type WaveProps = { width: number; height: number; children: ReactNode };

const DELAY = 0.14;

/** Lets its children hop one after the other, for ever. Those who want less motion see them glow instead. */
export function Wave({ width, height, children }: WaveProps) {
  const progress = useSharedValue(0);

  useEffect(() => {
    const round = withTiming(1, { duration: MOTION.loopMs, easing: Easing.linear });
    progress.set(withRepeat(round, -1, false, undefined, ReduceMotion.Never));
  }, [progress]);

  return (
    <View style={[styles.wave, { width, height }]}>
      {Children.map(children, (child, index) => (
        <Hopper progress={progress} delay={index * DELAY} heightOfHop={height / 4}>
          {child}
        </Hopper>
      ))}
    </View>
  );
}

type HopperProps = {
  progress: SharedValue<number>;
  delay: number;
  heightOfHop: number;
  children: ReactNode;
};

function Hopper({ progress, delay, heightOfHop, children }: HopperProps) {
  const glows = useReducedMotion();
  const animatedStyle = useAnimatedStyle(() => {
    const phase = (progress.get() - delay + 1) % 1;
    const lift = phase < 0.5 ? Math.sin(phase * 2 * Math.PI) : 0;
    return glows
      ? { opacity: 0.4 + 0.6 * lift }
      : { transform: [{ translateY: heightOfHop * (0.2 - lift) }] };
  });
  return <Animated.View style={animatedStyle}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  wave: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
