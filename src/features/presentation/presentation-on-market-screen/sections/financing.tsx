import { LoanFinancingCard } from '@/ui/ui-molecules/loan-financing-card/loan-financing-card';
import { PageSection } from '../../home-page/page-section';
import type { SectionProps } from './section-props';

/** What the home costs, at once and by the month. */
export function Financing({ home, onCalculateMortgage }: SectionProps) {
  const { priceCash, perAreaPrice, monthlyExpense, realEstate } = home;
  return (
    <PageSection>
      <LoanFinancingCard
        priceCash={priceCash}
        perAreaPrice={perAreaPrice}
        monthlyExpense={monthlyExpense}
        grossMortgage={realEstate?.grossMortgage}
        netMortgage={realEstate?.netMortgage}
        downPayment={realEstate?.downPayment}
        onOpenMortgage={onCalculateMortgage}
      />
    </PageSection>
  );
}
