import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TabBarButton } from './tab-bar-button';

type Props = React.ComponentProps<typeof TabBarButton>;

export default { title: 'Molecules/TabBarButton', component: TabBarButton } satisfies StoryMeta<Props>;

export const Default = {
  args: { title: 'Nyheder', icon: 'News', onPress: () => console.log('Pressed') },
} satisfies StoryVariant<Props>;

export const Horizontal: StoryVariant<Props> = { args: { ...Default.args, layout: 'horizontal' } };

export const Focused: StoryVariant<Props> = { args: { ...Default.args, focused: true } };
