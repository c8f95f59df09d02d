import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddressType } from '@/api-client/enums';
import { publicValuationQuery } from '@/data-access/public-valuation/public-valuation-query';
import {
  publicValuationService,
  WITHOUT_VALUATION,
} from '@/data-access/public-valuation/public-valuation-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useStored } from '@/state/use-stored';
import { MovingRoom } from '@/ui/ui-atoms/moving-room/moving-room';
import { AddressPublicValuation } from '@/ui/ui-molecules/address-public-valuation/address-public-valuation';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type AddressValuationProps = {
  addressType?: AddressType;
  /** Its full record. */
  address?: AddressModel;
  variant?: keyof typeof HEIGHT;
};

const HEIGHT = {
  'one-line': TYPE.body.lineHeight,
  hero: TYPE.small.lineHeight + TYPE.headline.lineHeight,
};

/** From the facts above it. Where there is no valuation, that goes as well. */
const DISTANCE = SPACING.md;

/** What the authorities hold an address to be worth. Keeps its room until that turns out to be unknown. */
export function AddressValuation({ addressType, address, variant = 'one-line' }: AddressValuationProps) {
  const valuation = useStored(publicValuationQuery.selectEntity(address?.addressID ?? ''));
  useEffect(() => {
    if (address) publicValuationService.load(address);
  }, [address]);

  if (WITHOUT_VALUATION.includes(addressType)) return null;
  const isKeptBack = address && !address.allowNewValuationInfo;
  const isMissing = valuation && (valuation.missingValuation || !valuation.valuationData);
  return (
    <MovingRoom style={styles.room}>
      {!isKeptBack && !isMissing && (
        <View style={{ minHeight: DISTANCE + HEIGHT[variant], paddingTop: DISTANCE }}>
          {valuation && (
            <AddressPublicValuation
              variant={variant}
              valuation={valuation.valuationData?.preliminaryPropertyValuation2022}
            />
          )}
        </View>
      )}
    </MovingRoom>
  );
}

const styles = StyleSheet.create({ room: { marginTop: -DISTANCE } });
