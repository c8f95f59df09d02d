import { useDimensions } from '@/platform/device/use-dimensions';
import { SPACING } from '@/ui-assets/spacing';

/** Lines of text don't grow longer than this, however wide the window. */
export const WIDEST_COLUMN = 768;

/**
 * How far the texts of a page stand from the window's edges. What is scrolled sideways begins beside them, and goes
 * on to the edge.
 */
export function useSideRoom() {
  const { width } = useDimensions('window');
  return Math.max(0, (width - WIDEST_COLUMN) / 2) + SPACING.lg;
}
