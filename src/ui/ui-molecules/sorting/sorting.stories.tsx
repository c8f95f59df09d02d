import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Sorting } from './sorting';

type Props = React.ComponentProps<typeof Sorting>;

export default {
  title: 'Molecules/Sorting',
  component: Sorting,
  decorators: [sidePaddedFrame],
  argTypes: {
    onSelectionChange: { action: 'onSelectionChange' },
    onOpenModal: { action: 'onOpenModal' },
  },
} satisfies StoryMeta<Props>;

const newest = { type: 'totalTimeOnMarket', label: 'Nye' };
const forSaleAgain = { type: 'timeOnMarket', label: 'Til salg igen' };
const price = { type: 'price', label: 'Pris' };

export const Original: StoryVariant<Props> = {
  args: {
    selectedValue: newest.type,
    dropdownPlaceholder: 'Flere sorteringer',
    dropdownOptions: [newest, forSaleAgain, price],
  },
};

export const Enhanced: StoryVariant<Props> = {
  args: {
    selectedValue: newest.type,
    dropdownPlaceholder: 'Flere sorteringer',
    visibleOptions: [newest, forSaleAgain],
    dropdownOptions: [price],
    sortDirection: 'desc',
  },
};
