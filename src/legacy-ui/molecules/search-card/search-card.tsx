/*
 * Draws a saved or recent search as a card with pictures, a count, a title and tags. The props
 * that aren't about looks or presses go on to `usePreviewSearch`, which runs the search and gives
 * nothing until the first answer. Until then a spinner fills the card's place; after that the
 * homes go to the mosaic and the total becomes the count. `editMode` and `prevSearch` together
 * decide on the layout and on which buttons there are, and the same decisions feed the actions for
 * screen readers.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CardArea } from '@/ui/ui-molecules/card-area/card-area';
import { Heading } from '../../atoms/heading/heading';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { imageFromCase } from '../image-slideshow/image-from-case';
import { CardButton } from './card-button';
import { DeleteButton } from './delete-button';
import { PictureMosaic } from './picture-mosaic';
import { TagRow } from './tag-row';
import { type PreviewSearch, usePreviewSearch } from './use-preview-search';

export type SearchCardProps = PreviewSearch & {
  title: string;
  /**
   * Adds the delete button and stops the card from opening. On a recent search it takes away the
   * heart as well.
   */
  editMode?: boolean;
  /** A recent search: pictures beside the text, and no bell. */
  prevSearch?: boolean;
  /**
   * Fills the bell, so it makes no difference to a recent search, which has none.
   */
  withNotifications?: boolean;
  onPress: () => void;
  onPressHeart?: () => void;
  onPressBell?: () => void;
  onDelete: () => void;
};

/**
 * Added to the height of the pictures: 140 + 70 = 210, or 160 + 70 = 230 for a recent search. The
 * spinner has the same height, so a list doesn't jump when the answer comes.
 */
const ROOM_FOR_TEXT = 70;
const SHOWN_BESIDE_COUNT = 2;

/** A search with pictures of what it finds today. */
export function SearchCard({
  title,
  editMode = false,
  prevSearch = false,
  withNotifications = false,
  onPress,
  onPressHeart,
  onPressBell,
  onDelete,
  ...search
}: SearchCardProps) {
  // `search` is a new object on each render, but the hook compares its members one by one, so a
  // render alone starts no new search.
  const preview = usePreviewSearch(search);
  const pictureHeight = prevSearch ? 160 : 140;
  const height = pictureHeight + ROOM_FOR_TEXT;
  if (!preview) {
    return (
      <View style={[styles.loader, { height }]}>
        <ActivityIndicator color={colors.red} />
      </View>
    );
  }
  // With fewer than three homes the rest are undefined, and are handed on as such.
  const [first, second, third] = preview.homes;
  const hasHeart = !(editMode && prevSearch);
  const hasBell = !prevSearch;
  // A total of 10 gives 8. A total of 0 or 1 would fall below zero, and is held at 0.
  const moreCount = Math.max(0, preview.total - SHOWN_BESIDE_COUNT);
  return (
    <CardArea
      aria-label={title}
      actions={{
        'Gemt søgning': hasHeart ? onPressHeart : undefined,
        'Beskeder om søgningen': hasBell ? onPressBell : undefined,
        Slet: editMode ? onDelete : undefined,
      }}
      style={[styles.card, prevSearch && styles.sideBySide, { minHeight: height }]}
      onPress={editMode ? undefined : onPress}
    >
      <View style={prevSearch && styles.half}>
        <PictureMosaic
          pictures={[imageFromCase(first), imageFromCase(second), imageFromCase(third)]}
          height={prevSearch ? height : pictureHeight}
          style={prevSearch ? styles.right : styles.top}
          largeWidth="60%"
          text={`+ ${moreCount}`}
        />
      </View>
      <View style={[styles.texts, prevSearch && styles.half]}>
        <View style={styles.head}>
          <View style={styles.title}>
            <Heading numberOfLines={1}>{title}</Heading>
          </View>
          {hasHeart && (
            <CardButton
              aria-label="Gemt søgning"
              icon="heart_full"
              size={prevSearch ? iconSizes.large : iconSizes.medium}
              onPress={onPressHeart}
            />
          )}
          {hasBell && (
            <CardButton
              aria-label="Beskeder om søgningen"
              icon={withNotifications ? 'bell_filled' : 'bell'}
              size={iconSizes.medium}
              onPress={onPressBell}
            />
          )}
        </View>
        <TagRow title={title} filters={search.filters} />
      </View>
      {editMode && <DeleteButton style={styles.corner} onPress={onDelete} />}
    </CardArea>
  );
}

/**
 * The pictures come first in the tree. `row-reverse` moves them to the right for a recent search,
 * which is why `right` rounds the right corners there.
 */
const styles = StyleSheet.create({
  loader: { alignItems: 'center', justifyContent: 'center' },
  card: { borderRadius: rounded.xl, backgroundColor: colors.white, ...shadows.base },
  sideBySide: { flexDirection: 'row-reverse', alignItems: 'center' },
  half: { width: '50%' },
  right: { borderTopRightRadius: rounded.xl, borderBottomRightRadius: rounded.xl },
  top: { borderTopLeftRadius: rounded.xl, borderTopRightRadius: rounded.xl },
  texts: { gap: spacings.macro, padding: spacings.mini },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  title: { flex: 1 },
  corner: { top: -8, left: -8 },
});
