import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SoldSearchIntroduction } from './sold-search-introduction';

type Props = React.ComponentProps<typeof SoldSearchIntroduction>;

export default {
  title: 'Molecules/SoldSearchIntroduction',
  component: SoldSearchIntroduction,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
