import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ResultsListEmpty } from '@/ui/ui-molecules/results-list-empty/results-list-empty';
import { LIST_MARGIN } from './list-width';

/** Takes the place of a list without homes. What would end the list tells here how to find some. */
export function NothingFound({ Footer }: { Footer: ComponentType }) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ResultsListEmpty>
        <View style={styles.footer}>
          <Footer />
        </View>
      </ResultsListEmpty>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // As wide as at the end of a list.
  footer: { alignSelf: 'stretch', marginHorizontal: -LIST_MARGIN },
});
