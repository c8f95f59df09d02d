import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Tag } from './tag';

type Props = React.ComponentProps<typeof Tag>;

export default {
  title: 'Atoms/Tag',
  component: Tag,
  decorators: [frame({ alignItems: 'flex-start', paddingHorizontal: 16 })],
  argTypes: { onRemove: { action: 'onRemove' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { label: 'Køge' } };
