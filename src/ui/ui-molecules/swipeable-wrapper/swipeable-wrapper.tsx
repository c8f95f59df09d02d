import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { forgetPress } from '@/ui/ui-atoms/press-area/forget-press';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { COVERED_ACTIONS_CAN_BE_REACHED } from './covered-actions';

type SwipeableWrapperProps = {
  /** What the row is called, so that its actions can say what they save and delete. */
  name: string;
  isFavorite?: boolean;
  /** Without it, the row can only be deleted. */
  onFavorite?: () => void;
  onDelete: () => void;
  children: ReactNode;
};

const ACTION_WIDTH = 76;
const SPRING = { duration: 300, dampingRatio: 1 };
/** How many seconds further a flick carries the row. */
const FLICK_S = 0.15;

/** Pulled to the right, a row can be saved; pulled to the left, it can be deleted. */
export function SwipeableWrapper({
  name,
  isFavorite = false,
  onFavorite,
  onDelete,
  children,
}: SwipeableWrapperProps) {
  const [isOpen, setIsOpen] = useState(false);
  const offset = useSharedValue(0);
  const offsetBefore = useSharedValue(0);
  const canBeSaved = !!onFavorite && !isFavorite;
  const isHidden = !isOpen && !COVERED_ACTIONS_CAN_BE_REACHED;
  const farthest = canBeSaved ? ACTION_WIDTH : 0;

  const rest = (place: number) => {
    offset.set(withSpring(place, SPRING));
    setIsOpen(place !== 0);
  };
  const swipe = usePanGesture({
    // @ts-expect-error The types don't know it, but browsers forget what the detector is told, and the page would not scroll.
    touchAction: 'pan-y',
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      offsetBefore.set(offset.get());
      scheduleOnRN(forgetPress);
    },
    onUpdate: ({ translationX }) => {
      offset.set(Math.min(farthest, Math.max(-ACTION_WIDTH, offsetBefore.get() + translationX)));
    },
    onDeactivate: ({ velocityX }) => {
      const aim = offset.get() + velocityX * FLICK_S;
      const isHalfWay = Math.abs(aim) > ACTION_WIDTH / 2;
      scheduleOnRN(rest, isHalfWay ? Math.sign(aim) * (aim > 0 ? farthest : ACTION_WIDTH) : 0);
    },
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // The action has done its work and is gone: a row that stays open would show a hole.
  useEffect(() => {
    if (!isFavorite) return;
    offset.set(withSpring(0, SPRING));
    setIsOpen(false);
  }, [isFavorite, offset]);

  return (
    <GestureDetector gesture={swipe}>
      <View style={styles.frame}>
        {canBeSaved && (
          <PressArea
            aria-label={`Gem ${name}`}
            aria-hidden={isHidden}
            style={[styles.action, styles.favorite]}
            // Whoever comes by keyboard sees where they are.
            onFocus={() => rest(ACTION_WIDTH)}
            onBlur={() => rest(0)}
            onPress={onFavorite}
          >
            <Icon name="Heart" style={styles.icon} />
          </PressArea>
        )}
        <PressArea
          aria-label={`Slet ${name}`}
          aria-hidden={isHidden}
          style={[styles.action, styles.delete]}
          onFocus={() => rest(-ACTION_WIDTH)}
          onBlur={() => rest(0)}
          onPress={onDelete}
        >
          <Icon name="Delete" style={styles.icon} />
        </PressArea>
        <Animated.View style={[styles.row, moved]}>
          {children}
          {isOpen && <PressArea aria-label="Luk" style={StyleSheet.absoluteFill} onPress={() => rest(0)} />}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

export default SwipeableWrapper;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Hides the actions behind it.
  row: { backgroundColor: COLORS.white },
  action: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: ACTION_WIDTH,
  },
  favorite: { left: 0, backgroundColor: COLORS.content.secondary },
  delete: { right: 0, backgroundColor: COLORS.red.primary },
  icon: { color: COLORS.white },
});
