import type { PagerArrowsProps } from './pager-arrows.types';

/** A finger needs none. */
export function PagerArrows(_: PagerArrowsProps) {
  return null;
}
