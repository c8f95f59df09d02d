import { type ReactNode, useCallback, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ScrollPage } from '@/ui/ui-molecules/expand-toggle/scroll-page';
import { COLORS } from '@/ui-assets/colors';
import { SHADOWS } from '@/ui-assets/shadows';
import { useHeaderHeight } from './use-header-height';

type AnimatedHeaderPageProps = {
  /** What the header holds. */
  content?: ReactNode;
  children?: ReactNode;
  /** Lets the page begin under a header that can be seen through until the page has been scrolled. */
  transparent?: boolean;
  backgorundColor?: string;
  /** How far the page can be scrolled before a transparent header turns solid. */
  scrollOffset?: number;
  /** Told at every step of scrolling. */
  onTransparencyChange?: (isTransparent: boolean) => void;
};

const SHRINKS_BY = 16;

export function AnimatedHeaderPage({
  content,
  children,
  transparent = false,
  backgorundColor = COLORS.white,
  scrollOffset = 0,
  onTransparencyChange = doNothing,
}: AnimatedHeaderPageProps) {
  const scroller = useRef<Animated.ScrollView>(null);
  const isScrolled = useSharedValue(false);
  const { statusBarHeight, height } = useHeaderHeight();

  // Beside the scrolling itself, so that the header keeps up however busy the app is.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const isPastOffset = contentOffset.y > scrollOffset;
    isScrolled.set(isPastOffset);
    scheduleOnRN(onTransparencyChange, !isPastOffset);
  });
  const headerHeight = useAnimatedStyle(() => ({
    height: withTiming(transparent && isScrolled.get() ? height - SHRINKS_BY : height),
  }));
  const background = useAnimatedStyle(() => {
    const isSolid = !transparent || isScrolled.get();
    // Android would press what cannot be seen, in place of the picture below it.
    return { opacity: withTiming(isSolid ? 1 : 0), pointerEvents: isSolid ? 'auto' : 'none' };
  });

  const scrollPage = useCallback((by: number) => {
    // Asked now: what is told of the scrolling may come later than the press that follows it.
    const offset = scroller.current?.getNativeScrollRef()?.scrollTop ?? 0;
    scroller.current?.scrollTo({ y: offset + by, animated: false });
  }, []);

  return (
    <View style={styles.page}>
      <Animated.View style={[styles.header, { paddingTop: statusBarHeight }, headerHeight]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: backgorundColor },
            transparent && SHADOWS.card,
            background,
          ]}
        />
        {content}
      </Animated.View>
      <Animated.ScrollView
        ref={scroller}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        // For browsers: whoever moves up by keys would come to what lies behind the header.
        style={{ scrollPaddingTop: height } as ViewStyle}
        contentContainerStyle={{ paddingTop: transparent ? 0 : height }}
        onScroll={onScroll}
      >
        <ScrollPage value={scrollPage}>{children}</ScrollPage>
      </Animated.ScrollView>
    </View>
  );
}

export default AnimatedHeaderPage;

function doNothing() {}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
