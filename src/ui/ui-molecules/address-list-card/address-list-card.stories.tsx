import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { AddressListCard } from './address-list-card';

type Props = React.ComponentProps<typeof AddressListCard>;

export default { title: 'Molecules/AddressListCard', component: AddressListCard } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { address: AddressFactory.build(), isFavorite: false, onPress: () => console.log('onPress') },
};

export const Favorite: StoryVariant<Props> = {
  args: {
    address: AddressFactory.build(),
    isFavorite: true,
    onPress: () => console.log('onPress'),
    onToggleFavorite: () => console.log('onToggleFavorite'),
  },
};
