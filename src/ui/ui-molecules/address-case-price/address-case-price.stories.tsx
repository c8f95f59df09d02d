import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressCasePrice } from './address-case-price';

type Props = React.ComponentProps<typeof AddressCasePrice>;

export default {
  title: 'Molecules/AddressCasePrice',
  component: AddressCasePrice,
  argTypes: { onCalculateMortgage: { action: 'onCalculateMortgage' } },
} satisfies StoryMeta<Props>;

export const Default = { args: { priceCash: 1_900_000 } } satisfies StoryVariant<Props>;

export const Decrease: StoryVariant<Props> = { args: { ...Default.args, priceChangePercentage: -5.22 } };

export const Increase: StoryVariant<Props> = { args: { ...Default.args, priceChangePercentage: 5.22 } };
