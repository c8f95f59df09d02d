/*
 * Shows the carousel with three built homes, each with its own `caseID` as key. The handlers only
 * log, and `isFavorite` answers false for every home, so pressing a heart leaves it as it was.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { CasesCarousel } from './cases-carousel';

type Props = React.ComponentProps<typeof CasesCarousel>;

export default { title: 'Organisms/CasesCarousel', component: CasesCarousel } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    cases: ['1', '2', '3'].map((caseID) => CaseFactory.build({ caseID })),
    label: '4 fremhævede boliger',
    onPressCard: () => console.log('onPressCard'),
    onToggleFavorite: () => console.log('onToggleFavorite'),
    isFavorite: () => false,
    onCalcMortgage: () => console.log('onCalcMortgage'),
  },
};
