import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TravelMethodTabs } from './travel-method-tabs';

type Props = React.ComponentProps<typeof TravelMethodTabs>;

export default {
  title: 'Molecules/TravelMethodTabs',
  component: TravelMethodTabs,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { selected: 'walk', onPress: () => console.log('onPress') },
};
