/*
 * Catalogue entries for the map pin. Each story after `Default` changes one of its args: the
 * price, the selection, the count or the address type.
 */
import { AddressType } from '@/api-client/enums';
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MapPin } from './map-pin';

type Props = React.ComponentProps<typeof MapPin>;

export default {
  title: 'Atoms/MapPin',
  component: MapPin,
  decorators: [frame({ alignSelf: 'center' })],
} satisfies StoryMeta<Props>;

/**
 * `satisfies` keeps the exact type, in which `args` is known to be there, so the stories below can
 * spread it.
 */
export const Default = {
  args: { price: 750_000, propertiesCount: 1, selected: false, addressType: AddressType.Villa },
} satisfies StoryVariant<Props>;

export const Expensive: StoryVariant<Props> = { args: { ...Default.args, price: 7_500_000 } };

export const Selected: StoryVariant<Props> = { args: { ...Default.args, selected: true } };

/**
 * From two homes on, the label tells their number and not the price.
 */
export const TwoProperties: StoryVariant<Props> = { args: { ...Default.args, propertiesCount: 2 } };

export const OtherAddressType: StoryVariant<Props> = {
  args: { ...Default.args, addressType: AddressType.Condo },
};
