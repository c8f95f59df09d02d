import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { PreviewCasesAvailableAlert } from './preview-cases-available-alert';

type Props = React.ComponentProps<typeof PreviewCasesAvailableAlert>;

export default {
  title: 'Molecules/PreviewCasesAvailableAlert',
  component: PreviewCasesAvailableAlert,
  decorators: [paddedFrame(24)],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { count: 45, onPress: () => console.log('pressed') } };

export const Loading: StoryVariant<Props> = {
  args: { isLoading: true, onPress: () => console.log('pressed') },
};
