import { StyleSheet, View } from 'react-native';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type AddressCasePriceProps = {
  priceCash?: number;
  /** Negative for a drop. */
  priceChangePercentage?: number;
  onCalculateMortgage?: () => void;
};

export function AddressCasePrice({
  priceCash,
  priceChangePercentage,
  onCalculateMortgage,
}: AddressCasePriceProps) {
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Text style={styles.price}>{formatKroner(priceCash || undefined)}</Text>
        {!!priceChangePercentage && <PriceChange percentage={priceChangePercentage} />}
      </View>
      {onCalculateMortgage && <ArrowButton onPress={onCalculateMortgage}>Beregn lån</ArrowButton>}
    </View>
  );
}

export default AddressCasePrice;

function PriceChange({ percentage }: { percentage: number }) {
  const { background, color, turn } = percentage < 0 ? DROP : RISE;
  const size = formatNumber(percentage, 'da-DK', { maximumFractionDigits: 0, notation: 'standard' });
  return (
    <View style={[styles.change, { backgroundColor: background }]}>
      <Icon name="Decrease" size="custom" style={[styles.arrow, { color, transform: [{ rotate: turn }] }]} />
      <Text style={[styles.percentage, { color }]}>{size}%</Text>
    </View>
  );
}

const DROP = { background: COLORS.salmon.s100, color: COLORS.red.primary, turn: '0deg' };
const RISE = { background: 'rgba(23,198,109,0.1)', color: COLORS.bg.realEstate, turn: '180deg' };

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: SPACING.xxs },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  price: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xxs,
    height: 24,
    paddingHorizontal: SPACING.xs,
    borderRadius: CORNERS.small,
  },
  arrow: { width: 6, height: 11 },
  percentage: TYPE.small,
});
