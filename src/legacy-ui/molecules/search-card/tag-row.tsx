/*
 * Prints the title and the first filter of a search as small outlined tags, followed by a count of
 * the filters left out.
 */
import { StyleSheet, View } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { rounded, spacings } from '../../tokens/sizes';
import { searchTags } from './search-tags';

type TagRowProps = { title: string; filters: Partial<SearchFilters> };

/** What a search is about, in short. */
export function TagRow({ title, filters }: TagRowProps) {
  // Filters that print as three texts give two tags, the title and the first text, and "+2" after
  // them.
  const { tags, hiddenCount } = searchTags(title, filters);
  // There are two tags at most, so two fixed keys are enough; a third tag would share the key of
  // the second.
  return (
    <View style={styles.row}>
      {tags.map((tag, index) => (
        <View key={index === 0 ? 'title' : 'filter'} style={styles.tag}>
          <MobileUiText type="small" numberOfLines={1}>
            {tag}
          </MobileUiText>
        </View>
      ))}
      {hiddenCount > 0 && <MobileUiText type="small">{`+${hiddenCount}`}</MobileUiText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacings.macro },
  tag: {
    flexShrink: 1,
    maxWidth: 140,
    paddingHorizontal: spacings.macro,
    borderWidth: 1,
    borderColor: colors.grays[200],
    borderRadius: rounded.base,
  },
});
