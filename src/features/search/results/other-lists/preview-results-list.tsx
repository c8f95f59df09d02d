import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { withFavorite } from '../results-list/list-items';
import { ListLoader } from '../results-list/list-loader';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { reportScroll } from '../results-list/report-scroll';
import { SearchResultsList } from '../results-list/search-results-list';
import { PreviewResultsListHeader } from './preview-results-list-header';
import { ReturnToOnMarket } from './return-to-on-market';

type PreviewItem = CasePreview & { favorite: boolean };

/** The homes that will be for sale soon, with the way back to those that are. */
export function PreviewResultsList() {
  const [results] = useObservable(mobileSearchQuery.listResults$);
  const [savedIDs] = useObservable(mobileFavoritesQuery.previewIDs$);
  const previews = results?.preview;
  const homes = useMemo(
    () =>
      previews?.map((home) =>
        withFavorite(home, mobileFavoritesService.isCasePreviewFavorite(savedIDs, home)),
      ),
    [previews, savedIDs],
  );
  return (
    <View style={styles.column}>
      <ReturnToOnMarket />
      <SearchResultsList
        homes={homes}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={PreviewResultsListHeader}
        ListFooterComponent={ListLoader}
        onScroll={reportScroll}
      />
    </View>
  );
}

const keyOf = ({ previewID }: PreviewItem) => previewID;
const renderItem = ({ item }: { item: PreviewItem }) => <ComingHome home={item} />;

const ComingHome = memo(function ComingHome({ home }: { home: PreviewItem }) {
  const { navigate } = useNavigation();
  return (
    <CasePreviewListCard
      casePreview={home}
      isFavorite={home.favorite}
      width={LIST_WIDTH}
      style={styles.card}
      onPress={(previewID) => navigate('PresentationPreviewAddress', { previewID })}
      onToggleFavorite={() => mobileFavoritesService.toggleCasePreview(home)}
    />
  );
});

const styles = StyleSheet.create({
  column: { flex: 1 },
  card: { paddingHorizontal: LIST_MARGIN },
});
