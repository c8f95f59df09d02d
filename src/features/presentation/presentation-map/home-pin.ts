import type { AddressType } from '@/api-client/enums';
import type { GisPoint } from '@/api-client/records/gis-point';
import type { PublicValuation } from '@/data-access/public-valuation/public-valuation-store';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { getRegistrationPrices } from '@/foundation/mobile-utils/get-registration-prices';
import type { Coordinate } from '@/platform/map/map-view.types';

export type HomePin = {
  /** Absent when nobody knows where the home is. */
  ll?: Coordinate;
  addressType?: AddressType;
  priceCash: number;
  /** It was neither asked nor paid. */
  isValuation?: boolean;
};

type PinnedCase = Pick<
  CaseModel,
  'coordinates' | 'addressType' | 'distinction' | 'monthlyExpense' | 'priceCash'
> & {
  address?: Pick<AddressModel, 'coordinates' | 'addressType'>;
};
type PinnedAddress = Pick<AddressModel, 'coordinates' | 'addressType' | 'registrations'>;

/** The pin tells the rent of a home for rent, whose price is the deposit, and the price of any other. */
export function casePin(home: PinnedCase): HomePin {
  return {
    ll: toCoordinate(home.coordinates ?? home.address?.coordinates),
    addressType: home.addressType ?? home.address?.addressType,
    priceCash: (isForRent(home) ? home.monthlyExpense : home.priceCash) ?? 0,
  };
}

/** The pin tells the public valuation; without one, what the home was last sold for. */
export function addressPin(address: PinnedAddress, valuation?: PublicValuation): HomePin {
  const valued = valuation?.missingValuation ? undefined : valuation?.valuationData;
  return {
    ll: toCoordinate(address.coordinates),
    addressType: address.addressType,
    priceCash:
      (valued
        ? valued.preliminaryPropertyValuation2022
        : getRegistrationPrices(address.registrations).price) ?? 0,
    isValuation: Boolean(valued),
  };
}

function toCoordinate(point: GisPoint | undefined): Coordinate | undefined {
  return point?.lat && point.lon ? { latitude: point.lat, longitude: point.lon } : undefined;
}
