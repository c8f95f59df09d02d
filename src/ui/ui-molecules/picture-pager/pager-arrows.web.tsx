import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import type { PagerArrowsProps } from './pager-arrows.types';

const STEPS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };
const hasMouse = matchMedia('(hover: hover)').matches;

/** A mouse cannot swipe. Keys lead on, too: from anywhere in a dialog, as it shows nothing but the pictures. */
export function PagerArrows({ index, count, onGoTo }: PagerArrowsProps) {
  const layer = useRef<ViewInstance>(null);
  const goTo = (position: number) => {
    if (position >= 0 && position < count) onGoTo(position);
  };
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    const place = element?.closest('[role=dialog]') ?? element;
    const turn = (event: Event) => {
      const { key, altKey, metaKey } = event as KeyboardEvent;
      const step = STEPS[key];
      // With one of these, the arrows are the browser's own way back and forth.
      if (!step || altKey || metaKey) return;
      // Or the browser would scroll, too.
      event.preventDefault();
      goTo(index + step);
    };
    place?.addEventListener('keydown', turn);
    return () => place?.removeEventListener('keydown', turn);
  });
  if (!hasMouse) return null;
  return (
    <View ref={layer} style={styles.layer}>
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
