import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { Text } from '@/ui/ui-atoms/text/text';
import { InputRangeFilter } from '@/ui/ui-molecules/input-range-filter/input-range-filter';
import { inOrder, type Pair } from '@/ui/ui-molecules/range-slider/slider-values';
import { SliderFilter } from '@/ui/ui-molecules/slider-filter/slider-filter';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import type { RangeRow } from './filter-rows';
import { toRangePatch, toShownValues } from './range-values';
import { useFilter } from './use-filter';

/** Two ends of one thing, such as its price. */
export function RangeFilter({ row }: { row: RangeRow }) {
  const from = useFilter(row.fields[0]);
  const to = useFilter(row.fields[1]);
  const values = toShownValues(row, from, to);
  const resetCount = useResetCount();
  const shared = {
    name: row.title,
    values,
    valueRange: row.range,
    onFinishValueChange: (typed: Pair) => {
      // Nobody means to find nothing.
      const chosen = inOrder(typed);
      // Leaving a field tells its values also when nothing was typed.
      const [shownFrom, shownTo] = values ?? row.range;
      if (chosen[0] === shownFrom && chosen[1] === shownTo) return;
      mobileSearchService.updateFilters(toRangePatch(row, chosen));
    },
  };
  if (row.kind === 'steps') return <SliderFilter key={resetCount} {...shared} maxIsOrMoreValue />;
  // Years begin elsewhere. They have no separators, and the last one stands for no later ones.
  const isAmount = row.range[0] === 0;
  return (
    <>
      <InputRangeFilter
        key={resetCount}
        {...shared}
        label={row.unit ?? ''}
        sliderStep={row.step}
        maxGap={row.maxGap}
        allowOverlap={row.allowOverlap}
        {...(isAmount && { numberFormatter: formatNumber, maxValuePrefix: '+' })}
      />
      {row.maxGap && <Text style={styles.hint}>Alle år, eller højst {row.maxGap} år ad gangen</Text>}
    </>
  );
}

/** As a key, it lets a reset also drop what was typed and not yet taken over. */
function useResetCount() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const subscription = mobileSearchService.filtersReset.subscribe(() => setCount((before) => before + 1));
    return () => subscription.unsubscribe();
  }, []);
  return count;
}

const styles = StyleSheet.create({ hint: { ...TYPE.small, color: COLORS.content.secondary } });
