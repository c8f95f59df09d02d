import { type RefObject, useRef, useState } from 'react';
import type {
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';
import { SPACING } from '@/ui-assets/spacing';
import type { SavedSection } from './saved-sections';

type LookedAtRow = {
  scroller: RefObject<ScrollViewInstance | null>;
  sections: readonly SavedSection[];
  /** The home whose row is in sight first. */
  startAt?: string;
  /** Is told which home comes first in the row that people look at. */
  onLook: (home: string) => void;
};

/** Of several rows in sight, people look at the one that they swiped last. */
export function useLookedAtRow({ scroller, sections, startAt, onLook }: LookedAtRow) {
  const [start] = useState(() => sections.find(({ rows }) => rows.some(({ id }) => id === startAt))?.title);
  const lookedAt = useRef(start);
  // Both by title.
  const middles = useRef<Record<string, number>>({});
  const firstHomes = useRef<Record<string, string | undefined>>(start ? { [start]: startAt } : {});

  const look = ({ title, rows }: SavedSection) => {
    lookedAt.current = title;
    const first = rows.find(({ id }) => id === firstHomes.current[title]) ?? rows[0];
    if (first) onLook(first.id);
  };

  return {
    onRowLayout: ({ title }: SavedSection, { y, height }: LayoutRectangle) => {
      const isNew = middles.current[title] === undefined;
      middles.current[title] = y + height / 2;
      if (isNew && title === lookedAt.current) {
        scroller.current?.scrollTo({ y: y - SPACING.xl, animated: false });
      }
    },
    onSwipe: (section: SavedSection, firstHome: string) => {
      firstHomes.current[section.title] = firstHome;
      look(section);
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, layoutMeasurement } = nativeEvent;
      const inSight = sections.filter(({ title, rows }) => {
        const middle = (middles.current[title] ?? 0) - contentOffset.y;
        return rows.length > 0 && middle > 0 && middle < layoutMeasurement.height;
      });
      if (inSight[0] && !inSight.some(({ title }) => title === lookedAt.current)) look(inSight[0]);
    },
  };
}
