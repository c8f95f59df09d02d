import { View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { ListCardCarousel } from './list-card-carousel';

type Props = React.ComponentProps<typeof ListCardCarousel>;

export default {
  title: 'Organisms/ListCardCarousel',
  component: ListCardCarousel,
} satisfies StoryMeta<Props>;

const addresses = AddressFactory.buildList(5);

export const Primary: StoryVariant = {
  render: () => (
    <View>
      <ListCardCarousel
        label="Carousel"
        backgroundColor="#F1EAF2"
        data={addresses}
        keyExtractor={({ addressID }) => addressID}
        renderItem={(address, width) => (
          <AddressListCard address={address} width={width} onPress={() => console.log('test')} />
        )}
        onPressSeeAll={() => console.log('See all')}
      />
    </View>
  ),
};
