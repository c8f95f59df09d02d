import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MobileUiButton, type MobileUiButtonProps } from './mobile-ui-button';

export default {
  title: 'Older/MobileUiButton',
  component: MobileUiButton,
  decorators: [paddedFrame(16)],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<MobileUiButtonProps>;

export const Default: StoryVariant<MobileUiButtonProps> = { args: { title: 'Vis 128 boliger' } };
export const WithIcon: StoryVariant<MobileUiButtonProps> = { args: { title: 'Gem søgning', icon: 'heart' } };
export const Disabled: StoryVariant<MobileUiButtonProps> = { args: { title: 'Gem søgning', disabled: true } };
export const Loading: StoryVariant<MobileUiButtonProps> = { args: { title: 'Gem søgning', isLoading: true } };
