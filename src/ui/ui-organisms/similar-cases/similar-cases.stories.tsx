import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { SPACING } from '@/ui-assets/spacing';
import { SimilarCases } from './similar-cases';

type Props = React.ComponentProps<typeof SimilarCases>;

export default {
  title: 'Organisms/SimilarCases',
  component: SimilarCases,
  decorators: [frame({ paddingHorizontal: SPACING.lg })],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    cases: ['1', '2', '3', '4'].map((caseID) => ({
      ...CaseFactory.build({ caseID }),
      favorite: caseID === '1',
    })),
    onFavorite: () => console.log('onFavorite'),
    onOpenCase: () => console.log('onOpenCase'),
    onCalcMortgage: () => console.log('onCalcMortgage'),
  },
};
