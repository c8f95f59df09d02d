import { formatISO } from 'date-fns/formatISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';
import { CaseStatisticAddressType } from '@/api-client/enums';
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { SPACING } from '@/ui-assets/spacing';
import { MarketOverviewSection } from './market-overview-section';

type Props = React.ComponentProps<typeof MarketOverviewSection>;

export default {
  title: 'Organisms/MarketOverviewSection',
  component: MarketOverviewSection,
  decorators: [frame({ paddingHorizontal: SPACING.lg })],
} satisfies StoryMeta<Props>;

/** Within the three years that the chart shows. */
const MONTHS_AGO = [34, 30, 26, 22, 18, 14, 10, 6, 2];

export const Default: StoryVariant<Props> = {
  args: {
    chartData: MONTHS_AGO.map((months) => ({
      value: Math.floor(Math.random() * 75_000),
      period: formatISO(startOfMonth(subMonths(new Date(), months)), { representation: 'date' }),
    })),
    caseInstance: CaseFactory.build(),
    locationLabel: 'Blåbæk',
    avgSoldPrice: 1_000_000,
    avgPerAreaSoldPrice: 10_000,
    avgSoldTimeOnMarket: 30,
    avgPriceChangePercentage: 5,
    statisticsAddressType: CaseStatisticAddressType.VillaAndTerracedHouse,
  },
};
