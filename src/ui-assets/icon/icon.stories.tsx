/*
 * Shows the icon in the catalogue in its default, small, large and custom sizes.
 */
import { horizontalCentring } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { COLORS } from '../colors';
import { Icon } from './icon';

type Props = React.ComponentProps<typeof Icon>;

export default {
  title: 'Assets/Icon',
  component: Icon,
  decorators: [horizontalCentring],
} satisfies StoryMeta<Props>;

/**
 * Checked with satisfies, which keeps the exact type of the args that the next two stories spread.
 */
export const Close = {
  args: { name: 'Close', style: { color: COLORS.content.primary } },
} satisfies StoryVariant<Props>;

export const CloseSM: StoryVariant<Props> = { args: { ...Close.args, size: 'sm' } };

export const CloseLG: StoryVariant<Props> = { args: { ...Close.args, size: 'lg' } };

/**
 * The size "custom" brings no measures, so the style has to give both.
 */
export const CustomSize: StoryVariant<Props> = {
  args: { name: 'Decrease', size: 'custom', style: { color: COLORS.content.primary, width: 6, height: 11 } },
};
