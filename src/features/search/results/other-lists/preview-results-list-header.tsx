import { StyleSheet } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LIST_MARGIN } from '../results-list/list-width';
import { ResultsListHeader } from '../results-list/results-list-header';

export function PreviewResultsListHeader() {
  const count = useStored(mobileSearchQuery.totalHits$) ?? 0;
  return (
    <>
      {count > 0 && (
        <Heading level={2} style={styles.title}>
          {count === 1 ? 'Denne bolig kommer snart til salg' : `Disse ${count} boliger kommer snart til salg`}
        </Heading>
      )}
      <ResultsListHeader />
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    ...TYPE.title,
    paddingHorizontal: LIST_MARGIN,
    paddingTop: SPACING.md,
    fontWeight: 'bold',
    color: COLORS.content.primary,
  },
});
