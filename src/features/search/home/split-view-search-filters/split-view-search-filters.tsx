import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { Button } from '@/ui/ui-atoms/button/button';
import { Divider } from '@/ui/ui-atoms/divider/divider';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import { FilterOption } from '@/ui/ui-molecules/filter-option/filter-option';
import { SPACING } from '@/ui-assets/spacing';
import { AddressTypes } from '../../filters/address-types';
import { PriceFilter } from '../../filters/price-filter';
import { useHitCount } from '../../filters/use-hit-count';

/** Where there is room for two columns, the first filters stand on the start page. */
export function SplitViewSearchFilters() {
  const { showSplitView } = useDeviceInfo();
  if (!showSplitView) return null;
  return (
    <View style={styles.column}>
      <UnseenHeading level={2} title="Filtre" />
      <ScrollView contentContainerStyle={styles.filters}>
        <FilterOption label="Pris" icon="PriceFilter">
          <PriceFilter />
        </FilterOption>
        <Divider gap={SPACING.xs} />
        <FilterOption label="Boligtype" icon="AddressTypeFilter">
          <AddressTypes />
        </FilterOption>
      </ScrollView>
      <FilterButton />
    </View>
  );
}

function FilterButton() {
  const { navigate } = useNavigation();
  const hitCount = useHitCount();
  const isLoading = useStored(mobileSearchQuery.loading.results$);
  const showResults = () => {
    navigate('SearchResults');
    userSearchesService.store();
  };
  return (
    <Button variant="secondary" loading={isLoading} onPress={showResults}>
      {hitCount === undefined ? 'Fortsæt' : `Fortsæt - ${formatNumber(hitCount)} resultater`}
    </Button>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: SPACING.md, paddingTop: SPACING.lg },
  filters: { gap: SPACING.md, paddingBottom: SPACING.md },
});
