import { sideMarginFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { FlowProgressBar } from './flow-progress-bar';

type Props = React.ComponentProps<typeof FlowProgressBar>;

export default {
  title: 'Molecules/FlowProgressBar',
  component: FlowProgressBar,
  decorators: [sideMarginFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { stepCount: 4, currentStep: 1 } };

export const MoreSteps: StoryVariant<Props> = { args: { stepCount: 6, currentStep: 2 } };
