import { StyleSheet, View } from 'react-native';
import { merge } from 'rxjs';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useNothingAnywhere, useNothingHere } from '../nothing-here';
import { SearchFailedNote } from '../results-list/search-failed-note';

/** Whichever changed last tells whether the map waits for homes. */
const isLoading$ = merge(mobileSearchQuery.loading.pins$, mobileSearchQuery.loading.results$);

/** Tells that homes are on their way to the map, that they could not be had or that there are none. */
export function MapLoader() {
  const isLoading = useStored(isLoading$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  const isEmpty = useStored(mobileSearchQuery.isMapEmpty$);
  const isPartial = useStored(mobileSearchQuery.isMapPartial$);
  const chosenIds = useStored(mobileSearchQuery.selectedMapPinIds$);
  const nothingHere = useNothingHere();
  const nothingAnywhere = useNothingAnywhere();
  if (isLoading) {
    return (
      <View pointerEvents="none" style={styles.loader}>
        <Loader />
      </View>
    );
  }
  if (!hasFailed && !isEmpty) return null;
  const { title, text, wayBack } = isPartial ? nothingHere : nothingAnywhere;
  return (
    <View
      // A finger that begins here moves the map, too.
      pointerEvents="box-none"
      style={[styles.note, chosenIds.length > 0 ? styles.aboveChosenHomes : styles.aboveListButton]}
    >
      {hasFailed ? (
        <SearchFailedNote />
      ) : (
        <>
          <Text aria-live="polite" style={[styles.text, styles.passed]}>
            {`${title}.\n${text}`}
          </Text>
          {wayBack && (
            <PressArea style={styles.back} onPress={() => mobileSearchService.showArea()}>
              <Text style={[styles.text, styles.backText]}>{wayBack}</Text>
            </PressArea>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { position: 'absolute', top: SPACING.lg, alignSelf: 'center' },
  note: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  // At the top, the open menu would lie over it.
  aboveListButton: { bottom: 96 },
  // Their panel takes the lower half, and what else stands at the top is no higher than a button.
  aboveChosenHomes: { top: SPACING.lg + TOUCH_TARGET + SPACING.xs },
  text: { ...TYPE.lead, textAlign: 'center', color: COLORS.content.primary },
  passed: { pointerEvents: 'none' },
  back: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  backText: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
