/*
 * Shows the row with three built homes that are not favourites. Presses on cards and hearts are
 * reported through `argTypes`, so `args` holds no handlers for them.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { CasesHorizontalList } from './cases-horizontal-list';

type Props = React.ComponentProps<typeof CasesHorizontalList>;

export default {
  title: 'Organisms/CasesHorizontalList',
  component: CasesHorizontalList,
  argTypes: { onCasePress: { action: 'onCasePress' }, onToggleFavorite: { action: 'onToggleFavorite' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    caseEntities: ['1', '2', '3'].map((caseID) => CaseFactory.build({ caseID })),
    isCaseFavorite: () => false,
  },
};
