import { device } from '@/platform/device/device';

/**
 * People set the size of texts for their whole phone, up to three times the usual. Beyond this, prices would be cut
 * and choices would stand outside the screen.
 */
export const LARGEST_FONT_SCALE = 1.5;

/** How much larger than usual our texts are on this phone. */
export const FONT_SCALE = Math.min(device.fontScale, LARGEST_FONT_SCALE);

/** For words and numbers that have to fit side by side. */
export const TIGHT_FONT_SCALE = 1.15;

/** The app's text sizes, each with the line height that suits it. */
export const TYPE = {
  caption: { fontSize: 10, lineHeight: 14 },
  small: { fontSize: 12, lineHeight: 20 },
  body: { fontSize: 14, lineHeight: 22 },
  lead: { fontSize: 16, lineHeight: 24 },
  title: { fontSize: 20, lineHeight: 28 },
  headline: { fontSize: 24, lineHeight: 32 },
} as const;
