import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { SearchCasesSortBy } from '@/domain/shared-constants/sort-by';
import {
  CASES_SORT_OPTIONS,
  RENTALS_SORT_OPTIONS,
  SEARCH_PREVIEWS_SORT_OPTIONS,
  SOLD_ADDRESSES_SORT_OPTIONS,
  type SortOption,
} from '@/foundation/mobile-utils/sort-options';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { INVISIBLE } from '@/ui/ui-atoms/behind/out-of-sight';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { Sorting } from '@/ui/ui-molecules/sorting/sorting';
import { SortingModal } from '@/ui/ui-organisms/sorting-modal/sorting-modal';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useFilter } from '../../filters/use-filter';
import { TimeOnMarketExplanation } from './time-on-market-explanation';

const SORT_OPTIONS: { [scope in SearchFiltersScope]?: readonly SortOption[] } = {
  sold: SOLD_ADDRESSES_SORT_OPTIONS,
  preview: SEARCH_PREVIEWS_SORT_OPTIONS,
  rent: RENTALS_SORT_OPTIONS,
};
const INLINE_COUNT = 2;
/** These two have one sensible direction. With the others people choose it in the sheet. */
const SORTED_AT_ONCE: readonly string[] = [
  SearchCasesSortBy.TotalTimeOnMarket,
  SearchCasesSortBy.TimeOnMarket,
];

/** Sorts the results, by a few common keys at once and by all others in a sheet. */
export function ResultsListSorting() {
  const scope = useFilter('scope');
  const sortBy = useFilter('sortBy') ?? '';
  const sortAscending = useFilter('sortAscending');
  const isOpen = useStored(mobileSearchQuery.ui.showSorting$);
  // The list beside a drawing stands still.
  const isMapDrawing = useStored(mobileSearchQuery.ui.isMapDrawing$);
  const [isExplained, setIsExplained] = useState(false);

  const options = SORT_OPTIONS[scope] ?? CASES_SORT_OPTIONS;
  return (
    <View
      collapsable={false}
      aria-hidden={isMapDrawing}
      pointerEvents={isMapDrawing ? 'none' : 'auto'}
      style={[styles.column, scope !== 'on_market' && styles.last, isMapDrawing && INVISIBLE]}
    >
      <Sorting
        visibleOptions={options.slice(0, INLINE_COUNT)}
        dropdownOptions={options.slice(INLINE_COUNT)}
        selectedValue={sortBy}
        spacing={scope === 'on_market' ? 'default' : 'large'}
        isOpen={isOpen}
        onOpenModal={openSheet}
        onSelectionChange={(type) => {
          if (SORTED_AT_ONCE.includes(type)) sort({ type, ascending: true });
          else openSheet();
        }}
      />
      {scope === 'on_market' && (
        <>
          <PressArea style={styles.explain} onPress={() => setIsExplained(true)}>
            <Text numberOfLines={2} style={styles.explainText}>
              Se forskellen på samlet og aktuel liggetid
            </Text>
          </PressArea>
          <TimeOnMarketExplanation isVisible={isExplained} onClose={() => setIsExplained(false)} />
        </>
      )}
      <SortingModal
        isVisible={isOpen}
        options={options}
        active={{ type: sortBy, ascending: sortAscending }}
        onSelectSort={sort}
        onClose={() => mobileSearchService.updateUI({ showSorting: false })}
      />
    </View>
  );
}

function openSheet() {
  mobileSearchService.updateUI({ showSorting: true });
}

function sort({ type, ascending }: { type: string; ascending?: boolean }) {
  mobileSearchService.updateFilters({ sortBy: type, sortAscending: ascending });
}

const styles = StyleSheet.create({
  // On a tablet the choices would stand far from each other.
  column: { maxWidth: 400 },
  // The first card keeps its distance where no explanation stands between.
  last: { marginBottom: SPACING.sm },
  explain: {
    justifyContent: 'center',
    alignSelf: 'flex-start',
    minHeight: TOUCH_TARGET,
    paddingVertical: SPACING.xs,
  },
  explainText: { ...TYPE.small, textDecorationLine: 'underline', color: COLORS.content.primary },
});
