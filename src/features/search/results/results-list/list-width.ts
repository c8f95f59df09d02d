import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { SPACING } from '@/ui-assets/spacing';

/** A tablet shows a list as a column, beside its map where there is one. On a phone it is as wide as the window. */
export const LIST_WIDTH = isTablet ? 375 : undefined;

/** Beside the cards, and all that stands above and below them. */
export const LIST_MARGIN = SPACING.lg;
