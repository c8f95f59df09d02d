import { useScrollToTop } from '@react-navigation/native';
import { Fragment, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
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
import { openSavedHome } from './open-saved-home';
import { Pagination } from './pagination';
import { type SavedHomes, splitCases } from './saved-sections';

const SHARE_OF_WINDOW = 0.25;

/** On a wide tablet, each kind of saved home has a row of its own. */
export function SplitSavedHomes({ homes: { onMarket, offMarket, previews } }: { homes: SavedHomes }) {
  const scroller = useRef<ScrollViewInstance>(null);
  const { forSale, forRent } = splitCases(onMarket);
  const { page } = useStored(mobileFavoritesQuery.filters$);
  useScrollToTop(scroller);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top, whoever has turned it
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: true }), [page]);
  return (
    <ScrollView ref={scroller} style={styles.page} contentContainerStyle={styles.content}>
      {/* The rows of another page begin with their first homes. */}
      <Fragment key={page}>
        <Row title="Til salg" homes={forSale} keyOf={({ caseID }) => caseID} />
        <Row title="Til leje" homes={forRent} keyOf={({ caseID }) => caseID} />
        <Row title="Solgte boliger" homes={offMarket} keyOf={({ addressID }) => addressID} />
        <Row title="Kommer snart" homes={previews} keyOf={({ previewID }) => previewID} />
      </Fragment>
      <View style={styles.atMargin}>
        <Pagination />
      </View>
    </ScrollView>
  );
}

type RowProps<Kind> = { title: string; homes: readonly Kind[]; keyOf: (home: Kind) => string };

function Row<Kind extends Home>({ title, homes, keyOf }: RowProps<Kind>) {
  return (
    <View style={styles.row}>
      <Heading level={2} style={[styles.title, styles.atMargin]}>
        {title}
      </Heading>
      <FailAlone of={homes}>
        <CardRow
          homes={homes}
          keyOf={keyOf}
          widthFactor={SHARE_OF_WINDOW}
          renderCard={(home, size) => <HomeCard {...size} home={home} onPress={openSavedHome} />}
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
