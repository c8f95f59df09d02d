import { StyleSheet, View } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { UiEnergyLabel } from '@/ui/ui-atoms/ui-energy-label/ui-energy-label';
import { AddressAttributesList } from '@/ui/ui-molecules/address-attributes-list/address-attributes-list';
import { AddressCasePrice } from '@/ui/ui-molecules/address-case-price/address-case-price';
import { SPACING } from '@/ui-assets/spacing';
import { AddressValuation } from '../../address-sections/valuation';
import { caseAttributes } from '../../home-page/case-attributes';
import { useCaseAddress } from '../../home-page/use-case-address';

type CaseDetailsProps = {
  caseInstance: CaseModel;
  onCalculateMorgage?: () => void;
  onSeeMoreDetails?: () => void;
};

/** What the home costs, and its most important facts. */
export function CaseDetails({ caseInstance, onCalculateMorgage, onSeeMoreDetails }: CaseDetailsProps) {
  const { addressType, priceCash, priceChangePercentage, energyLabel } = caseInstance;
  const address = useCaseAddress(caseInstance);
  return (
    <View style={styles.details}>
      <View style={styles.row}>
        <View style={styles.price}>
          <AddressCasePrice
            priceCash={priceCash}
            priceChangePercentage={priceChangePercentage}
            onCalculateMortgage={onCalculateMorgage}
          />
        </View>
        <UiEnergyLabel energyLabel={energyLabel} />
      </View>
      <AddressAttributesList
        attributes={caseAttributes(caseInstance, address, !isTablet)}
        onMoreDetails={onSeeMoreDetails}
      />
      <AddressValuation addressType={addressType} address={address} />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: SPACING.md },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: SPACING.md },
  price: { flex: 1 },
});
