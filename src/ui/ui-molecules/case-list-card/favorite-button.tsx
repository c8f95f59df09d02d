import { StyleSheet } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';

type FavoriteButtonProps = { 'aria-label': string; isFavorite: boolean; onPress: () => void };

export function FavoriteButton({ isFavorite, ...rest }: FavoriteButtonProps) {
  return (
    <IconButton {...rest} width={32} height={32} style={styles.button}>
      <Icon
        name={isFavorite ? 'HeartFilled' : 'Heart'}
        size="sm"
        style={{ color: isFavorite ? COLORS.content.action : COLORS.content.primary }}
      />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderColor: COLORS.border.greys10 },
});
