import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { ExpandToggle } from '../expand-toggle/expand-toggle';
import { SectionHeading } from '../section-heading/section-heading';
import { latestSales } from './latest-sales';
import { SoldNearbyCard } from './sold-nearby-card';

type SoldNearbySectionProps = {
  /** In the order in which to show them; absent until it is known whether there are any. */
  addresses?: readonly AddressModel[];
  onPressAddress?: (addressID: string) => void;
};

const SHOWN_WHILE_FOLDED = 3;
const SHOWN_AT_MOST = 10;

/** What the homes around a home were sold for lately. */
export function SoldNearbySection({ addresses, onPressAddress }: SoldNearbySectionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const sales = latestSales(addresses ?? []);
  return (
    <View style={styles.section}>
      <SectionHeading
        title="Solgte boliger i nærheden"
        subtitle="Se tidligere solgte boliger i nærheden af denne"
      />
      {sales.length > 0 && (
        <View style={styles.cards}>
          {sales.slice(0, isExpanded ? SHOWN_AT_MOST : SHOWN_WHILE_FOLDED).map((sale) => (
            <SoldNearbyCard key={sale.address.addressID} sale={sale} onPressAddress={onPressAddress} />
          ))}
        </View>
      )}
      {sales.length > SHOWN_WHILE_FOLDED && (
        <ExpandToggle
          isExpanded={isExpanded}
          more="Se flere boliger"
          fewer="Se færre boliger"
          onToggle={() => setIsExpanded(!isExpanded)}
        />
      )}
      {addresses && sales.length === 0 && (
        <Text style={styles.none}>Der er ingen solgte boliger i nærheden</Text>
      )}
    </View>
  );
}

export default SoldNearbySection;

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
  cards: { gap: SPACING.sm },
  none: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
