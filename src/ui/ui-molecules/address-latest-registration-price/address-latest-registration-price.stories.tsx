import { paddedCentringFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressLatestRegistrationPrice } from './address-latest-registration-price';

type Props = React.ComponentProps<typeof AddressLatestRegistrationPrice>;

export default {
  title: 'Molecules/AddressLatestRegistrationPrice',
  component: AddressLatestRegistrationPrice,
  decorators: [paddedCentringFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { price: 4_300_000, perAreaPrice: 20_475 } };
