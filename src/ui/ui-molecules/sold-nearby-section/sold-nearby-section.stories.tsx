import { scrollingFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { SoldNearbySection } from './sold-nearby-section';

type Props = React.ComponentProps<typeof SoldNearbySection>;

export default {
  title: 'Molecules/SoldNearbySection',
  component: SoldNearbySection,
  decorators: [scrollingFrame({ padding: 16, paddingBottom: 50 })],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    // There are only five samples: each of the ten homes gets an id of its own.
    addresses: AddressFactory.buildList(10).map((address, index) => ({
      ...address,
      addressID: `home-${index}`,
    })),
  },
};
