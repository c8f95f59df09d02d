import { StyleSheet } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import type { PagerArrowsProps } from './pager-arrows.types';

const hasMouse = matchMedia('(hover: hover)').matches;

/** A mouse cannot swipe. */
export function PagerArrows({ index, count, onGoTo }: PagerArrowsProps) {
  if (!hasMouse) return null;
  return (
    <>
      {index > 0 && (
        <IconButton
          aria-label="Forrige billede"
          style={[styles.arrow, styles.previous]}
          onPress={() => onGoTo(index - 1)}
        >
          <Icon name="ArrowLeft" size="sm" />
        </IconButton>
      )}
      {index < count - 1 && (
        <IconButton
          aria-label="Næste billede"
          style={[styles.arrow, styles.next]}
          onPress={() => onGoTo(index + 1)}
        >
          <Icon name="ArrowRight" size="sm" />
        </IconButton>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: '50%', marginTop: -20, ...SHADOWS.card },
  previous: { left: SPACING.sm },
  next: { right: SPACING.sm },
});
