import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  PointerType,
  useCompetingGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOTION } from '@/ui-assets/motion';
import { enlargeAt, keepInView, LARGEST, type Place, type Size } from './zoom-place';

export type ZoomAreaProps = {
  /** The room that the enlarged content may fill. */
  area: Size;
  /** The content, which stands in the middle of it. */
  content: Size;
  isEnlarged: boolean;
  onEnlarge: (isEnlarged: boolean) => void;
  children: ReactNode;
};

const DOUBLE_TAP_SCALE = 2.5;
/** Whoever lets go below this wants the whole of it. */
const BARELY = 1.1;
const SETTLE = { duration: MOTION.quickMs };

/** Two fingers or a double tap enlarge what stands in it, and a finger moves it about. */
export function ZoomArea({ area, content, isEnlarged, onEnlarge, children }: ZoomAreaProps) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const before = useSharedValue<Place>(WHOLE);

  const place = () => {
    'worklet';
    return { scale: scale.get(), x: x.get(), y: y.get() };
  };
  const moveTo = (next: Place) => {
    'worklet';
    scale.set(next.scale);
    x.set(next.x);
    y.set(next.y);
  };
  const settle = (wanted: Place) => {
    'worklet';
    const next = wanted.scale < BARELY ? WHOLE : keepInView(wanted, content, area);
    scale.set(withTiming(next.scale, SETTLE));
    x.set(withTiming(next.x, SETTLE));
    y.set(withTiming(next.y, SETTLE));
    scheduleOnRN(onEnlarge, next.scale > 1);
  };
  /** From the middle, where the content is at rest. */
  const fromMiddle = (touchX: number, touchY: number) => {
    'worklet';
    return { x: touchX - area.width / 2, y: touchY - area.height / 2 };
  };

  const pinch = usePinchGesture({
    onActivate: () => {
      before.set(place());
      scheduleOnRN(onEnlarge, true);
    },
    onUpdate: ({ scale: factor, focalX, focalY }) => {
      const wanted = Math.min(LARGEST, Math.max(1, before.get().scale * factor));
      moveTo(keepInView(enlargeAt(place(), fromMiddle(focalX, focalY), wanted), content, area));
    },
    onDeactivate: () => settle(place()),
  });
  const drag = usePanGesture({
    enabled: isEnlarged,
    maxPointers: 1,
    onUpdate: ({ changeX, changeY }) => {
      const { scale: held, x: heldX, y: heldY } = place();
      moveTo(keepInView({ scale: held, x: heldX + changeX, y: heldY + changeY }, content, area));
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDelay: 300,
    // Android counts on while a finger turns to the next picture: two quick swipes would be a double tap.
    maxDistance: 40,
    onActivate: ({ x: touchX, y: touchY, pointerType }) => {
      // Two clicks in a row turn two pictures further, by the arrows that a mouse has.
      if (pointerType === PointerType.MOUSE) return;
      const isWhole = scale.get() === 1;
      settle(isWhole ? enlargeAt(WHOLE, fromMiddle(touchX, touchY), DOUBLE_TAP_SCALE) : WHOLE);
    },
  });
  // Whoever enlarges it little by little, or moves it on and on, does not tap.
  const gestures = useCompetingGestures(useSimultaneousGestures(pinch, drag), doubleTap);

  useEffect(() => () => onEnlarge(false), [onEnlarge]);

  // Another picture has come.
  useEffect(() => {
    if (isEnlarged) return;
    scale.set(withTiming(1, SETTLE));
    x.set(withTiming(0, SETTLE));
    y.set(withTiming(0, SETTLE));
  }, [isEnlarged, scale, x, y]);

  const enlarged = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return (
    <GestureDetector gesture={gestures}>
      <View style={[styles.area, area]}>
        <Animated.View style={enlarged}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const WHOLE: Place = { scale: 1, x: 0, y: 0 };

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
