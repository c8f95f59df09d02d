import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { device } from '@/platform/device/device';
import { SliderFilter } from './slider-filter';

type Props = React.ComponentProps<typeof SliderFilter>;

export default { title: 'Molecules/SliderFilter', component: SliderFilter } satisfies StoryMeta<Props>;

const usual = {
  componentWidth: device.getWindowSize().width,
  onFinishValueChange: ([low, high]) => console.log(low, high),
} satisfies Partial<Props>;

export const Default: StoryVariant<Props> = {
  args: { ...usual, values: [0, 6], valueRange: [0, 6], maxIsOrMoreValue: true },
};

export const BigNumber: StoryVariant<Props> = {
  args: { ...usual, values: [1800, 2023], valueRange: [1800, 2023] },
};
