import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { favoriteLabel } from '../card-area/favorite-label';

type AddressPresentationHeaderProps = {
  isFavorite?: boolean;
  /** Stands in the middle. */
  children?: ReactNode;
  onBack?: () => void;
  onShare?: () => void;
  onToggleFavorite?: () => void;
};

export function AddressPresentationHeader({
  isFavorite = false,
  children,
  onBack,
  onShare,
  onToggleFavorite,
}: AddressPresentationHeaderProps) {
  return (
    <View style={styles.header}>
      {onBack && (
        <IconButton aria-label="Tilbage" onPress={onBack}>
          <Icon name="ArrowLeft" size="sm" style={{ color: COLORS.content.primary }} />
        </IconButton>
      )}
      <View style={styles.middle}>{children}</View>
      <View style={styles.end}>
        {onShare && (
          <IconButton aria-label="Del bolig" onPress={onShare}>
            <Icon name="Share" size="custom" style={styles.icon} />
          </IconButton>
        )}
        {onToggleFavorite && (
          <IconButton aria-label={favoriteLabel('bolig', isFavorite)} onPress={onToggleFavorite}>
            <Icon
              name={isFavorite ? 'HeartFilled' : 'Heart'}
              size="custom"
              style={[styles.icon, isFavorite && styles.favorite]}
            />
          </IconButton>
        )}
      </View>
    </View>
  );
}

export default AddressPresentationHeader;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    width: '100%',
    paddingHorizontal: SPACING.md,
    pointerEvents: 'box-none',
  },
  // Long addresses make room for the buttons.
  middle: { flex: 1, minWidth: 0 },
  end: { flexDirection: 'row', gap: SPACING.xs },
  icon: { width: 20, height: 20, color: COLORS.content.tertiary },
  favorite: { color: COLORS.content.action },
});
