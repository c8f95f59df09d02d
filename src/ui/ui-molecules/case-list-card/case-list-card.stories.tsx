import { AddressType, CaseLabel } from '@/api-client/enums';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { CaseListCard } from './case-list-card';

type Props = React.ComponentProps<typeof CaseListCard>;

export default { title: 'Molecules/CaseListCard', component: CaseListCard } satisfies StoryMeta<Props>;

export const Default = {
  args: {
    caseEntity: CaseFactory.build(),
    scope: 'on_market',
    style: { paddingHorizontal: 16 },
    onPress: () => console.log('onPress'),
    onCalcMortgage: () => console.log('onCalcMortgage'),
    onToggleFavorite: () => console.log('onToggleFavorite'),
  },
} satisfies StoryVariant<Props>;

export const Favorite: StoryVariant<Props> = { args: { ...Default.args, isFavorite: true } };

export const Plot: StoryVariant<Props> = {
  args: { ...Default.args, caseEntity: CaseFactory.build({ addressType: AddressType.FullYearPlot }) },
};

export const Highlighted: StoryVariant<Props> = {
  args: { ...Default.args, imageVariant: 'multiple', withDescription: true },
};

export const New: StoryVariant<Props> = {
  args: { ...Default.args, caseEntity: CaseFactory.build({ label: CaseLabel.NewOnKalvora }) },
};

export const ForSaleAgain: StoryVariant<Props> = {
  args: { ...Default.args, caseEntity: CaseFactory.build({ label: CaseLabel.ForSaleAgain }) },
};
