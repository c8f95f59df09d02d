import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { Page } from '@/legacy-ui/templates/page/page';
import { useObservable } from '@/state/use-observable';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { FilterModal } from '../../filters/filter-modal';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';
import { mobileSearchStore } from '../../mobile-search/mobile-search-store';
import { LIST_WIDTH } from '../results-list/list-width';
import { ResultsList } from '../results-list/results-list';
import { RESULTS_MAPS } from '../results-map/results-maps';
import { ResultsViewToggler } from '../results-view-toggler/results-view-toggler';
import { SearchHeader } from '../search-header/search-header';
import { OTHER_RESULTS_LISTS } from '../slots/other-results-lists';
import { chooseResultsViews } from './choose-results-views';
import { useResultsPageView } from './use-results-page-view';

const RESULTS_LISTS = { ...OTHER_RESULTS_LISTS, on_market: ResultsList };

/** What the present search finds, as a list or on the map. It stays open below the homes that it leads to. */
export function ResultsScreen() {
  const [scope] = useObservable(mobileSearchQuery.scope$);
  const [view] = useObservable(mobileSearchQuery.view$);
  const [isMapDrawing] = useObservable(mobileSearchQuery.ui.isMapDrawing$, false);
  useResultsPageView(scope, view);
  useFocusEffect(repeatFailedSearch);
  if (!scope || !view) return null;

  const shown = chooseResultsViews(scope, view, isTablet);
  const List = shown.list && RESULTS_LISTS[scope];
  const ResultsMap = shown.map && RESULTS_MAPS[scope];
  return (
    <Page.Container backgroundColor={COLORS.bg.page}>
      {!(isMapDrawing && view === 'map') && (
        <Page.Header backgroundColor={COLORS.bg.page} style={styles.header}>
          <SearchHeader />
        </Page.Header>
      )}
      <Page.Content style={styles.content}>
        {List && (
          <View style={styles.list}>
            <List />
          </View>
        )}
        {ResultsMap && <ResultsMap />}
        <ResultsViewToggler />
      </Page.Content>
      <FilterModal opener="other" />
    </Page.Container>
  );
}

/** Whoever comes back from the page of a lost connection has asked for another try already. */
function repeatFailedSearch() {
  if (mobileSearchStore.value.hasSearchFailed) mobileSearchService.searchAgain();
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SPACING.md, paddingVertical: SPACING.xs },
  content: { flexDirection: 'row', justifyContent: 'center' },
  list: LIST_WIDTH ? { width: LIST_WIDTH } : { flex: 1 },
});
