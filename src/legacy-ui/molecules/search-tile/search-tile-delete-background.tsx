import { StyleSheet } from 'react-native';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '@/ui/mobile-ui/pressable/pressable';
import { iconSizes, rounded, spacings } from '@/ui/mobile-ui/sizes';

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
