import { FONT_SCALE } from '@/ui-assets/type';

/** `small` and `Small`, `medium` and `Medium` are four sizes. */
export const spacings = {
  micro: 3,
  macro: 6,
  tiny: 7.5,
  mini: 10.5,
  small: 15,
  Small: 22.5,
  medium: 30,
  medium15: 45,
  Medium: 60,
  large: 90,
} as const;

/** The person's own text size is in here: `MobileUiText` turns the platform's scaling off. */
export const fontSizes = {
  micro: 9 * FONT_SCALE,
  tiny: 10 * FONT_SCALE,
  small: 12 * FONT_SCALE,
  normal: 14 * FONT_SCALE,
  large: 16 * FONT_SCALE,
  big: 18 * FONT_SCALE,
  huge: 20 * FONT_SCALE,
  massive: 24 * FONT_SCALE,
  enormous: 32 * FONT_SCALE,
};

export const iconSizes = {
  tiny: 8,
  mini: 12,
  small: 16,
  mediumSmall: 20,
  medium: 24,
  large: 32,
  big: 40,
  huge: 48,
  massive: 52,
  pin: 40,
} as const;

export const rounded = { small: 2, base: 4, xl: 10, full: 9999 } as const;

export const bars = { header: 53 } as const;
