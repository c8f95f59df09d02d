import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import type { PagerArrowsProps } from './pager-arrows.types';

const hasMouse = matchMedia('(hover: hover)').matches;

/** A mouse cannot swipe. With a picture in focus the browser pages by itself, with an arrow this has to. */
export function PagerArrows({ index, count, onGoTo }: PagerArrowsProps) {
  if (!hasMouse) return null;
  const goTo = (position: number) => {
    if (position >= 0 && position < count) onGoTo(position);
  };
  return (
    <View
      onKeyDown={({ nativeEvent: { key } }) => {
        if (key === 'ArrowLeft') goTo(index - 1);
        if (key === 'ArrowRight') goTo(index + 1);
      }}
      style={styles.layer}
    >
      {index > 0 && (
        <IconButton
          aria-label="Forrige billede"
          style={[styles.arrow, styles.previous]}
          onPress={() => goTo(index - 1)}
        >
          <Icon name="ArrowLeft" size="sm" />
        </IconButton>
      )}
      {index < count - 1 && (
        <IconButton
          aria-label="Næste billede"
          style={[styles.arrow, styles.next]}
          onPress={() => goTo(index + 1)}
        >
          <Icon name="ArrowRight" size="sm" />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  arrow: { position: 'absolute', top: '50%', marginTop: -20, ...SHADOWS.card },
  previous: { left: SPACING.sm },
  next: { right: SPACING.sm },
});
