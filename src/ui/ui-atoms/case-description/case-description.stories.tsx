import { pageColouredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseDescription } from './case-description';

type Props = React.ComponentProps<typeof CaseDescription>;

export default {
  title: 'Atoms/CaseDescription',
  component: CaseDescription,
  decorators: [pageColouredFrame({ paddingHorizontal: 24, paddingVertical: 40 })],
  argTypes: { onReadMore: { action: 'onReadMore' } },
} satisfies StoryMeta<Props>;

export const Primary: StoryVariant<Props> = {
  args: {
    // As realtors send it, blank at the end included.
    title: 'Indflytningsklar villa tæt på skov og strand ',
    body: 'Her får I en lys, rummelig familievilla for enden af en rolig villavej. Huset er løbende renoveret, og fra haven går I direkte ud til både skov og strand...',
  },
};
