import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Header } from './header';

type Props = React.ComponentProps<typeof Header>;

export default {
  title: 'Molecules/Header',
  component: Header,
  argTypes: { onBack: { action: 'onBack' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { title: 'Header' } };
