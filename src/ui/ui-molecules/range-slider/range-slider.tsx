import { useEffect } from 'react';
import { type ColorValue, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { MOTION } from '@/ui-assets/motion';
import { SHADOWS } from '@/ui-assets/shadows';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import {
  chooseThumb,
  keyStep,
  type Pair,
  placeThumb,
  type SliderScale,
  type Thumb,
  toPlace,
} from './slider-values';
import { thumbControls } from './thumb-controls';

type RangeSliderProps = {
  range: Pair;
  step?: number;
  /** Whether both thumbs may stand on the same value. */
  allowOverlap?: boolean;
  values: Pair;
  /** What is chosen, for those who can't see it. */
  name: string;
  /** How a value is said, as in "500.000 kr.". */
  toText?: (value: number) => string;
  /** Each pair that a finger passes. The thumbs follow it by themselves. */
  onDrag: (values: Pair) => void;
  /** Each pair that keys lead to. */
  onStep: (values: Pair) => void;
  /** The pair that either ends with, and the thumb that was moved. */
  onEnd: (values: Pair, moved: Thumb) => void;
  look?: SliderLook;
};

export type SliderLook = {
  thumbSize: number;
  thumb: ViewStyle;
  track: ColorValue;
  /** The stretch between the thumbs. */
  chosen: ColorValue;
};

const USUAL_LOOK: SliderLook = {
  thumbSize: 24,
  thumb: {
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    backgroundColor: COLORS.white,
    ...SHADOWS.card,
  },
  track: COLORS.border.subtle,
  chosen: COLORS.content.primary,
};
/** A finger this near to a thumb holds it where it touches it. From further away the thumb comes to the finger. */
const GRIP = 28;
const SETTLE = { duration: MOTION.quickMs };

/** A slider with two thumbs. They follow the finger without waiting for React, and settle on the nearest step. */
export function RangeSlider(props: RangeSliderProps) {
  const { range, step = 1, allowOverlap = false, values, onDrag, onEnd, look = USUAL_LOOK } = props;
  const { thumbSize } = look;
  const [min, max] = range;
  const [low, high] = values;
  const scale: SliderScale = { range, step, allowOverlap };

  const held = useSharedValue(values);
  const lowAt = useSharedValue(toPlace(low, range));
  const highAt = useSharedValue(toPlace(high, range));
  const length = useSharedValue(0);
  const dragged = useSharedValue<Thumb | null>(null);

  useEffect(() => {
    // A number that was typed for the other end may be taken over while a finger still holds this one.
    const thumb = dragged.get();
    held.modify((pair) => {
      'worklet';
      return [thumb === 'low' ? pair[0] : low, thumb === 'high' ? pair[1] : high];
    });
    if (thumb !== 'low') lowAt.set(withTiming(toPlace(low, [min, max]), SETTLE));
    if (thumb !== 'high') highAt.set(withTiming(toPlace(high, [min, max]), SETTLE));
  }, [low, high, min, max, held, lowAt, highAt, dragged]);

  /** Where the finger came down. It has moved on by the time that this is known to be a drag. */
  const pressedX = useSharedValue(0);
  const grip = useSharedValue(0);
  const toValue = (x: number) => {
    'worklet';
    return min + ((x - thumbSize / 2) / length.get()) * (max - min);
  };
  const drag = usePanGesture({
    // @ts-expect-error The types don't know it, but browsers forget what the detector is told, and the page would not scroll.
    touchAction: 'pan-y',
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onBegin: ({ x }) => {
      pressedX.set(x);
    },
    onActivate: ({ x }) => {
      const from = toValue(pressedX.get());
      const places: Pair = [lowAt.get(), highAt.get()];
      const covered = toValue(thumbSize / 2) - toValue(0);
      const thumb = chooseThumb(from, x > pressedX.get(), places, covered);
      const distance = (thumb === 'low' ? places[0] : places[1]) - from;
      const reach = toValue(GRIP) - toValue(0);
      grip.set(Math.abs(distance) <= reach ? distance : 0);
      dragged.set(thumb);
    },
    onUpdate: ({ x }) => {
      const thumb = dragged.get();
      if (!thumb) return;
      const wanted = toValue(x) + grip.get();
      const before = held.get();
      const pair = placeThumb(thumb, wanted, before, scale);
      if (thumb === 'low') lowAt.set(toPlace(wanted, [min, highAt.get()]));
      else highAt.set(toPlace(wanted, [lowAt.get(), max]));
      if (pair[0] === before[0] && pair[1] === before[1]) return;
      held.set(pair);
      scheduleOnRN(onDrag, pair);
    },
    onFinalize: () => {
      const thumb = dragged.get();
      if (!thumb) return;
      dragged.set(null);
      const pair = held.get();
      lowAt.set(withTiming(toPlace(pair[0], range), SETTLE));
      highAt.set(withTiming(toPlace(pair[1], range), SETTLE));
      scheduleOnRN(onEnd, pair, thumb);
    },
  });

  const fill = useAnimatedStyle(() => {
    const from = (lowAt.get() - min) / (max - min);
    return {
      transform: [
        { translateX: `${from * 100}%` },
        { scaleX: Math.max(0, (highAt.get() - min) / (max - min) - from) },
      ],
    };
  });
  return (
    <GestureDetector gesture={drag}>
      <View
        style={[
          styles.area,
          // Fingers reach further than the thumbs are drawn.
          { marginVertical: (thumbSize - TOUCH_TARGET) / 2, paddingHorizontal: thumbSize / 2 },
        ]}
        onLayout={({ nativeEvent }) => length.set(nativeEvent.layout.width - thumbSize)}
      >
        <View style={styles.rail}>
          <View style={[styles.track, { backgroundColor: look.track }]} />
          <Animated.View style={[styles.track, styles.chosen, { backgroundColor: look.chosen }, fill]} />
          <SliderThumb {...props} look={look} thumb="low" scale={scale} at={lowAt} />
          <SliderThumb {...props} look={look} thumb="high" scale={scale} at={highAt} />
        </View>
      </View>
    </GestureDetector>
  );
}

type SliderThumbProps = RangeSliderProps & {
  look: SliderLook;
  thumb: Thumb;
  scale: SliderScale;
  at: SharedValue<number>;
};

function SliderThumb({
  look: { thumbSize, thumb: thumbLook },
  thumb,
  scale,
  at,
  values,
  name,
  toText = String,
  onStep,
  onEnd,
}: SliderThumbProps) {
  const [min, max] = scale.range;
  const value = thumb === 'low' ? values[0] : values[1];
  const shown = toPlace(value, scale.range);
  // Moved by its share of the rail's own width, so that it stands in place before anything is measured.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: `${((at.get() - min) / (max - min)) * 100}%` }],
  }));
  const controls = thumbControls({
    values,
    after: (steps) => placeThumb(thumb, shown + steps * keyStep(scale), values, scale),
    onStep,
    onEnd: (pair) => onEnd(pair, thumb),
  });
  return (
    <Animated.View pointerEvents="box-none" style={[styles.place, place]}>
      <View
        accessible
        tabIndex={0}
        role="slider"
        aria-label={`${name} ${thumb === 'low' ? 'fra' : 'til'}`}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={shown}
        aria-valuetext={toText(value)}
        style={[styles.thumb, { width: thumbSize, height: thumbSize, marginLeft: -thumbSize / 2 }, thumbLook]}
        {...controls}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { height: TOUCH_TARGET, cursor: 'pointer' },
  rail: { flex: 1, justifyContent: 'center' },
  track: { height: 3, borderRadius: CORNERS.round },
  chosen: { position: 'absolute', left: 0, right: 0, borderRadius: 0, transformOrigin: 'left' },
  place: { position: 'absolute', left: 0, right: 0 },
  thumb: { borderRadius: CORNERS.round },
});
