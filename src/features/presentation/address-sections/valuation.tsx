import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { publicValuationQuery } from '@/data-access/public-valuation/public-valuation-query';
import { publicValuationService } from '@/data-access/public-valuation/public-valuation-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useObservable } from '@/state/use-observable';
import { AddressPublicValuation } from '@/ui/ui-molecules/address-public-valuation/address-public-valuation';
import { TYPE } from '@/ui-assets/type';

type AddressValuationProps = {
  /** Its full record. */
  address?: AddressModel;
  variant?: keyof typeof HEIGHT;
};

const HEIGHT = {
  'one-line': TYPE.body.lineHeight,
  hero: TYPE.small.lineHeight + TYPE.headline.lineHeight,
};

/**
 * What the authorities hold an address to be worth. Its room stays free when that turns out to be unknown: the page
 * would move up under people's eyes.
 */
export function AddressValuation({ address, variant = 'one-line' }: AddressValuationProps) {
  const [valuation] = useObservable(publicValuationQuery.selectEntity(address?.addressID ?? ''));
  useEffect(() => {
    if (address) publicValuationService.load(address);
  }, [address]);

  const isKeptBack = address && !address.allowNewValuationInfo;
  const [isLeftOut] = useState(isKeptBack);
  if (isLeftOut) return null;
  return (
    <View style={{ minHeight: HEIGHT[variant] }}>
      {!isKeptBack && valuation?.valuationData && !valuation.missingValuation && (
        <AddressPublicValuation
          variant={variant}
          valuation={valuation.valuationData.preliminaryPropertyValuation2022}
        />
      )}
    </View>
  );
}
