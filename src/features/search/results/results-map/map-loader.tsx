import { StyleSheet, View } from 'react-native';
import { merge } from 'rxjs';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { SearchFailedNote } from '../results-list/search-failed-note';

/** Whichever changed last tells whether the map waits for homes. */
const isLoading$ = merge(mobileSearchQuery.loading.pins$, mobileSearchQuery.loading.results$);

/** Tells that homes are on their way to the map, or that they could not be had. */
export function MapLoader() {
  const isLoading = useStored(isLoading$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  if (isLoading) {
    return (
      <View pointerEvents="none" style={styles.loader}>
        <Loader />
      </View>
    );
  }
  return (
    hasFailed && (
      <View style={styles.note}>
        <SearchFailedNote />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  loader: { position: 'absolute', top: SPACING.lg, alignSelf: 'center' },
  note: {
    position: 'absolute',
    // Above the button that leads to the list. At the top, the open menu would lie over it.
    bottom: 96,
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
});
