/*
 * Draws a search as a low tile without pictures: a title with a heart above a row of tags with an
 * arrow. It runs no search and keeps no state; what it shows follows from its props, and presses
 * go straight to the callbacks. While the list is edited, a delete button takes the place of the
 * heart and the arrow.
 */
import { StyleSheet, View } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { CardArea } from '@/ui/ui-molecules/card-area/card-area';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { CardButton } from '../search-card/card-button';
import { DeleteButton } from '../search-card/delete-button';
import { TagRow } from '../search-card/tag-row';

export type SearchTileProps = {
  title: string;
  filters: Partial<SearchFilters>;
  /**
   * Swaps the buttons, but leaves `onPress` working, unlike `SearchCard`, which can't be opened
   * while it is edited.
   */
  editMode?: boolean;
  /**
   * The parent must change this after `onFavorite`; the tile doesn't turn the heart by itself.
   */
  favorited?: boolean;
  onPress: () => void;
  onFavorite: () => void;
  onDelete: () => void;
};

export function SearchTile({
  title,
  filters,
  editMode = false,
  favorited = false,
  onPress,
  onFavorite,
  onDelete,
}: SearchTileProps) {
  // Names what a press will do, not how things are. The button and the screen reader action share
  // it, so they can't drift apart.
  const heartLabel = favorited ? 'Fjern fra gemte søgninger' : 'Gem søgning';
  return (
    <CardArea
      aria-label={title}
      actions={editMode ? { Slet: onDelete } : { [heartLabel]: onFavorite }}
      style={styles.tile}
      onPress={onPress}
    >
      <View style={styles.row}>
        <View style={styles.title}>
          <Heading numberOfLines={1}>{title}</Heading>
        </View>
        {!editMode && (
          <CardButton
            aria-label={heartLabel}
            icon={favorited ? 'heart_full' : 'heart'}
            size={iconSizes.mediumSmall}
            onPress={onFavorite}
          />
        )}
      </View>
      <View style={styles.row}>
        <TagRow title={title} filters={filters} />
        {!editMode && <MobileUiIcon name="arrow_right" style={styles.arrow} />}
      </View>
      {editMode && <DeleteButton style={styles.corner} onPress={onDelete} />}
    </CardArea>
  );
}

/**
 * `title` takes the width that is left and so keeps the heart at the right edge.
 */
const styles = StyleSheet.create({
  tile: {
    gap: spacings.mini,
    marginHorizontal: spacings.small,
    marginVertical: spacings.tiny,
    padding: spacings.small,
    borderRadius: rounded.xl,
    backgroundColor: colors.white,
    ...shadows.base,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacings.mini },
  title: { flex: 1 },
  arrow: { width: iconSizes.small, height: iconSizes.small, color: colors.red },
  corner: { top: -8, right: -8 },
});
