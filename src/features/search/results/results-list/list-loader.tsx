import { StyleSheet, View } from 'react-native';
import { countListed } from '@/services/mobile-search/list-results';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { SPACING } from '@/ui-assets/spacing';
import { LIST_MARGIN } from './list-width';
import { SearchFailedNote } from './search-failed-note';

/** Ends a list of which more is on its way, or could not be had. */
export function ListLoader() {
  const isLoading = useStored(mobileSearchQuery.loading.results$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  const hasMore = useStored(mobileSearchQuery.hasMoreResults$);
  const results = useStored(mobileSearchQuery.listResults$);
  const scope = useStored(mobileSearchQuery.scope$);
  // Without results the note above the list is near enough.
  const isNoteNeeded = hasFailed && countListed(results, scope) > 0;
  if (!isLoading && !isNoteNeeded && !hasMore[scope]) return null;
  return (
    <View style={styles.end}>
      {isLoading && <Loader shadow={false} width={96} height={LOADER_HEIGHT} style={styles.loader} />}
      {!isLoading && isNoteNeeded && <SearchFailedNote />}
    </View>
  );
}

const LOADER_HEIGHT = 56;

const styles = StyleSheet.create({
  // As high whatever it tells. What grows at the end of a list begins behind the button that hovers there.
  end: {
    justifyContent: 'center',
    minHeight: LOADER_HEIGHT + 2 * SPACING.lg,
    paddingHorizontal: LIST_MARGIN,
  },
  loader: { alignSelf: 'center' },
});
