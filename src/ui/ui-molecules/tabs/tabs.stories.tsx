import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Tabs } from './tabs';

type Props = React.ComponentProps<typeof Tabs>;

export default {
  title: 'Molecules/Tabs',
  component: Tabs,
  decorators: [centredFrame],
} satisfies StoryMeta<Props>;

const sale = { key: 'sale', label: 'Til salg' };
const rent = { key: 'rent', label: 'Til leje' };
const sold = { key: 'sold', label: 'Solgte' };

export const Default: StoryVariant<Props> = {
  args: { options: [sale, rent, sold], selected: 'sale', onSelect: () => console.log('onSelect') },
};

export const TwoOptions = {
  args: { options: [sale, sold], selected: 'sale', onSelect: () => console.log('onSelect') },
} satisfies StoryVariant<Props>;

export const Selected: StoryVariant<Props> = { args: { ...TwoOptions.args, selected: 'sold' } };
