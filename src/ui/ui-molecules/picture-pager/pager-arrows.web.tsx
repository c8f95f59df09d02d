import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import type { PagerArrowsProps } from './pager-arrows.types';

const STEPS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };
const hasMouse = matchMedia('(hover: hover)').matches;

/** The buttons at the top of a home's page reach down to here. */
const HEADER = 80;

/** A mouse cannot swipe. Keys lead on, too: a dialog of pictures hears them wherever the focus is. */
export function PagerArrows({ index, count, onGoTo }: PagerArrowsProps) {
  const row = useRef<ViewInstance>(null);
  const isUnderHeader = useIsUnderHeader(row);
  const goTo = (position: number) => {
    if (position >= 0 && position < count) onGoTo(position);
  };
  const turn = useEffectEvent((event: KeyboardEvent) => {
    const { key, altKey, metaKey } = event;
    const step = STEPS[key];
    // With one of these, the arrows are the browser's own way back and forth.
    if (!step || altKey || metaKey) return;
    // Or the browser would scroll, too.
    event.preventDefault();
    goTo(index + step);
  });
  useEffect(() => {
    const element = elementOf(row);
    // The last arrow goes when it is pressed, and the focus with it: then only the document hears of keys.
    const place = element.closest('[role=dialog]') ? document : element;
    const listener = (event: Event) => turn(event as KeyboardEvent);
    place.addEventListener('keydown', listener);
    return () => place.removeEventListener('keydown', listener);
  }, []);
  return (
    <View ref={row} style={[styles.row, isUnderHeader && styles.unseen]}>
      {hasMouse && index > 0 && (
        <IconButton aria-label="Forrige billede" style={styles.arrow} onPress={() => goTo(index - 1)}>
          <Icon name="ArrowLeft" size="sm" />
        </IconButton>
      )}
      {hasMouse && index < count - 1 && (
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

/** While a page is scrolled, the arrows would come to lie under the buttons of its header. */
function useIsUnderHeader(row: RefObject<ViewInstance | null>) {
  const [isUnderHeader, setIsUnderHeader] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        // A busy browser tells of several moves at once, the newest last.
        const entry = entries.at(-1);
        if (entry) setIsUnderHeader(entry.boundingClientRect.top < HEADER);
      },
      { rootMargin: `-${HEADER}px 0px 0px`, threshold: 1 },
    );
    observer.observe(elementOf(row));
    return () => observer.disconnect();
  }, [row]);
  return isUnderHeader;
}

/** In a browser, a view is an element of the page. */
function elementOf(view: RefObject<ViewInstance | null>) {
  return view.current as unknown as HTMLElement;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: '50%',
    right: SPACING.sm,
    left: SPACING.sm,
    flexDirection: 'row',
    height: 40,
    marginTop: -20,
    pointerEvents: 'box-none',
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
  arrow: SHADOWS.card,
  next: { marginLeft: 'auto' },
});
