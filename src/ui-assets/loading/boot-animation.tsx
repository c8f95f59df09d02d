import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { useDimensions } from '@/platform/device/use-dimensions';
import { COLORS } from '../colors';
import { KALVORA_LETTERS, KalvoraMark } from '../icon/kalvora-logo';
import { APP_BOOT_ANIMATION_DURATION } from '../motion';
import { type House, layOutStreet, STREET } from './street';
import { StreetHouse } from './street-house';

/**
 * What people see while the app starts: a street rises below the house that
 * the phone has shown already, the name comes up, and lights go on in the windows.
 */
export function BootAnimation() {
  const { houses, scale } = layOutStreet(useDimensions('window'));
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(1, { duration: APP_BOOT_ANIMATION_DURATION, easing: Easing.linear }));
  }, [progress]);

  const nameStyle = useAnimatedStyle(() => {
    const shown = Easing.out(Easing.cubic)(interpolate(progress.get(), [0, 0.5], [0, 1], 'clamp'));
    return { opacity: shown, transform: [{ translateY: 16 * (1 - shown) }] };
  });

  return (
    <View role="img" aria-label="Kalvora" style={styles.ground}>
      <View style={styles.logo}>
        <Svg width={96} height={96} viewBox="0 0 32 32">
          <KalvoraMark paint={COLORS.white} ink={COLORS.red.primary} />
        </Svg>
        <Animated.View style={nameStyle}>
          <Svg width={180} height={40} viewBox="0 -25 116 26">
            <Path d={KALVORA_LETTERS} fill={COLORS.white} />
          </Svg>
        </Animated.View>
      </View>
      <View style={styles.street}>
        {houses.map((house, index) => (
          <RisingHouse
            key={house.left}
            progress={progress}
            start={0.02 * (index % STREET.length)}
            house={house}
            scale={scale}
          />
        ))}
      </View>
    </View>
  );
}

type RisingHouseProps = {
  progress: SharedValue<number>;
  start: number;
  house: House;
  scale: number;
};

function RisingHouse({ progress, start, house, scale }: RisingHouseProps) {
  const height = house.height * scale;
  const houseStyle = useAnimatedStyle(() => {
    const risen = Easing.out(Easing.cubic)(
      interpolate(progress.get(), [start, start + 0.6], [0, 1], 'clamp'),
    );
    return { transform: [{ translateY: height * (1 - risen) }] };
  });
  const lightStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [start + 0.6, start + 0.8], [0, 1], 'clamp'),
  }));
  return (
    <Animated.View style={[styles.house, { left: house.left * scale }, houseStyle]}>
      <StreetHouse {...house} part="walls" scale={scale} />
      <Animated.View style={[StyleSheet.absoluteFill, lightStyle]}>
        <StreetHouse {...house} part="lights" scale={scale} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.red.primary },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingBottom: 120 },
  street: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  house: { position: 'absolute', bottom: 0 },
});
