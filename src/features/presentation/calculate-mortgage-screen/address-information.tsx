import { StyleSheet, View } from 'react-native';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type AddressInformationProps = {
  address?: string;
  price?: number;
  /** The least that the buyer pays, where all banks ask for the same. */
  ownPayment?: number;
};

/** The home that the loan is for. */
export function AddressInformation({ address, price, ownPayment }: AddressInformationProps) {
  return (
    <View style={styles.card}>
      <Fact label="Adresse" value={address ?? '-'} />
      <Fact label="Boligpris" value={formatKroner(price || undefined, 'Kr.')} />
      {!!ownPayment && (
        <>
          <View style={styles.line} />
          <Fact label="Egen betaling (min. 5%)" value={formatKroner(ownPayment, 'Kr.')} />
        </>
      )}
    </View>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.md,
    padding: SPACING.md,
    borderRadius: CORNERS.large,
    backgroundColor: COLORS.bg.tag,
  },
  line: { height: 1, backgroundColor: COLORS.border.subtle },
  label: { ...TYPE.small, color: COLORS.content.secondary },
  value: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
});
