import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { useFavoritesAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-favorites-analytics';
import { openSavedAddress, openSavedCase, openSavedPreview } from '@/foundation/open-saved-home';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { AddressesHorizontalList } from '@/ui/ui-organisms/addresses-horizontal-list/addresses-horizontal-list';
import { CasePreviewsHorizontalList } from '@/ui/ui-organisms/case-previews-horizontal-list/case-previews-horizontal-list';
import { CasesHorizontalList } from '@/ui/ui-organisms/cases-horizontal-list/cases-horizontal-list';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { Pagination } from './pagination';
import { type SavedHomes, splitCases } from './saved-sections';

const SHARE_OF_WINDOW = 0.25;
const always = () => true;

/** On a wide tablet, each kind of saved home has a row of its own. */
export function SplitSavedHomes({ homes: { onMarket, offMarket, previews } }: { homes: SavedHomes }) {
  const scroller = useRef<ScrollViewInstance>(null);
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const { trackViewFavorite } = useFavoritesAnalytics();
  const { forSale, forRent } = splitCases(onMarket);
  const openingFrom =
    <Home,>(open: (home: Home) => void) =>
    (home: Home) => {
      trackViewFavorite();
      open(home);
    };
  const cases = {
    caseCardWidthFactor: SHARE_OF_WINDOW,
    isCaseFavorite: always,
    onCasePress: openingFrom(openSavedCase),
    onToggleFavorite: (home: Parameters<typeof openSavedCase>[0]) =>
      mobileFavoritesService.toggleCase(onMarket.find(({ caseID }) => caseID === home.caseID)),
  };
  return (
    <ScrollView ref={scroller} style={styles.page} contentContainerStyle={styles.content}>
      <Row title="Til salg">
        <CasesHorizontalList
          {...cases}
          scope="on_market"
          caseEntities={forSale.map((home) => createCase(home))}
          onCalcMortgage={handleOpenCalcMortgage}
        />
      </Row>
      <Row title="Til leje">
        <CasesHorizontalList {...cases} scope="rent" caseEntities={forRent.map((home) => createCase(home))} />
      </Row>
      <Row title="Solgte boliger">
        <AddressesHorizontalList
          addresses={offMarket.map((home) => createAddress({ ...home, cases: undefined }))}
          addressCardWidthFactor={SHARE_OF_WINDOW}
          isAddressFavorite={always}
          onAddressPress={openingFrom(openSavedAddress)}
          onToggleFavorite={(address) => mobileFavoritesService.toggleAddress(address)}
        />
      </Row>
      <Row title="Kommer snart">
        <CasePreviewsHorizontalList
          casePreviews={previews}
          previewCardWidthFactor={SHARE_OF_WINDOW}
          isCasePreviewFavorite={always}
          onCasePreviewPress={openingFrom(openSavedPreview)}
          onToggleFavorite={(preview) => mobileFavoritesService.toggleCasePreview(preview)}
        />
      </Row>
      <View style={styles.atMargin}>
        <Pagination onPageChange={() => scroller.current?.scrollTo({ y: 0, animated: true })} />
      </View>
    </ScrollView>
  );
}

function Row({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Heading level={2} style={[styles.title, styles.atMargin]}>
        {title}
      </Heading>
      <FailAlone of={children}>{children}</FailAlone>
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
