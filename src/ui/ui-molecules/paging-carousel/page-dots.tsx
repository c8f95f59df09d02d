import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { TOUCH_TARGET } from '@/ui-assets/spacing';

export type DotSizes = { dot: number; between: number };

type PageDotsProps = {
  count: number;
  current: number;
  sizes?: DotSizes;
  onGoTo: (page: number) => void;
};

const USUAL_SIZES: DotSizes = { dot: 8, between: 12 };
const ABOVE_DOTS = 24;

export function PageDots({ count, current, sizes = USUAL_SIZES, onGoTo }: PageDotsProps) {
  const row = useRef<ScrollViewInstance>(null);
  const [room, setRoom] = useState(0);
  const width = sizes.dot + sizes.between;
  // Where there are too many for the screen, the current one is kept in the middle.
  useEffect(() => {
    if (room > 0) row.current?.scrollTo({ x: (current + 0.5) * width - room / 2 });
  }, [current, width, room]);

  if (count < 2) return null;
  /** A finger finds a dot by more than what is drawn of it. */
  const around = (TOUCH_TARGET - sizes.dot) / 2;
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      accessibilityLabel="Sider"
      style={[styles.row, { marginTop: ABOVE_DOTS - around, marginBottom: -around }]}
      contentContainerStyle={styles.dots}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      {Array.from({ length: count }, (_, page) => (
        <PressArea
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={page}
          role="tab"
          aria-selected={page === current}
          aria-label={`${page + 1} af ${count}`}
          style={[styles.touchArea, { width }]}
          onPress={() => onGoTo(page)}
        >
          <View
            style={[
              styles.dot,
              { width: sizes.dot, height: sizes.dot },
              page === current && styles.currentDot,
            ]}
          />
        </PressArea>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  dots: { flexGrow: 1, justifyContent: 'center' },
  touchArea: { alignItems: 'center', justifyContent: 'center', height: TOUCH_TARGET },
  dot: { borderRadius: CORNERS.round, backgroundColor: '#060D4240' },
  currentDot: { backgroundColor: COLORS.content.primary },
});
