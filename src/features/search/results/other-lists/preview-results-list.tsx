import { StyleSheet, View } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { ListLoader } from '../results-list/list-loader';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { SearchResultsList } from '../results-list/search-results-list';
import { PreviewResultsListHeader } from './preview-results-list-header';
import { ReturnToOnMarket } from './return-to-on-market';

/** The homes that will be for sale soon, with the way back to those that are. */
export function PreviewResultsList({ onBack }: { onBack: () => void }) {
  const results = useStored(mobileSearchQuery.listResults$);
  return (
    <View style={styles.column}>
      <ReturnToOnMarket onPress={onBack} />
      <SearchResultsList
        scope="preview"
        homes={results.preview}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={PreviewResultsListHeader}
        ListFooterComponent={ListLoader}
      />
    </View>
  );
}

const keyOf = ({ previewID }: CasePreview) => previewID;

function renderItem({ item }: { item: CasePreview }) {
  return <HomeCard home={item} width={LIST_WIDTH} style={styles.card} />;
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  card: { paddingHorizontal: LIST_MARGIN },
});
