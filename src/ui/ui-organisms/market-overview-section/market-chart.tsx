import { formatISO } from 'date-fns/formatISO';
import { subYears } from 'date-fns/subYears';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LineChart } from './line-chart';
import type { MarketChartPoint } from './market-chart-point';
import { PeriodSelect } from './period-select';

type MarketChartProps = { chart: readonly MarketChartPoint[]; label: string };

const LONGEST_PERIOD = 3;

export function MarketChart({ chart, label }: MarketChartProps) {
  const [years, setYears] = useState(LONGEST_PERIOD);
  const start = formatISO(subYears(new Date(), years), { representation: 'date' });
  const shown = chart.filter(({ period }) => period >= start);
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Heading level={3} style={styles.title}>
            Salgpriser pr. m²
          </Heading>
          <Text style={styles.label}>{label}</Text>
        </View>
        <PeriodSelect selectedPeriodInYears={years} onSelect={setYears} />
      </View>
      {shown.length > 0 ? (
        <LineChart chartData={shown} />
      ) : (
        <Text style={styles.label}>Der er ingen salg i perioden</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: SPACING.md,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.content.primary,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.sm },
  texts: { flex: 1 },
  title: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.white },
  label: { ...TYPE.small, color: COLORS.white },
});
