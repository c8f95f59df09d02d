import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { InfoPopoverContent } from './info-popover-content';

type Props = React.ComponentProps<typeof InfoPopoverContent>;

export default {
  title: 'Molecules/InfoPopoverContent',
  component: InfoPopoverContent,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    title: 'M² pris',
    body: 'Beregnes som kontantpris divideret med vægtet areal eller boligareal, hvis vægtet areal ikke er beregnet.',
    width: 192,
  },
};
