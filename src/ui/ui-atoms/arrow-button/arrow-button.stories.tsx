import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ArrowButton } from './arrow-button';

type Props = React.ComponentProps<typeof ArrowButton>;

export default {
  title: 'Atoms/ArrowButton',
  component: ArrowButton,
  decorators: [centredFrame],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

export const Primary: StoryVariant<Props> = { args: { children: 'Se detaljer' } };
