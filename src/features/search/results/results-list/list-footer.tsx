import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { countListed } from '@/services/mobile-search/list-results';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { isRecordable } from '@/services/mobile-search/scope-defaults';
import { handleSaveSearch } from '@/services/save-search/handle-save-search';
import { isPresentSearchSaved$ } from '@/services/user-searches/present-search';
import { useStored } from '@/state/use-stored';
import { Text } from '@/ui/ui-atoms/text/text';
import { AdjustListSearchNudge } from '@/ui/ui-organisms/adjust-list-search-nudge/adjust-list-search-nudge';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { openFilters } from '../search-header/open-filters';
import { ListLoader } from './list-loader';
import { LIST_MARGIN } from './list-width';

/** Shows that more homes are on their way or, after the last one, how to find others. */
export function ListFooter() {
  const isLoading = useStored(mobileSearchQuery.loading.results$);
  const results = useStored(mobileSearchQuery.listResults$);
  const totalHits = useStored(mobileSearchQuery.listTotalHits$);
  const scope = useStored(mobileSearchQuery.scope$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  const view = useStored(mobileSearchQuery.view$);
  const mapResultsView = useStored(mobileSearchQuery.ui.mapResultsView$);
  const isSaved = useStored(isPresentSearchSaved$);
  const isMapDrawing = useStored(mobileSearchQuery.ui.isMapDrawing$);
  if (isLoading || hasFailed) return <ListLoader />;

  const count = countListed(results, scope);
  const isWhole = count === (totalHits[scope] ?? 0);
  // Beside a map with too many homes for pins, the list has the first of them only, and never gets more.
  const isBesideDots = view === 'map' && mapResultsView === 'tiles';
  if (!isWhole && isBesideDots) {
    return (
      <Text style={styles.more}>
        Du ser de første {formatNumber(count)} boliger. Zoom ind på kortet, eller brug filtre, for at se
        flere.
      </Text>
    );
  }
  if (!isWhole) return <ListLoader />;
  // The list beside a drawing stands still, while the search is that of the whole country.
  if (isMapDrawing) return null;
  return (
    <View style={styles.end}>
      <AdjustListSearchNudge
        onPressFilters={openFilters}
        onPressSaveSearch={isRecordable(scope) && !isSaved ? handleSaveSearch : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { paddingTop: SPACING.xl, paddingHorizontal: LIST_MARGIN },
  more: {
    ...TYPE.body,
    paddingTop: SPACING.xl,
    paddingHorizontal: LIST_MARGIN,
    color: COLORS.content.primary,
  },
});
