/*
 * Draws a search as a wide card, with title, buttons and filter tags on the left half and three
 * pictures on the right. `editMode` and `prevSearch` together decide which buttons appear, and the
 * same conditions choose the `actions` given to `CardArea`. The card holds no state and passes
 * every press on to its owner.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { CardArea } from '@/ui/ui-molecules/card-area/card-area';
import { Heading } from '../../atoms/heading/heading';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { imageFromAddress } from '../image-slideshow/image-from-address';
import { CardButton } from '../search-card/card-button';
import { DeleteButton } from '../search-card/delete-button';
import { PictureMosaic } from '../search-card/picture-mosaic';
import { TagRow } from '../search-card/tag-row';

export type SearchCardTabletProps = {
  title: string;
  filters: Partial<SearchFilters>;
  /**
   * While true, pressing the card does nothing and the delete button is shown.
   */
  editMode?: boolean;
  /** A recent search, which has no bell. */
  prevSearch?: boolean;
  isFavorite?: boolean;
  onPress: () => void;
  onPressHeart?: () => void;
  onPressBell?: () => void;
  /**
   * Called at once by the delete button, with no question asked here. It is reachable only in
   * `editMode`.
   */
  onDelete: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Worked out once when the module loads and shared by all three tiles of every card.
 */
const PLACEHOLDER = imageFromAddress(undefined, false);

export function SearchCardTablet({
  title,
  filters,
  editMode = false,
  prevSearch = false,
  isFavorite = false,
  onPress,
  onPressHeart,
  onPressBell,
  onDelete,
  style,
}: SearchCardTabletProps) {
  // An empty title stands for a search in the whole country.
  const name = title || 'Danmark';
  // Hidden only for a recent search being edited, which leaves deletion as its one action. A saved
  // search keeps both heart and bell in edit mode.
  const hasHeart = !(editMode && prevSearch);
  const hasBell = !prevSearch;
  // Used both as the button's label and as the key in `actions`, so the two follow `isFavorite`
  // together. The bell's label is written out in both places and has to be kept alike by hand.
  const heartLabel = isFavorite ? 'Fjern fra gemte søgninger' : 'Gem søgning';
  return (
    <CardArea
      aria-label={name}
      actions={{
        [heartLabel]: hasHeart ? onPressHeart : undefined,
        'Beskeder om søgningen': hasBell ? onPressBell : undefined,
        Slet: editMode ? onDelete : undefined,
      }}
      style={[styles.card, style]}
      onPress={editMode ? undefined : onPress}
    >
      <View style={styles.texts}>
        <View style={styles.head}>
          <View style={styles.title}>
            <Heading numberOfLines={1}>{name}</Heading>
          </View>
          {hasHeart && (
            <CardButton
              aria-label={heartLabel}
              icon={isFavorite ? 'heart_full' : 'heart'}
              size={iconSizes.medium}
              onPress={onPressHeart}
            />
          )}
          {hasBell && (
            <CardButton
              aria-label="Beskeder om søgningen"
              icon="bell"
              size={iconSizes.medium}
              onPress={onPressBell}
            />
          )}
        </View>
        <TagRow title={name} filters={filters} />
      </View>
      <View style={styles.pictures}>
        <PictureMosaic
          pictures={[PLACEHOLDER, PLACEHOLDER, PLACEHOLDER]}
          height={prevSearch ? 180 : 140}
          largeWidth={prevSearch ? '67%' : '50%'}
          style={styles.corners}
        />
      </View>
      {editMode && <DeleteButton style={styles.corner} onPress={onDelete} />}
    </CardArea>
  );
}

/**
 * `corner` lets the delete button stick out 8 beyond the card, so the card must not clip its
 * content. The pictures therefore get their own rounded right corners through `corners`, which
 * work because the mosaic clips itself.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: rounded.xl, backgroundColor: colors.white, ...shadows.base },
  texts: { width: '50%', gap: spacings.mini, padding: spacings.small },
  pictures: { width: '50%' },
  corners: { borderTopRightRadius: rounded.xl, borderBottomRightRadius: rounded.xl },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  title: { flex: 1 },
  corner: { top: -8, left: -8 },
});
