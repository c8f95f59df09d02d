import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { shuffleList } from '@/domain/shared-utils/shuffle-list';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { HomeInformationCard } from '@/ui/ui-molecules/home-information-card/home-information-card';
import { PagerArrows } from '@/ui/ui-molecules/picture-pager/pager-arrows';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { useInfoCardList } from './use-info-card-list';

/** Tips to leaf through, in another order each time. Whoever signs in meanwhile finds the same order. */
export function InfoCards() {
  const { listCards } = useInfoCardList();
  const [order] = useState(() => shuffleList([...listCards.keys()]));
  const cards = order.flatMap((index) => listCards[index] ?? []);
  const pager = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  const animated = !useReducedMotion();

  return (
    <View
      style={[styles.column, width === 0 && styles.unmeasured]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View>
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => {
            if (width > 0) setPage(Math.round(nativeEvent.contentOffset.x / width));
          }}
        >
          {cards.map(({ id, ...card }, index) => (
            <View key={order[index]} style={[styles.page, { width }]}>
              <HomeInformationCard {...card} />
            </View>
          ))}
        </ScrollView>
        <View style={styles.arrows}>
          <PagerArrows
            index={page}
            count={cards.length}
            onGoTo={(index) => pager.current?.scrollTo({ x: index * width, animated })}
          />
        </View>
      </View>
      <View aria-hidden style={styles.dots}>
        {cards.map(({ id }, index) => (
          <View key={id} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The cards end where the rest of the page does, and one on its way out goes on to the edge.
  column: { gap: isTablet ? 80 : 40, marginHorizontal: -SPACING.lg },
  // The cards would be as narrow as their longest word.
  unmeasured: { opacity: 0 },
  page: { paddingHorizontal: SPACING.lg },
  arrows: { ...StyleSheet.absoluteFill, marginHorizontal: SPACING.xs, pointerEvents: 'box-none' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.md },
  dot: { width: 8, height: 8, borderRadius: CORNERS.round, backgroundColor: 'rgba(6, 13, 66, 0.25)' },
  current: { backgroundColor: COLORS.content.primary },
});
