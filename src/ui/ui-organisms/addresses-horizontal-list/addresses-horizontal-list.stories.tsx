import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { AddressesHorizontalList } from './addresses-horizontal-list';

type Props = React.ComponentProps<typeof AddressesHorizontalList>;

export default {
  title: 'Organisms/AddressesHorizontalList',
  component: AddressesHorizontalList,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { addresses: AddressFactory.buildList(3) } };
