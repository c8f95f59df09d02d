import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { EnergyLabelFilter } from '../energy-label-filter/energy-label-filter';
import { FilterOption } from './filter-option';

type Props = React.ComponentProps<typeof FilterOption>;

export default { title: 'Molecules/FilterOption', component: FilterOption } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    icon: 'Close',
    label: 'Test case',
    children: <EnergyLabelFilter onSelect={() => console.log('select')} />,
  },
};
