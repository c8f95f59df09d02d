/*
 * Gives the range slider its red look: a red thumb and chosen stretch on a grey track.
 */
import type { SliderLook } from '@/ui/ui-molecules/range-slider/range-slider';
import { colors } from '../../tokens/colors';
import { iconSizes } from '../../tokens/sizes';

export const RED_SLIDER: SliderLook = {
  thumbSize: iconSizes.small,
  thumb: { backgroundColor: colors.red },
  track: colors.grays[200],
  chosen: colors.red,
};
