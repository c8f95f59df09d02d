import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ConsentAlert } from './consent-alert';

type Props = React.ComponentProps<typeof ConsentAlert>;

export default {
  title: 'Organisms/ConsentAlert',
  component: ConsentAlert,
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    onPress: () => console.log('onPress'),
    label: 'Giv os lov til at sende dig nyt om dine gemte søgninger.',
    onRemove: () => console.log('onRemove'),
  },
};
