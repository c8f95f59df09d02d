import { useEffect, useRef } from 'react';
import { FlatList, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { PagerArrows } from './pager-arrows';
import { PicturePage, type PicturePageProps } from './picture-page';

type PicturePagerProps = Pick<
  PicturePageProps,
  'fit' | 'canBeEnlarged' | 'onPress' | 'onLoad' | 'onError'
> & {
  urls: readonly string[];
  width: number;
  height: number;
  index: number;
  onIndexChange: (index: number) => void;
  /** A finger does something else with the picture than turn to the next. */
  isHeld?: boolean;
};

/** Pictures side by side, one at a time. */
export function PicturePager({
  urls,
  width,
  height,
  index,
  onIndexChange,
  isHeld = false,
  ...pageProps
}: PicturePagerProps) {
  const list = useRef<FlatList<string>>(null);
  const size = { width, height };
  const animated = !useReducedMotion();
  // Two fingers may have begun to turn to the next picture before they held this one.
  useEffect(() => {
    if (isHeld) list.current?.scrollToIndex({ index, animated: false });
  }, [isHeld, index]);
  return (
    <View style={[size, NOT_THE_PAGE]}>
      <FlatList
        // A turned phone has pages of another width: the list starts anew, at the same picture.
        key={width}
        ref={list}
        horizontal
        // Keys reach the pictures where they can be pressed, and else the row of them.
        tabIndex={pageProps.onPress ? undefined : 0}
        pagingEnabled
        scrollEnabled={!isHeld}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={urls}
        keyExtractor={(url, position) => `${position} ${url}`}
        getItemLayout={(_, position) => ({ length: width, offset: width * position, index: position })}
        initialScrollIndex={index}
        initialNumToRender={1}
        windowSize={3}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => {
          const position = Math.round(nativeEvent.contentOffset.x / width);
          if (position !== index && position in urls) onIndexChange(position);
        }}
        renderItem={({ item, index: position }) => (
          <PicturePage
            url={item}
            label={`Billede ${position + 1} af ${urls.length}`}
            size={size}
            isShown={position === index}
            {...pageProps}
          />
        )}
      />
      <PagerArrows
        index={index}
        count={urls.length}
        onGoTo={(position) => list.current?.scrollToIndex({ index: position, animated })}
      />
    </View>
  );
}

/** Two fingers that want to see a picture larger would enlarge all that a browser shows. */
const NOT_THE_PAGE = { touchAction: 'pan-x pan-y' } as ViewStyle;
