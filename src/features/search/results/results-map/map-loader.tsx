import { StyleSheet, View } from 'react-native';
import { merge } from 'rxjs';
import { useObservable } from '@/state/use-observable';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { SPACING } from '@/ui-assets/spacing';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';

/** Whichever changed last tells whether the map waits for homes. */
const isLoading$ = merge(mobileSearchQuery.loading.pins$, mobileSearchQuery.loading.results$);

export function MapLoader() {
  const [isLoading] = useObservable(isLoading$, false);
  return (
    isLoading && (
      <View pointerEvents="none" style={styles.place}>
        <Loader />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: SPACING.lg, alignSelf: 'center' },
});
