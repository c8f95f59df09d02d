import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { OnlyAddressesWithFilter } from './only-addresses-with-filter';

type Props = React.ComponentProps<typeof OnlyAddressesWithFilter>;

export default {
  title: 'Molecules/OnlyAddressesWithFilter',
  component: OnlyAddressesWithFilter,
} satisfies StoryMeta<Props>;

export const Default = {
  args: {
    filterBasement: false,
    filterPriceDecrease: false,
    filterOpenHouse: false,
    onFilterBasement: (isWanted) => console.log(isWanted),
    onFilterPriceDecrease: (isWanted) => console.log(isWanted),
    onFilterOpenHouse: (isWanted) => console.log(isWanted),
  },
} satisfies StoryVariant<Props>;

export const Checked: StoryVariant<Props> = {
  args: { ...Default.args, filterBasement: true, filterPriceDecrease: true, filterOpenHouse: true },
};
