import { type ReactElement, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type DotSizes, PageDots } from './page-dots';

/** The page in front is drawn at this scale, its neighbours smaller still and so much nearer than side by side. */
type Parallax = { scale: number; offset: number };

type PagingCarouselProps<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** Of a page, which is also that of the carousel. */
  width: number;
  height: number;
  parallax?: Parallax;
  dotSizes?: DotSizes;
  onPageChange?: (page: number, before: number) => void;
  renderPage: (item: Item) => ReactElement;
};

/** Shows one item at a time. A swipe or a tap on its dot leads to another. */
export function PagingCarousel<Item>({
  items,
  keyOf,
  width,
  height,
  parallax,
  dotSizes,
  onPageChange,
  renderPage,
}: PagingCarouselProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const [page, setPage] = useState(0);
  const animated = !useReducedMotion();
  /** The position as a fraction of pages. */
  const progress = useSharedValue(0);
  const changePage = (now: number, before: number) => {
    setPage(now);
    onPageChange?.(now, before);
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const before = Math.round(progress.get());
    progress.set(contentOffset.x / width);
    const now = Math.round(progress.get());
    if (now !== before) scheduleOnRN(changePage, now, before);
  });
  return (
    <View>
      <Animated.FlatList
        // A turned phone has pages of another width: the list starts anew, at the same page.
        key={width}
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={{ width, height, flexGrow: 0 }}
        data={items}
        keyExtractor={keyOf}
        getItemLayout={(_, position) => ({ length: width, offset: width * position, index: position })}
        initialScrollIndex={page}
        initialNumToRender={1}
        windowSize={3}
        scrollEventThrottle={16}
        onScroll={onScroll}
        renderItem={({ item, index }) => (
          <Page position={index} progress={progress} parallax={parallax} width={width} height={height}>
            {renderPage(item)}
          </Page>
        )}
      />
      <PageDots
        count={items.length}
        current={page}
        sizes={dotSizes}
        onGoTo={(position) => list.current?.scrollToIndex({ index: position, animated })}
      />
    </View>
  );
}

type PageProps = Pick<PagingCarouselProps<never>, 'width' | 'height' | 'parallax'> & {
  position: number;
  progress: SharedValue<number>;
  children: ReactElement;
};

function Page({ position, progress, parallax, width, height, children }: PageProps) {
  const style = useAnimatedStyle(() => {
    if (!parallax) return {};
    const { scale, offset } = parallax;
    const distance = position - progress.get();
    return {
      transform: [
        { translateX: -distance * offset },
        { scale: interpolate(Math.min(Math.abs(distance), 1), [0, 1], [scale, scale * scale]) },
      ],
    };
  });
  return <Animated.View style={[styles.page, { width, height }, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
