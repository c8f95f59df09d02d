import { StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/domain/search/user-search';
import { Text } from '@/ui/ui-atoms/text/text';
import { CardArea } from '@/ui/ui-molecules/card-area/card-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type SearchItemProps = {
  search?: UserSearch;
  /** What others reach by a swipe, by its name. */
  actions?: Readonly<Record<string, (() => void) | undefined>>;
  onSearch: (search: UserSearch) => void;
};

export function SearchItem({ search, actions, onSearch }: SearchItemProps) {
  if (!search) return null;
  const name = search.metadata.name || 'Danmark';
  return (
    <CardArea aria-label={name} actions={actions} style={styles.row} onPress={() => onSearch(search)}>
      <View style={styles.tile}>
        <Icon
          name={search.isSaved ? 'HeartFilled' : 'PreviousSearch'}
          size="sm"
          style={search.isSaved ? styles.saved : styles.recent}
        />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </CardArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, minHeight: 44 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.subtle,
  },
  saved: { color: COLORS.red.primary },
  recent: { color: COLORS.content.primary },
  name: { ...TYPE.body, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
});
