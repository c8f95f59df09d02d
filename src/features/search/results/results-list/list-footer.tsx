import { StyleSheet, View } from 'react-native';
import { countListed } from '@/services/mobile-search/list-results';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { isRecordable } from '@/services/mobile-search/scope-defaults';
import { handleSaveSearch } from '@/services/save-search/handle-save-search';
import { useStored } from '@/state/use-stored';
import { AdjustListSearchNudge } from '@/ui/ui-organisms/adjust-list-search-nudge/adjust-list-search-nudge';
import { SPACING } from '@/ui-assets/spacing';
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
  if (isLoading || hasFailed) return <ListLoader />;

  const isWhole = countListed(results, scope) === (totalHits[scope] ?? 0);
  if (!isWhole) return null;
  return (
    <View style={styles.end}>
      <AdjustListSearchNudge
        onPressFilters={openFilters}
        onPressSaveSearch={isRecordable(scope) ? handleSaveSearch : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { paddingTop: SPACING.xl, paddingHorizontal: LIST_MARGIN },
});
