import { StyleSheet, View } from 'react-native';
import { formatAddressNoCity } from '@/domain/shared-formatters/format-address';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { Popover } from '../popover/popover';
import type { LatestSale } from './latest-sales';
import { SoldNearbyPopoverContent } from './sold-nearby-popover-content';

type SoldNearbyCardProps = { sale: LatestSale; onPressAddress?: (addressID: string) => void };

export function SoldNearbyCard({ sale, onPressAddress }: SoldNearbyCardProps) {
  const { address, registration, date } = sale;
  const { addressID, addressType } = address;
  const name = formatAddressNoCity(address);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.price}>{formatKroner(registration.amount ?? 0)}</Text>
        <View style={styles.chip}>
          <Text style={styles.date}>{formatDate(date, 'd MMM yyyy')}</Text>
        </View>
      </View>
      <View style={styles.attributes}>
        <AddressPerPriceArea perAreaPrice={registration.perAreaPrice} />
        {addressType && <Text style={styles.attribute}> · {formatAddressType(addressType)}</Text>}
      </View>
      {onPressAddress ? (
        <PressArea role="link" reach={10} style={styles.link} onPress={() => onPressAddress(addressID)}>
          <Text style={styles.address}>{name}</Text>
          <Icon name="ArrowRight" size="xs" />
        </PressArea>
      ) : (
        <Text style={styles.address}>{name}</Text>
      )}
    </View>
  );
}

function AddressPerPriceArea({ perAreaPrice }: { perAreaPrice?: number }) {
  if (perAreaPrice) return <Text style={styles.attribute}>{formatKroner(perAreaPrice, 'kr./m²')}</Text>;
  return (
    <Popover label="Kr./m²" reach={12} content={<SoldNearbyPopoverContent />}>
      <Text style={[styles.attribute, styles.underlined]}>- kr./m²</Text>
    </Popover>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: SPACING.xxs,
    padding: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.medium,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: SPACING.sm,
    width: '100%',
  },
  price: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  attributes: { flexDirection: 'row', flexWrap: 'wrap' },
  attribute: { ...TYPE.small, color: COLORS.content.secondary },
  underlined: { textDecorationLine: 'underline' },
  link: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: 24 },
  address: { ...TYPE.body, flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
  chip: {
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xxs,
    borderRadius: CORNERS.small,
    backgroundColor: COLORS.bg.tag,
  },
  date: { ...TYPE.small, color: COLORS.content.primary },
});
