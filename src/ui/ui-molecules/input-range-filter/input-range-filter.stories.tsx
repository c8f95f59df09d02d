import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { InputRangeFilter } from './input-range-filter';

type Props = React.ComponentProps<typeof InputRangeFilter>;

export default {
  title: 'Molecules/InputRangeFilter',
  component: InputRangeFilter,
} satisfies StoryMeta<Props>;

const usual = {
  sliderStep: 1,
  maxValuePrefix: '+',
  onFinishValueChange: ([low, high]) => console.log(low, high),
} satisfies Partial<Props>;

export const Default: StoryVariant<Props> = {
  args: { ...usual, label: 'År', values: [0, 10], valueRange: [0, 20] },
};

export const Price: StoryVariant<Props> = {
  args: {
    ...usual,
    label: 'kr.',
    values: [0, 10_000_000],
    valueRange: [0, 10_000_000],
    numberFormatter: formatNumber,
  },
};

export const BigValues: StoryVariant<Props> = {
  args: { ...usual, label: 'År', values: [1800, 2024], valueRange: [1800, 2024] },
};

export const Gap: StoryVariant<Props> = {
  args: { ...usual, label: 'År', values: [2023, 2024], valueRange: [1992, 2024], maxGap: 5 },
};
