import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture/picture';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { PagerArrows } from './pager-arrows';

type PicturePagerProps = {
  urls: readonly string[];
  width: number;
  height: number;
  index: number;
  onIndexChange: (index: number) => void;
  onPress?: () => void;
  onError?: (url: string) => void;
};

/** Pictures side by side, one at a time. */
export function PicturePager({ urls, width, height, index, onIndexChange, ...presses }: PicturePagerProps) {
  const list = useRef<FlatList<string>>(null);
  const size = { width, height };
  return (
    <View style={size}>
      <FlatList
        // A turned phone has pages of another width: the list starts anew, at the same picture.
        key={width}
        ref={list}
        horizontal
        pagingEnabled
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
          <Page url={item} label={`Billede ${position + 1} af ${urls.length}`} size={size} {...presses} />
        )}
      />
      <PagerArrows
        index={index}
        count={urls.length}
        onGoTo={(position) => list.current?.scrollToIndex({ index: position })}
      />
    </View>
  );
}

type PageProps = Pick<PicturePagerProps, 'onPress' | 'onError'> & {
  url: string;
  label: string;
  size: { width: number; height: number };
};

function Page({ url, label, size, onPress, onError }: PageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const content = (
    <>
      <Picture
        source={url}
        alt=""
        style={size}
        onLoad={() => setIsLoading(false)}
        onError={() => {
          setIsLoading(false);
          onError?.(url);
        }}
      />
      {isLoading && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
    </>
  );
  // A picture that leads nowhere is no button, not even a disabled one.
  return onPress ? (
    <PressArea aria-label={label} style={styles.page} onPress={onPress}>
      {content}
    </PressArea>
  ) : (
    <View accessible role="img" aria-label={label} style={styles.page}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.content.greys11 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
