import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Text } from './text';

type Props = React.ComponentProps<typeof Text>;

export default {
  title: 'Atoms/Text',
  component: Text,
  decorators: [centredFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { children: 'Dedo Sans font family' } };
