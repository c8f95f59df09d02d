import { ScrollView, StyleSheet, View } from 'react-native';
import type { CaseStatisticAddressType } from '@/api-client/enums';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { SPACING } from '@/ui-assets/spacing';
import { useSideRoom } from '../section/use-side-room';
import { MarketCard } from './market-card';
import { type MarketAverages, marketCards } from './market-cards';
import { MarketChart } from './market-chart';
import type { MarketChartPoint } from './market-chart-point';

type MarketOverviewSectionProps = MarketAverages & {
  caseInstance?: CaseModel;
  /** Of the area that the averages come from. */
  locationLabel: string;
  statisticsAddressType: CaseStatisticAddressType;
  /** The oldest first; absent when nothing is known. */
  chartData?: readonly MarketChartPoint[];
};

/** What a home costs against others of its kind nearby. */
export function MarketOverviewSection({
  caseInstance,
  locationLabel,
  statisticsAddressType,
  chartData,
  ...averages
}: MarketOverviewSectionProps) {
  const sideRoom = useSideRoom();
  if (!caseInstance) return null;
  const cards = marketCards(caseInstance, averages, locationLabel);
  return (
    <View style={styles.section}>
      <SectionHeading
        title="Sammenlign med markedet"
        subtitle={`Med andre ${formatAddressType(statisticsAddressType, 'lower', true, true)} i ${locationLabel}`}
      />
      {cards.length > 0 && (
        <ScrollView
          horizontal
          // Keys scroll what can be focused.
          tabIndex={0}
          showsHorizontalScrollIndicator={false}
          style={{ marginHorizontal: -sideRoom }}
          contentContainerStyle={[styles.cards, { paddingHorizontal: sideRoom }]}
        >
          {cards.map((card) => (
            <MarketCard key={card.title} {...card} />
          ))}
        </ScrollView>
      )}
      {chartData && <MarketChart chart={chartData} label={locationLabel} />}
    </View>
  );
}

export default MarketOverviewSection;

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
  cards: { gap: SPACING.sm },
});
