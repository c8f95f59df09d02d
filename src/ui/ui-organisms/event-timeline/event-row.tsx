import { StyleSheet, View } from 'react-native';
import { AddressTimelineEventTypeEnum } from '@/api-client/enums';
import type { AddressTimelineEvent } from '@/domain/domain-address-timeline/create-address-timeline';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export const ROW_HEIGHT = 48;
export const DOT_SIZE = 8;

const { Open, Sold, PriceChange, Built, Closed, Renovated } = AddressTimelineEventTypeEnum;

const BACKGROUND: { [type in AddressTimelineEventTypeEnum]?: string } = {
  [Open]: '#DFF5E8',
  [Sold]: '#D9E6F2',
  [PriceChange]: '#FAE0DD',
  [Built]: '#D6C6BA',
  [Closed]: '#E0E0E0',
  [Renovated]: '#F9E9D4',
};
/** Of these only the year is known. */
const WITHOUT_MONTH: readonly AddressTimelineEventTypeEnum[] = [Built, Renovated];

export function EventRow({ event: { at, type, label, price } }: { event: AddressTimelineEvent }) {
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text style={styles.year}>
        {formatDate(at, 'yyyy')}
        {!WITHOUT_MONTH.includes(type) && <Text style={styles.month}> {formatDate(at, 'MMM')}</Text>}
      </Text>
      <View style={[styles.box, { backgroundColor: BACKGROUND[type] }]}>
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        {!!price && <Text style={styles.price}>{formatKroner(price)}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ROW_HEIGHT },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    marginRight: SPACING.xs,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: COLORS.content.primary,
  },
  year: { ...TYPE.body, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  month: { ...TYPE.small, fontWeight: 'normal', color: QUIET_TEXT },
  // On narrow phones the price stands below the label.
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: SPACING.xs,
    width: '70%',
    minHeight: ROW_HEIGHT,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xxs,
    borderRadius: CORNERS.medium,
  },
  label: { ...TYPE.body, flexShrink: 1, color: COLORS.content.primary },
  price: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
