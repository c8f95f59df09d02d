/*
 * Draws a red strip with a cross at its right end, which calls `onDelete` when it is pressed.
 */
import { StyleSheet } from 'react-native';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';

/** Comes out from behind a tile that is swiped away. */
export function SearchTileDeleteBackground({ onDelete }: { onDelete: () => void }) {
  return (
    <Pressable
      aria-label="Slet søgning"
      style={styles.strip}
      contentStyle={styles.content}
      onPress={onDelete}
    >
      <MobileUiIcon name="close" style={styles.icon} />
    </Pressable>
  );
}

/**
 * The outer margins above, below and to the right, and the rounding, are those of `SearchTile`, so
 * the strip lines up with the tile in front of it. Change them together.
 */
const styles = StyleSheet.create({
  strip: {
    flex: 1,
    justifyContent: 'center',
    marginVertical: spacings.tiny,
    marginRight: spacings.small,
    marginLeft: 50,
    paddingRight: 28,
    borderRadius: rounded.xl,
    backgroundColor: colors.red,
  },
  content: { alignItems: 'flex-end' },
  icon: { width: iconSizes.small, height: iconSizes.small, color: colors.white },
});
