import { StyleSheet, View } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { formatYearsPeriod } from '@/domain/shared-formatters/format-range';
import { interpolateResultsHeadline } from '@/domain/shared-utils/interpolate-results-headline';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { ResultsListSorting } from '../results-sorting/results-list-sorting';
import { LIST_MARGIN } from './list-width';
import { ResultListAvailablePreviews } from './result-list-available-previews';
import { SearchFailedNote } from './search-failed-note';

/** Stands above every list of results. */
export function ResultsListHeader() {
  return (
    <View style={styles.header}>
      <ResultListAvailablePreviews />
      <View>
        <Hits />
        <SoldYears />
      </View>
      <ResultsListSorting />
    </View>
  );
}

/** Follows every filter by itself, while its neighbours stay as they are. */
function Hits() {
  const filters = useStored(mobileSearchQuery.filters$);
  const totalHits = useStored(mobileSearchQuery.totalHits$) ?? 0;
  const isLoading = useStored(mobileSearchQuery.loading.results$);
  // The number of before is not that of the place that is named beside it.
  const isElsewhere = useStored(mobileSearchQuery.isListElsewhere$);
  const isPartial = useStored(mobileSearchQuery.isListPartial$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  if (hasFailed && !isLoading) return <SearchFailedNote />;
  return (
    <Heading level={1} aria-live="polite" style={styles.hits}>
      {isLoading || isElsewhere ? (
        'Søger..'
      ) : (
        <>
          <Text style={styles.count}>{formatNumber(totalHits)}</Text>
          {afterCount(filters, isPartial ? AROUND_HERE : undefined)}
        </>
      )}
    </Heading>
  );
}

/** The map of sold homes has only the last ones, unless people have chosen other years. */
function SoldYears() {
  const { scope, yearSoldFrom, yearSoldTo } = useStored(mobileSearchQuery.filters$);
  if (scope !== 'sold') return null;
  const years = yearSoldFrom || yearSoldTo ? formatYearsPeriod(yearSoldFrom, yearSoldTo) : 'i alle år';
  return <Text style={styles.years}>{`Solgt ${years}`}</Text>;
}

/** The list has no homes but those on the map beside it. */
const AROUND_HERE = 'her omkring';

function afterCount(filters: Partial<SearchFilters>, where?: string) {
  return interpolateResultsHeadline(0, filters, where).slice(1);
}

const styles = StyleSheet.create({
  header: {
    gap: SPACING.sm,
    paddingHorizontal: LIST_MARGIN,
    paddingTop: SPACING.xs,
    paddingBottom: SPACING.md,
  },
  hits: { ...TYPE.lead, color: COLORS.content.primary },
  count: { fontWeight: 'bold' },
  years: { ...TYPE.small, color: COLORS.content.secondary },
});
