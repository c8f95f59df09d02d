import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Button } from './button';

type Props = React.ComponentProps<typeof Button>;

export default {
  title: 'Atoms/Button',
  component: Button,
  decorators: [centredFrame],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

export const External: StoryVariant<Props> = { args: { children: 'Se ho mægler' } };

export const Secondary: StoryVariant<Props> = { args: { children: 'Secondary', variant: 'secondary' } };
