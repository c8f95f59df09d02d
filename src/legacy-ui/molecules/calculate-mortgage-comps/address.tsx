import { StyleSheet, View } from 'react-native';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';

type AddressProps = { address: string; price?: number; downPayment?: number };

/** The home that the loan is for. */
export function Address({ address, price, downPayment }: AddressProps) {
  return (
    <View style={styles.column}>
      <Item label="Adresse" value={address} />
      <View style={styles.row}>
        <Item label="Boligpris" value={formatKroner(price ?? 0, 'Kr.')} />
        {!!downPayment && (
          <>
            <View style={styles.divider} />
            <Item label="Egen betaling (5%)" value={formatKroner(downPayment, 'Kr.')} />
          </>
        )}
      </View>
    </View>
  );
}

function Item({ label, value }: { label: string; value: string }) {
  return (
    <View>
      <MobileUiText size={12}>{label}</MobileUiText>
      <MobileUiText size={14} bold>
        {value}
      </MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacings.mini },
  row: { flexDirection: 'row', gap: spacings.small },
  divider: { width: 1, backgroundColor: colors.grays[100] },
});
