import { StyleSheet, View } from 'react-native';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { InfoPopoverContent } from '../popover/info-popover-content';
import { Popover } from '../popover/popover';

type AddressLatestRegistrationPriceProps = { price?: number; perAreaPrice?: number };

/** What a sold home cost last. */
export function AddressLatestRegistrationPrice({ price, perAreaPrice }: AddressLatestRegistrationPriceProps) {
  return (
    <View style={styles.box}>
      <Text style={styles.heading}>Seneste salgspris: {formatKroner(price || undefined)}</Text>
      <Popover
        label="Pris pr. m²"
        reach={12}
        style={styles.perArea}
        content={
          <InfoPopoverContent
            title="Pris pr. m²"
            body="Beregnes som kontantpris divideret med vægtet areal eller boligareal, hvis vægtet areal ikke er beregnet."
          />
        }
      >
        <Text style={styles.perAreaPrice}>{formatKroner(perAreaPrice || undefined, 'kr./m²')}</Text>
      </Popover>
    </View>
  );
}

export default AddressLatestRegistrationPrice;

const styles = StyleSheet.create({
  box: {
    width: '100%',
    gap: SPACING.xxs,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.subtle,
  },
  heading: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  perArea: { alignSelf: 'flex-start' },
  perAreaPrice: { ...TYPE.small, textDecorationLine: 'underline', color: COLORS.content.primary },
});
