import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { Tag } from '@/ui/ui-atoms/tag/tag';
import { SPACING } from '@/ui-assets/spacing';

type SearchBarProps = {
  searchInput: ReactNode;
  paddingHorizontal?: number;
  /** The chosen places. */
  tags?: readonly SearchTag[];
  onRemoveTag?: (tag: SearchTag) => void;
};

export function SearchBar({ searchInput, paddingHorizontal, tags = [], onRemoveTag }: SearchBarProps) {
  return (
    <View style={styles.bar}>
      <View style={{ paddingHorizontal }}>{searchInput}</View>
      {tags.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.scroller}
          contentContainerStyle={[styles.tags, { paddingHorizontal }]}
        >
          {tags.map((tag) => (
            <Tag
              key={tag.groupName + tag.itemName}
              label={tag.itemName}
              onRemove={() => onRemoveTag?.(tag)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

export default SearchBar;

const styles = StyleSheet.create({
  bar: { gap: SPACING.lg },
  scroller: { flexGrow: 0 },
  tags: { gap: SPACING.xs },
});
