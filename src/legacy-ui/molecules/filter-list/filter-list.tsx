import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { colors } from '../../tokens/colors';
import { SelectionBox } from '../selection-box/selection-box';
import { filterSections } from './filter-sections';

export type FilterListProps = {
  filters: Partial<SearchFilters>;
  /** Told what one section changed. */
  handleFilterUpdate: (patch: Partial<SearchFilters>) => void;
};

export function FilterList({ filters, handleFilterUpdate }: FilterListProps) {
  const sections = useMemo(() => filterSections(filters, handleFilterUpdate), [filters, handleFilterUpdate]);
  return (
    <View>
      {sections.map((section, index) => (
        <SelectionBox
          key={section.title}
          {...section}
          // What opens below a section lies over the next ones.
          style={[{ zIndex: sections.length - index }, index > 0 && styles.lineAbove]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lineAbove: { borderTopWidth: 1, borderColor: colors.lightGray },
});
