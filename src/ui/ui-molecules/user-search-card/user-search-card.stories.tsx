import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UserSearchCard } from './user-search-card';

type Props = React.ComponentProps<typeof UserSearchCard>;

export default {
  title: 'Molecules/UserSearchCard',
  component: UserSearchCard,
  decorators: [paddedFrame(16)],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    name: 'Vanløse, Villa',
    scope: 'Til salg',
    onPress: () => console.log('Card clicked'),
    onMenu: () => console.log('Menu clicked'),
  },
};
