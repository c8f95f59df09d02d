import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, use } from 'react';
import { StyleSheet } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { hasMapBesideList } from '@/services/mobile-search/scope-defaults';
import { useStored } from '@/state/use-stored';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { Behind } from '@/ui/ui-atoms/behind/behind';
import { INVISIBLE } from '@/ui/ui-atoms/behind/out-of-sight';
import { useDoubleTapGuard } from '@/ui/ui-atoms/press-area/double-tap-guard';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { FilterModal } from '../../filters/filter-modal';
import { PreviewResultsList } from '../other-lists/preview-results-list';
import { RentalResultsList } from '../other-lists/rental-results-list';
import { SoldResultsList } from '../other-lists/sold-results-list';
import { useWayBackToOnMarket } from '../other-lists/use-way-back-to-on-market';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { ResultsList } from '../results-list/results-list';
import { RESULTS_MAPS } from '../results-map/results-maps';
import { ResultsViewToggler } from '../results-view-toggler/results-view-toggler';
import { SearchHeader } from '../search-header/search-header';
import { chooseResultsViews } from './choose-results-views';
import { OnceDrawn } from './once-drawn';
import { useResultsPageView } from './use-results-page-view';
import { useWayBackToList } from './use-way-back-to-list';

const RESULTS_LISTS: { [scope in SearchFiltersScope]?: ComponentType<{ onBack: () => void }> } = {
  on_market: ResultsList,
  rent: RentalResultsList,
  sold: SoldResultsList,
  preview: PreviewResultsList,
};

/** What the present search finds, as a list or on the map. It stays open below the homes that it leads to. */
export function ResultsScreen() {
  const scope = useStored(mobileSearchQuery.scope$);
  const view = useStored(mobileSearchQuery.view$);
  const isMapDrawing = useStored(mobileSearchQuery.ui.isMapDrawing$);
  useResultsPageView(scope, view);
  const isOnScreen = use(IsOnScreen);
  const { isSideRoad, goBack } = useWayBackToOnMarket(scope);
  useFocusEffect(repeatVainSearch);

  const shown = chooseResultsViews(scope, view);
  useWayBackToList(shown);
  // The homes for sale keep their place behind those that come soon, as if these had a screen of their own.
  const listed: SearchFiltersScope[] = isSideRoad ? ['on_market', scope] : [scope];
  const ResultsMap = shown.map && RESULTS_MAPS[scope];
  const isDrawing = isMapDrawing && view === 'map';
  // A list beside the map must not move up and down for a drawing.
  const hasHeader = !isDrawing || shown.list;
  const headerGuard = useDoubleTapGuard(isDrawing);
  return (
    <Page.Container backgroundColor={COLORS.bg.page}>
      <Page.Header
        {...headerGuard}
        backgroundColor={COLORS.bg.page}
        collapsable={false}
        aria-hidden={isDrawing}
        pointerEvents={isDrawing ? 'none' : 'auto'}
        style={hasHeader && [styles.header, !ResultsMap && styles.headerOfList, isDrawing && INVISIBLE]}
      >
        {hasHeader && <SearchHeader />}
      </Page.Header>
      <Page.Content style={styles.content}>
        {/* The screen opens without waiting for its homes. Not by a deferred value, which the list does not bear. */}
        <OnceDrawn>
          {listed.map((kind) => {
            const List = RESULTS_LISTS[kind];
            return (
              List && (
                <IsOnScreen key={kind} value={isOnScreen && kind === scope}>
                  <Behind
                    isBehind={!shown.list || kind !== scope}
                    style={hasMapBesideList(kind) ? styles.column : undefined}
                  >
                    <List onBack={goBack} />
                  </Behind>
                </IsOnScreen>
              )
            );
          })}
          {ResultsMap && <ResultsMap />}
        </OnceDrawn>
        <ResultsViewToggler />
      </Page.Content>
      <FilterModal opener="other" />
    </Page.Container>
  );
}

/** Whoever comes back from the page of a lost connection, or to a list or map without homes, wants another try. */
function repeatVainSearch() {
  const { hasSearchFailed, isMapEmpty, listTotalHits, filters } = mobileSearchStore.value;
  const isEmpty = filters.view === 'map' ? isMapEmpty : listTotalHits[filters.scope] === 0;
  if (hasSearchFailed) mobileSearchService.searchAgain();
  else if (isEmpty) mobileSearchService.searchAnew();
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: LIST_MARGIN, paddingVertical: SPACING.xs },
  headerOfList: { alignSelf: 'center', width: LIST_WIDTH ?? '100%' },
  content: { flexDirection: 'row', justifyContent: 'center' },
  column: { width: LIST_WIDTH },
});
