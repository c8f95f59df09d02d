import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { RentalSearchIntroduction } from './rental-search-introduction';

type Props = React.ComponentProps<typeof RentalSearchIntroduction>;

export default {
  title: 'Molecules/RentalSearchIntroduction',
  component: RentalSearchIntroduction,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
