import { StyleSheet, View } from 'react-native';
import { merge } from 'rxjs';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { SearchFailedNote } from '../results-list/search-failed-note';

/** Whichever changed last tells whether the map waits for homes. */
const isLoading$ = merge(mobileSearchQuery.loading.pins$, mobileSearchQuery.loading.results$);

/** Tells that homes are on their way to the map, that they could not be had or that there are none. */
export function MapLoader() {
  const isLoading = useStored(isLoading$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  const isEmpty = useStored(mobileSearchQuery.isMapEmpty$);
  if (isLoading) {
    return (
      <View pointerEvents="none" style={styles.loader}>
        <Loader />
      </View>
    );
  }
  if (!hasFailed && !isEmpty) return null;
  return (
    <View pointerEvents={hasFailed ? 'auto' : 'none'} style={styles.note}>
      {hasFailed ? (
        <SearchFailedNote />
      ) : (
        <Text aria-live="polite" style={styles.text}>
          {'Ingen boliger her.\nZoom ud, eller ændr dine filtre.'}
        </Text>
      )}
    </View>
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
  text: { ...TYPE.lead, textAlign: 'center', color: COLORS.content.primary },
});
