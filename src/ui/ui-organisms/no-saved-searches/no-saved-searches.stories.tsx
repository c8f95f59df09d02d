import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { NoSavedSearches } from './no-saved-searches';

type Props = React.ComponentProps<typeof NoSavedSearches>;

export default {
  title: 'Organisms/NoSavedSearches',
  component: NoSavedSearches,
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { onPressNavigateToSearch: () => console.log('Navigate to search') },
};
