import { StyleSheet, View } from 'react-native';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type TimeOnMarketSummary = {
  /** Days with all realtors together. */
  total: number;
  atRealtor: { daysOnMarket: number; realtorName: string };
};

type TimeOnMarketCardProps = { value: TimeOnMarketSummary; onSeeDetails?: () => void };

export function TimeOnMarketCard({ value: { total, atRealtor }, onSeeDetails }: TimeOnMarketCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon name="OnMarket" size="md" style={{ color: COLORS.content.primary }} />
        <Heading level={3} style={styles.title}>
          Dage til salg
        </Heading>
      </View>
      <Text style={styles.line}>
        {atRealtor.daysOnMarket} dage hos {atRealtor.realtorName}
      </Text>
      <Text style={styles.line}>{total} dage hos Kalvora</Text>
      {onSeeDetails && <ArrowButton onPress={onSeeDetails}>Se detaljer</ArrowButton>}
    </View>
  );
}

export default TimeOnMarketCard;

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: SPACING.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  title: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  line: { ...TYPE.body, color: COLORS.content.secondary },
});
