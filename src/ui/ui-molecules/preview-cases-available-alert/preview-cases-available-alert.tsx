import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type PreviewCasesAvailableAlertProps = {
  count: number;
  isLoading: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

const MOST_SHOWN = 99;

/** Tells how many homes of a search will soon be for sale. */
export function PreviewCasesAvailableAlert({
  count,
  isLoading,
  style,
  onPress,
}: PreviewCasesAvailableAlertProps) {
  return (
    <PressArea style={[styles.banner, style]} onPress={onPress}>
      <View style={styles.circle}>
        {isLoading ? (
          <PulsingDot />
        ) : (
          <>
            <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.count}>
              {count > MOST_SHOWN ? `${MOST_SHOWN}+` : count}
            </Text>
            <View style={[styles.dot, styles.marker]} />
          </>
        )}
      </View>
      <Text style={styles.text}>Boliger der snart kommer til salg i denne søgning</Text>
      <Icon name="ArrowRight" size="custom" style={styles.arrow} />
    </PressArea>
  );
}

export default PreviewCasesAvailableAlert;

const PULSE_MS = 800;

function PulsingDot() {
  const pulse = useSharedValue(0);
  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pulse.get(), [0, 1], [COLORS.content.primary, COLORS.yellow.y100]),
  }));
  useEffect(() => {
    pulse.set(withRepeat(withTiming(1, { duration: PULSE_MS }), -1, true));
  }, [pulse]);
  return <Animated.View style={[styles.dot, color]} />;
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.yellow.y100,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.white,
  },
  count: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  dot: { width: 14, height: 14, borderRadius: CORNERS.round },
  marker: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderWidth: 1,
    borderColor: COLORS.white,
    backgroundColor: COLORS.red.primary,
  },
  text: { ...TYPE.body, flex: 1, color: COLORS.content.primary },
  arrow: { width: 12, height: 12, color: COLORS.content.primary },
});
