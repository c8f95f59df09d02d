/*
 * Lists recent sales of other homes, each with address, price and date. The parent fetches the
 * addresses and says when they are loading; `recentSales` then filters and sorts them on each
 * render. A press on an address tells the parent its ID, and the parent decides what happens next.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { formatAddressNoCity } from '@/domain/shared-formatters/format-address';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { fontSizes, spacings } from '../../tokens/sizes';
import { recentSales } from './recent-sales';

export type PreviousOnRoadProps = {
  addresses: readonly AddressModel[];
  /** The home that is shown, which is left out. */
  currentAddressID: string;
  isLoading?: boolean;
  onClick?: (addressID: string) => void;
};

/** What else was sold on the road. */
function PreviousOnRoad({ addresses, currentAddressID, isLoading = false, onClick }: PreviousOnRoadProps) {
  // Read once, at the first render, so the limit for old sales stays put for as long as the list
  // is mounted.
  const [year] = useState(() => new Date().getFullYear());
  // Comes before the check for an empty list, so that loading isn't taken for having no sales.
  if (isLoading) return <ActivityIndicator size="small" color={colors.red} />;
  const sales = recentSales(addresses, currentAddressID, year);
  // Without sales the heading goes too.
  if (sales.length === 0) return null;
  // The ID is the key, so an address should come once in `addresses`.
  return (
    <View style={styles.column}>
      <Heading size={fontSizes.large}>Seneste solgte på vejen</Heading>
      {sales.map(({ address, date, amount }) => (
        <View key={address.addressID}>
          <View style={styles.row}>
            <MobileUiText
              color={colors.red}
              numberOfLines={1}
              textStyle={styles.address}
              onPress={() => onClick?.(address.addressID)}
            >
              {formatAddressNoCity(address)}
            </MobileUiText>
            <MobileUiText>{formatKroner(amount)}</MobileUiText>
          </View>
          <View style={styles.row}>
            <MobileUiText>Salgsdato:</MobileUiText>
            <MobileUiText>{formatDate(date, 'dd-MM-yyyy')}</MobileUiText>
          </View>
        </View>
      ))}
    </View>
  );
}

export const SoldInfo = { PreviousOnRoad };

/**
 * A long address is cut off at 70% of the row, which leaves room for the price.
 */
const styles = StyleSheet.create({
  column: { gap: spacings.small },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacings.mini },
  address: { maxWidth: '70%', textDecorationLine: 'underline' },
});
