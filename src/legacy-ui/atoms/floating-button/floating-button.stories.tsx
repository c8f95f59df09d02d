import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { FloatingButton, type FloatingButtonProps } from './floating-button';

export default {
  title: 'Older/FloatingButton',
  component: FloatingButton,
  decorators: [frame({ flex: 1 })],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<FloatingButtonProps>;

export const Default: StoryVariant<FloatingButtonProps> = { args: { title: 'Få besked om nye boliger' } };
