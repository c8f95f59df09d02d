import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { ShowHitsButton } from '@/ui/ui-organisms/filtering-modal/filtering-modal';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useNothingHere } from '../results/nothing-here';

/** Follows the number of homes by itself, while the filters beside it stay as they are. */
export function ShowResults({ onPress }: { onPress: () => void }) {
  const hits = useStored(mobileSearchQuery.totalHits$) ?? 0;
  const isPlaceSought = useIsPlaceSought();
  const press = useAsSoonAs(!isPlaceSought, onPress);
  const isLoading = useStored(mobileSearchQuery.loading.results$) || isPlaceSought;
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  const isMap = useStored(mobileSearchQuery.view$) === 'map';
  const isMapPartial = useStored(mobileSearchQuery.isMapPartial$);
  const nothingHere = useNothingHere();
  const nothing =
    isMap && isMapPartial
      ? `${nothingHere.title}. ${nothingHere.text}`
      : 'Ingen boliger passer til dine valg';
  const trouble = !isLoading && (hasFailed ? 'Vi kunne ikke tælle boligerne' : hits === 0 && nothing);
  return (
    <View aria-live="polite" style={styles.action}>
      {trouble && <Text style={styles.trouble}>{trouble}</Text>}
      {hasFailed && !isLoading ? (
        <Button variant="secondary" onPress={() => mobileSearchService.searchAgain()}>
          Prøv igen
        </Button>
      ) : (
        <ShowHitsButton hits={hits} loadingResults={isLoading} onSearch={press} />
      )}
    </View>
  );
}

/** Whether a typed text may still turn out to be a place, whose homes are then the ones to filter. */
function useIsPlaceSought() {
  const query = useStored(mobileSearchQuery.query$);
  const scope = useStored(mobileSearchQuery.scope$);
  const last = useStored(mobileSearchQuery.lastSuggested$);
  return query !== '' && (last.text !== query || last.scope !== scope);
}

/** Gives what does it as soon as that is possible, unless people have closed the filters by then. */
function useAsSoonAs(isPossible: boolean, act: () => void) {
  const [isWanted, setIsWanted] = useState(false);
  const actNow = useEffectEvent(() => {
    setIsWanted(false);
    if (mobileSearchStore.value.ui.showFilters) act();
  });
  useEffect(() => {
    if (isWanted && isPossible) actNow();
  }, [isWanted, isPossible]);
  return () => setIsWanted(true);
}

const styles = StyleSheet.create({
  action: { gap: SPACING.xs },
  trouble: { ...TYPE.small, textAlign: 'center', color: COLORS.content.secondary },
});
