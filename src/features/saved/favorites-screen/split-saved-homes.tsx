import { useScrollToTop } from '@react-navigation/native';
import { Fragment, useEffect, useMemo, useRef } from 'react';
import { type LayoutRectangle, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import type { Home } from '@/ui/connected/home-card/open-home';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { CardRow } from '@/ui/ui-organisms/card-row/card-row';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { Pagination } from './pagination';
import { type SavedHomes, type SavedSection, toSavedSections } from './saved-sections';
import { useLookedAtRow } from './use-looked-at-row';

type SplitSavedHomesProps = {
  homes: SavedHomes;
  /** The home at which the rows begin. */
  startAt?: string;
  /** People have come to another home. */
  onLook: (id: string) => void;
  onPressHome: (home: Home) => void;
};

const SHARE_OF_WINDOW = 0.25;

/** On a wide tablet, each kind of saved home has a row of its own. */
export function SplitSavedHomes({ homes, startAt, onLook, onPressHome }: SplitSavedHomesProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const sections = useMemo(() => toSavedSections(homes), [homes]);
  const { page } = useStored(mobileFavoritesQuery.filters$);
  const { onRowLayout, onSwipe, onScroll } = useLookedAtRow({ scroller, sections, startAt, onLook });
  useScrollToTop(scroller);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top, whoever has turned it
  useEffect(() => {
    if (!startAt) scroller.current?.scrollTo({ y: 0, animated: true });
  }, [page]);
  return (
    <ScrollView
      ref={scroller}
      style={styles.page}
      contentContainerStyle={styles.content}
      scrollEventThrottle={100}
      onScroll={onScroll}
    >
      {/* The rows of another page begin with their first homes. */}
      <Fragment key={page}>
        {sections.map((section) => (
          <Row
            key={section.title}
            section={section}
            startAt={startAt}
            onLayout={(layout) => onRowLayout(section, layout)}
            onSwipe={(firstHome) => onSwipe(section, firstHome)}
            onPressHome={onPressHome}
          />
        ))}
      </Fragment>
      <View style={styles.atMargin}>
        <Pagination />
      </View>
    </ScrollView>
  );
}

type RowProps = Pick<SplitSavedHomesProps, 'startAt' | 'onPressHome'> & {
  section: SavedSection;
  onLayout: (layout: LayoutRectangle) => void;
  onSwipe: (firstHome: string) => void;
};

function Row({ section: { title, rows }, startAt, onLayout, onSwipe, onPressHome }: RowProps) {
  return (
    <View style={styles.row} onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}>
      <Heading level={2} style={[styles.title, styles.atMargin]}>
        {title}
      </Heading>
      <FailAlone of={rows}>
        <CardRow
          homes={rows}
          keyOf={({ id }) => id}
          widthFactor={SHARE_OF_WINDOW}
          startIndex={Math.max(
            0,
            rows.findIndex(({ id }) => id === startAt),
          )}
          onSwipe={(index) => rows[index] && onSwipe(rows[index].id)}
          renderCard={({ home }, size) => <HomeCard {...size} home={home} onPress={onPressHome} />}
        />
      </FailAlone>
    </View>
  );
}

const styles = StyleSheet.create({
  // As the rows of cards are.
  page: { backgroundColor: COLORS.white },
  content: { gap: SPACING.xl, paddingTop: SPACING.xl, paddingBottom: 90 },
  /** Where the first card of each row stands. The cards themselves go on to the edge of the window. */
  atMargin: { paddingHorizontal: SPACING.lg },
  row: { gap: SPACING.md },
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
});
