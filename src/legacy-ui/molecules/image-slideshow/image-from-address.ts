import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { CASE_PLACEHOLDER, imageFromCase } from './image-from-case';

const soldPicture: number = require('@/ui/ui-molecules/address-list-card/sold.png');

/** The picture of a home, whether it is for sale or not. */
export function imageFromAddress(
  address: Pick<AddressModel, 'case'> | undefined,
  isSold: boolean,
): string | number {
  if (address?.case) return imageFromCase(address.case);
  return isSold ? soldPicture : CASE_PLACEHOLDER;
}
