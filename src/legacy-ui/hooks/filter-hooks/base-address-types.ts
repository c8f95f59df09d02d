import type { AddressType } from '@/api-client/enums';
import { mobileAvailableAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';

/** Every kind of home that the filters offer. */
export const baseAddressTypesList: readonly AddressType[] = mobileAvailableAddressTypes.map(
  ({ type }) => type,
);

/** Choosing all kinds is the same as choosing none. */
export function narrowsAddressTypes(addressTypes: readonly AddressType[]): boolean {
  return addressTypes.length > 0 && addressTypes.length !== baseAddressTypesList.length;
}
