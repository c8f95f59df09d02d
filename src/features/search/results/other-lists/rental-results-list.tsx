import { StyleSheet, View } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { SPACING } from '@/ui-assets/spacing';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { reportScroll } from '../results-list/report-scroll';
import { SearchResultsList } from '../results-list/search-results-list';

export function RentalResultsList() {
  const filters = useStored(mobileSearchQuery.filters$);
  const results = useStored(mobileSearchQuery.listResults$);
  return (
    <SearchResultsList
      scope="rent"
      // Another search begins at the top; a longer or otherwise sorted list stays in place.
      listKey={JSON.stringify({ ...filters, view: '', perPage: '', sortBy: '', sortAscending: '' })}
      homes={results.rent}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      onScroll={reportScroll}
    />
  );
}

const keyOf = ({ caseID }: CaseModel) => caseID;

function renderItem({ item }: { item: CaseModel }) {
  return <HomeCard home={item} width={LIST_WIDTH} style={styles.card} />;
}

function Separator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: LIST_MARGIN },
  separator: { height: SPACING.lg },
});
