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
  const results = useStored(mobileSearchQuery.listResults$);
  const scope = useStored(mobileSearchQuery.scope$);
  if (isLoading) return <Loader shadow={false} width={96} height={56} style={styles.loader} />;
  // Without results the note above the list is near enough.
  if (!hasFailed || countListed(results, scope) === 0) return null;
  return (
    <View style={styles.note}>
      <SearchFailedNote />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', paddingVertical: SPACING.lg },
  note: { paddingTop: SPACING.xl, paddingHorizontal: LIST_MARGIN },
});
