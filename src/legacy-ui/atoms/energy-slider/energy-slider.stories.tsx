import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { EnergySlider, type EnergySliderProps } from './energy-slider';

export default {
  title: 'Older/EnergySlider',
  component: EnergySlider,
  decorators: [paddedFrame(16)],
  argTypes: { onValueChange: { action: 'onValueChange' } },
  parameters: { backgrounds: { default: 'White' } },
} satisfies StoryMeta<EnergySliderProps>;

export const Default: StoryVariant<EnergySliderProps> = { args: { values: ['B', 'E'] } };
