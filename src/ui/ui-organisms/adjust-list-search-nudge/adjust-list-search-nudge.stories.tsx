import { whiteFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AdjustListSearchNudge } from './adjust-list-search-nudge';

type Props = React.ComponentProps<typeof AdjustListSearchNudge>;

export default {
  title: 'Organisms/AdjustListSearchNudge',
  component: AdjustListSearchNudge,
  decorators: [whiteFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    onPressFilters: () => console.log('onPressFilters'),
    onPressSaveSearch: () => console.log('onPressSaveSearch'),
  },
};
