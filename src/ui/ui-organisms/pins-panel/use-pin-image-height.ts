import { useDimensions } from '@/platform/device/use-dimensions';
import { FONT_SCALE } from '@/ui-assets/type';

const HIGHEST = 150;
const SHARE_OF_WINDOW = 0.18;

/** Low enough to leave the pin in sight, on small phones and above larger letters too. */
export function usePinImageHeight() {
  return Math.min(HIGHEST, (useDimensions('window').height * SHARE_OF_WINDOW) / FONT_SCALE);
}
