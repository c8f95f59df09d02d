import { type ReactElement, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

export type CardRowProps<Home> = {
  homes: readonly Home[];
  keyOf: (home: Home) => string;
  /** The share of the window that a card takes. */
  widthFactor?: number;
  /** Before the first card and after the last one. */
  sideRoom?: number;
  /** The card that comes first when the row appears. People can swipe back from there. */
  startIndex?: number;
  /** Another card has come first. */
  onSwipe?: (index: number) => void;
  renderCard: (home: Home, size: { width: number; imageHeight: number }) => ReactElement;
};

/** Cards side by side. The next one looks in, so that people know to go on. */
export function CardRow<Home>({
  homes,
  keyOf,
  widthFactor = 0.75,
  sideRoom = SPACING.lg,
  startIndex = 0,
  onSwipe,
  renderCard,
}: CardRowProps<Home>) {
  const width = useDimensions('window').width * widthFactor;
  const step = width + SPACING.md;
  const list = useRef<FlatList<Home>>(null);
  const [start] = useState(startIndex);
  /** Counted in cards, so that a turned tablet shows the same ones in their new size. */
  const place = useRef(start);
  useLayoutEffect(
    () => list.current?.scrollToOffset({ offset: place.current * step, animated: false }),
    [step],
  );
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
    // A row ends when its last card comes into sight, so that one never comes first. Where it was meant to, that still counts, or
    // each turn of the tablet would lead back a bit.
    if (isAtEnd && place.current * step > contentOffset.x) return;
    const before = Math.round(place.current);
    place.current = contentOffset.x / step;
    const now = Math.round(place.current);
    if (now !== before) onSwipe?.(now);
  };
  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={{ paddingHorizontal: sideRoom }}
      data={homes}
      keyExtractor={keyOf}
      getItemLayout={(_, index) => ({ length: step, offset: step * index, index })}
      initialScrollIndex={start}
      scrollEventThrottle={100}
      onScroll={follow}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => renderCard(item, { width, imageHeight: width / 2 })}
    />
  );
}

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  // In a column a list would take all the height there is.
  list: { flexGrow: 0, backgroundColor: COLORS.white },
  gap: { width: SPACING.md },
});
