import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { LoanFinancingCard } from './loan-financing-card';

type Props = React.ComponentProps<typeof LoanFinancingCard>;

export default {
  title: 'Molecules/LoanFinancingCard',
  component: LoanFinancingCard,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    grossMortgage: 100_000,
    netMortgage: 80_000,
    downPayment: 20_000,
    priceCash: 5_500_000,
    perAreaPrice: 32_889,
    monthlyExpense: 4421,
    onOpenMortgage: () => console.log('onOpenMortgage'),
  },
};
