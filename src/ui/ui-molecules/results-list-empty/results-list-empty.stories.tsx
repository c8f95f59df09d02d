import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ResultsListEmpty } from './results-list-empty';

type Props = React.ComponentProps<typeof ResultsListEmpty>;

export default {
  title: 'Molecules/ResultsListEmpty',
  component: ResultsListEmpty,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
