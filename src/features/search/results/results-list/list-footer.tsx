import { StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { useObservable } from '@/state/use-observable';
import { AdjustListSearchNudge } from '@/ui/ui-organisms/adjust-list-search-nudge/adjust-list-search-nudge';
import { SPACING } from '@/ui-assets/spacing';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';
import type { ListResults } from '../../mobile-search/mobile-search-state';
import { handleSaveSearch } from '../save-search/handle-save-search';
import { useOpenFilters } from '../search-header/use-open-filters';
import { saveSearchSheet } from '../slots/save-search-sheet';
import { ListLoader } from './list-loader';
import { SearchFailedNote } from './search-failed-note';

/** Shows that more homes are on their way or, after the last one, how to find others. */
export function ListFooter() {
  const openFilters = useOpenFilters();
  const [isLoading] = useObservable(mobileSearchQuery.loading.results$, true);
  const [results] = useObservable(mobileSearchQuery.listResults$);
  const [totalHits] = useObservable(mobileSearchQuery.listTotalHits$);
  const [scope] = useObservable(mobileSearchQuery.scope$);
  const [hasFailed] = useObservable(mobileSearchQuery.hasSearchFailed$, false);
  if (isLoading) return <ListLoader />;
  const count = countResults(results, scope);
  // Without results the note above the list is near enough.
  if (hasFailed && count > 0) {
    return (
      <View style={styles.end}>
        <SearchFailedNote />
      </View>
    );
  }

  const isWhole = count === (scope ? (totalHits?.[scope] ?? 0) : 0);
  if (!isWhole || !openFilters) return null;
  const canBeSaved = !!saveSearchSheet && (scope === 'on_market' || scope === 'rent');
  return (
    <View style={styles.end}>
      <AdjustListSearchNudge
        onPressFilters={openFilters}
        onPressSaveSearch={canBeSaved ? handleSaveSearch : undefined}
      />
    </View>
  );
}

/** As the search found them, also those that a list leaves out. */
function countResults(results: ListResults = {}, scope?: SearchFiltersScope) {
  const lists: { [scope in SearchFiltersScope]?: readonly unknown[] } = results;
  return (scope && lists[scope]?.length) ?? 0;
}

const styles = StyleSheet.create({
  end: { paddingTop: SPACING.xl, paddingHorizontal: SPACING.md },
});
