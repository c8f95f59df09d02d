import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { filter } from 'rxjs';
import { countListed } from '@/services/mobile-search/list-results';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { useObservable } from '@/state/use-observable';
import { ResultsListEmpty } from '@/ui/ui-molecules/results-list-empty/results-list-empty';
import { SPACING } from '@/ui-assets/spacing';
import { useNothingHere } from '../nothing-here';
import { LIST_MARGIN } from './list-width';
import { ResultListAvailablePreviews } from './result-list-available-previews';

/** This page stays for a moment when there are homes again, and then says what it said before. */
const isPartial$ = mobileSearchQuery.isListPartial$.pipe(
  filter(() => {
    const { listResults, filters } = mobileSearchStore.value;
    return countListed(listResults, filters.scope) === 0;
  }),
);

/** Takes the place of a list without homes. What would end the list tells here how to find some. */
export function NothingFound({ Footer }: { Footer: ComponentType }) {
  const [isPartial] = useObservable(isPartial$, mobileSearchStore.value.isListPartial);
  const nothingHere = useNothingHere();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ResultsListEmpty {...(isPartial && nothingHere)}>
        <ResultListAvailablePreviews style={styles.coming} />
        <View style={styles.footer}>
          <Footer />
        </View>
      </ResultsListEmpty>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  coming: { alignSelf: 'stretch', marginTop: SPACING.md },
  // As wide as at the end of a list.
  footer: { alignSelf: 'stretch', marginHorizontal: -LIST_MARGIN },
});
