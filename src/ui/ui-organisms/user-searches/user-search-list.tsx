import { StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/domain/search/user-search';
import { SwipeableWrapper } from '@/ui/ui-molecules/swipeable-wrapper/swipeable-wrapper';
import { SPACING } from '@/ui-assets/spacing';
import { SearchItem } from './search-item';

export type UserSearchListProps = {
  searches?: readonly UserSearch[];
  onSearch: (search: UserSearch) => void;
  onSave: (search: UserSearch) => void;
  onDelete: (search: UserSearch) => void;
};

export function UserSearchList({ searches = [], onSearch, onSave, onDelete }: UserSearchListProps) {
  return (
    <View style={styles.rows}>
      {searches.map((search) => {
        const save = search.isSaved ? undefined : () => onSave(search);
        const remove = () => onDelete(search);
        return (
          <SwipeableWrapper
            key={search.searchID}
            name={search.metadata.name}
            isFavorite={search.isSaved}
            onFavorite={save}
            onDelete={remove}
          >
            <SearchItem search={search} actions={{ Gem: save, Slet: remove }} onSearch={onSearch} />
          </SwipeableWrapper>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: SPACING.md },
});
