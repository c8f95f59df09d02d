import { StyleSheet, View } from 'react-native';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { SPACING } from '@/ui-assets/spacing';

/** Turns the pages of saved homes, where there are several. */
export function Pagination() {
  const { page, perPage } = useStored(mobileFavoritesQuery.filters$);
  const totalHits = useStored(mobileFavoritesQuery.totalHits$);
  const hasNext = totalHits > page * perPage;
  if (page === 1 && !hasNext) return null;
  return (
    <View style={styles.row}>
      {page > 1 ? (
        <ArrowButton direction="left" onPress={() => mobileFavoritesService.prevPage()}>
          Forrige side
        </ArrowButton>
      ) : (
        <View />
      )}
      {hasNext && <ArrowButton onPress={() => mobileFavoritesService.nextPage()}>Næste side</ArrowButton>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: SPACING.xl },
});
