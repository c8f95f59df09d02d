import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SliderFilter } from './slider-filter';

type Props = React.ComponentProps<typeof SliderFilter>;

export default { title: 'Molecules/SliderFilter', component: SliderFilter } satisfies StoryMeta<Props>;

export const Default = {
  args: {
    values: [0, 6],
    valueRange: [0, 6],
    maxIsOrMoreValue: true,
    onFinishValueChange: ([low, high]) => console.log(low, high),
  },
} satisfies StoryVariant<Props>;

export const BigNumber: StoryVariant<Props> = {
  args: { ...Default.args, values: [1800, 2023], valueRange: [1800, 2023], maxIsOrMoreValue: false },
};
