import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { RentalSearchIntroduction } from '@/ui/ui-molecules/rental-search-introduction/rental-search-introduction';
import { SoldSearchIntroduction } from '@/ui/ui-molecules/sold-search-introduction/sold-search-introduction';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { HomeSearch } from '../home-search/home-search';
import '../home-service';
import { InfoCards } from '../info-cards/info-cards';
import { PredefinedSearches } from '../quick-start/predefined-searches';
import { SearchesSummary } from '../searches-summary/searches-summary';
import { SplitViewSearchFilters } from '../split-view-search-filters/split-view-search-filters';
import { Street } from './street';
import { UnseenResults } from './unseen-results';

/** Where every search starts. */
export function HomeScreen() {
  const scroller = useRef<ScrollViewInstance>(null);
  const scope = useStored(mobileSearchQuery.scope$);
  const { showSplitView } = useDeviceInfo();
  useScrollToTop(scroller);
  return (
    <Page.Container splitView={showSplitView}>
      <Page.Header
        style={[styles.header, showSplitView && styles.half]}
        safeAreaStyle={showSplitView && styles.half}
      >
        <HomeSearch />
        <SplitViewSearchFilters />
      </Page.Header>
      <Page.Content splitView={showSplitView} scroll scroller={scroller} style={styles.content}>
        <View style={styles.column}>{CONTENT[scope]}</View>
        {scope === 'on_market' && <Street />}
      </Page.Content>
      <UnseenResults />
    </Page.Container>
  );
}

const CONTENT: { [scope in SearchFiltersScope]?: React.ReactNode } = {
  on_market: (
    <>
      <PredefinedSearches scope="on_market" />
      <SearchesSummary />
      <InfoCards />
    </>
  ),
  rent: (
    <>
      <PredefinedSearches scope="rent" />
      <SearchesSummary />
      <RentalSearchIntroduction />
    </>
  ),
  sold: <SoldSearchIntroduction />,
};

const COLUMN = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: 600,
  paddingVertical: SPACING.lg,
  paddingHorizontal: SPACING.md,
} as const;

const styles = StyleSheet.create({
  header: COLUMN,
  // As high as the screen too, so that the filters scroll and the button below them stays in sight.
  half: { flex: 1 },
  content: { backgroundColor: COLORS.white },
  column: { ...COLUMN, flexGrow: 1, gap: SPACING.xl },
});
