import {
  createContext,
  Fragment,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { useWindowBox } from './use-window-box';

type NearViewPortProps = {
  /**
   * How high the children will be, about: what stands below them keeps its place while they load. Without it they
   * are drawn at once, wherever they stand.
   */
  room?: number;
  children: ReactNode;
};

type Progress = 'loading' | 'failed' | 'done';

/** What stands below moves up to its place, and does not jump there. */
const SHRINK_MS = 500;
/** By then a browser has found something else to keep in place. */
const SHRINK_AFTER_MS = 50;

const SetProgress = createContext<(progress: Progress) => void>(() => {});

/**
 * Draws its children once they are less than a window away. Those that failed begin anew when people scroll up past
 * them: below the window, nothing moves under anybody's finger.
 */
export function NearViewPort({ room = 0, children }: NearViewPortProps) {
  const [isNear, setIsNear] = useState(room === 0);
  const [progress, setProgress] = useState<Progress>('done');
  const [attempt, setAttempt] = useState(1);
  const wasElsewhere = useRef(false);
  const { height } = useDimensions('window');
  const view = useWindowBox(
    ({ top, bottom }) => {
      if (top < 2 * height && bottom > -height) setIsNear(true);
      const isJustBelow = top >= height && top < 2 * height;
      if (progress === 'failed' && isJustBelow && wasElsewhere.current) setAttempt(attempt + 1);
      wasElsewhere.current = !isJustBelow;
    },
    !isNear || progress === 'failed',
  );

  const keptHeight = useSharedValue(room);
  const animatedRoom = useAnimatedStyle(() => ({ minHeight: keptHeight.get() }));
  const isWaiting = !isNear || progress === 'loading';
  // What has no height is nowhere.
  const leastHeight = progress === 'failed' ? 1 : 0;
  const [isSettled, setIsSettled] = useState(room === 0);
  useEffect(() => {
    if (isWaiting) keptHeight.set(room);
    if (isWaiting || room === 0) return;
    const timers = [
      setTimeout(() => keptHeight.set(withTiming(leastHeight, { duration: SHRINK_MS })), SHRINK_AFTER_MS),
      setTimeout(() => setIsSettled(true), SHRINK_AFTER_MS + SHRINK_MS),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setIsSettled(false);
    };
  }, [keptHeight, isWaiting, room, leastHeight]);

  return (
    <Animated.View
      ref={view}
      collapsable={false}
      style={[animatedRoom, !isWaiting && !isSettled && styles.shrinking]}
    >
      {isNear && (
        <SetProgress value={setProgress}>
          <Fragment key={attempt}>{children}</Fragment>
        </SetProgress>
      )}
      {progress === 'loading' && (
        <View style={styles.loader}>
          <Loader shadow={false} />
        </View>
      )}
    </Animated.View>
  );
}

/**
 * Says that what is drawn near the window still waits for something, and so keeps its room, or that it did not come,
 * and so is worth another attempt.
 */
export function useKeepRoom(isLoading: boolean, hasFailed = false) {
  const setProgress = use(SetProgress);
  const progress = isLoading ? 'loading' : hasFailed ? 'failed' : 'done';
  useLayoutEffect(() => {
    setProgress(progress);
    return () => setProgress('done');
  }, [progress, setProgress]);
}

const styles = StyleSheet.create({
  // Browsers keep in place what stands first in the window. Were that the room of what turned out to be empty, the text
  // that is being read below it would leave the window.
  shrinking: { overflowAnchor: 'none' } as ViewStyle,
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
