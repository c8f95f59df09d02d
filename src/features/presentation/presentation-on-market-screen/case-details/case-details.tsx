import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { publicValuationQuery } from '@/data-access/public-valuation/public-valuation-query';
import {
  publicValuationService,
  WITHOUT_VALUATION,
} from '@/data-access/public-valuation/public-valuation-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useObservable } from '@/state/use-observable';
import { UiEnergyLabel } from '@/ui/ui-atoms/ui-energy-label/ui-energy-label';
import { AddressAttributesList } from '@/ui/ui-molecules/address-attributes-list/address-attributes-list';
import { AddressCasePrice } from '@/ui/ui-molecules/address-case-price/address-case-price';
import { AddressPublicValuation } from '@/ui/ui-molecules/address-public-valuation/address-public-valuation';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useCaseAddress } from '../use-case-address';
import { caseAttributes } from './case-attributes';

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
      {!WITHOUT_VALUATION.includes(addressType) && <Valuation address={address} />}
    </View>
  );
}

/** Keeps its line free while the valuation is on its way. */
function Valuation({ address }: { address?: AddressModel }) {
  const [valuation] = useObservable(publicValuationQuery.selectEntity(address?.addressID ?? ''));
  useEffect(() => {
    if (address) publicValuationService.load(address);
  }, [address]);

  const isMissing = valuation && (valuation.missingValuation || !valuation.valuationData);
  if (isMissing || (address && !address.allowNewValuationInfo)) return null;
  return (
    <View style={styles.valuation}>
      {valuation && (
        <AddressPublicValuation valuation={valuation.valuationData?.preliminaryPropertyValuation2022} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: SPACING.md },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: SPACING.md },
  price: { flex: 1 },
  valuation: { minHeight: TYPE.body.lineHeight },
});
