import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { HAS_RESULTS_MAPS } from '../../mobile-search/has-results-maps';

/** A tablet shows the list as a column beside the map. */
export const LIST_WIDTH_ON_TABLET = 375;
export const WIDEST_LIST = 960;

/** How many cards stand side by side, and how wide they are; a phone's card is as wide as the window. */
export function useCardColumns(): { columns: number; cardWidth?: number } {
  const { width } = useDimensions('window');
  if (!isTablet) return { columns: 1 };
  if (HAS_RESULTS_MAPS) return { columns: 1, cardWidth: LIST_WIDTH_ON_TABLET };
  return { columns: 2, cardWidth: Math.min(width, WIDEST_LIST) / 2 };
}
