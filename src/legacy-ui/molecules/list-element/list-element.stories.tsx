import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ListElement, type ListElementProps } from './list-element';

export default {
  title: 'Older/ListElement',
  component: ListElement,
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<ListElementProps>;

export const Default: StoryVariant<ListElementProps> = {
  args: { icon: 'cookie', title: 'Persondatapolitik' },
};
