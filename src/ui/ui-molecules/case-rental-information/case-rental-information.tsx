import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type CaseRentalInformationProps = {
  deposit?: number;
  maxRentalMonth?: number;
  /** A day. Anything else is shown as it is. */
  availableFrom?: string;
};

/** On what terms a home can be rented. */
export function CaseRentalInformation({
  deposit,
  maxRentalMonth,
  availableFrom,
}: CaseRentalInformationProps) {
  const period = maxRentalMonth ? `Periode: ${maxRentalMonth} måneder` : 'Ubegrænset periode';
  const start = availableFrom
    ? `Ledig fra: ${formatDate(availableFrom, 'd. MMM yyyy') || availableFrom}`
    : 'Ledig nu';
  return (
    <View style={styles.box}>
      <Text style={styles.deposit}>{formatKroner(deposit || undefined, 'kr. i depositum')}</Text>
      <Text style={styles.terms}>{`${period} · ${start}`}</Text>
    </View>
  );
}

export default CaseRentalInformation;

const styles = StyleSheet.create({
  box: {
    gap: SPACING.xxs,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.subtle,
  },
  deposit: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  terms: { ...TYPE.body, color: COLORS.content.primary },
});
