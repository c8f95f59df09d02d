/*
 * Shows the slider for building years on a white background, with its changes logged as actions.
 */
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { buildYearSteps } from '../../hooks/filter-hooks/filter-steps';
import { Slider, type SliderProps } from './slider';

export default {
  title: 'Older/Slider',
  component: Slider,
  decorators: [paddedFrame(16)],
  argTypes: { onValueChange: { action: 'onValueChange' } },
  parameters: { backgrounds: { default: 'White' } },
} satisfies StoryMeta<SliderProps>;

/**
 * The values are places in the steps and not years, so 3 and 12 mean the fourth and the thirteenth
 * step.
 */
export const Default: StoryVariant<SliderProps> = {
  args: { 'aria-label': 'Byggeår', steps: buildYearSteps, values: [3, 12], addPlusOnEnd: true },
};
