import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { NoSavedAddresses } from './no-saved-addresses';

type Props = React.ComponentProps<typeof NoSavedAddresses>;

export default {
  title: 'Organisms/NoSavedAddresses',
  component: NoSavedAddresses,
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
