/*
 * Checks the lookup by zip code in both directions of use: the list of address types, and the yes
 * or no for one type. Zip codes come as numbers and as text, and 1234 stands for one without
 * statistics.
 */
import { CaseStatisticAddressType } from '@/api-client/enums';
import { getZipCodeSupportedAddressTypes, isZipCodeSupportedByAddressType } from './market-index';

it.each([
  [2300, ['villa and terraced house', 'villa', 'terraced house', 'condo']],
  [4200, ['villa and terraced house', 'villa', 'terraced house', 'condo', 'holiday house']],
  ['8000', ['condo']],
  [1234, undefined],
])('knows which homes have statistics in %s', (zipCode, addressTypes) => {
  expect(getZipCodeSupportedAddressTypes(zipCode)).toEqual(addressTypes);
  expect(isZipCodeSupportedByAddressType(zipCode, CaseStatisticAddressType.Villa)).toBe(
    addressTypes?.includes('villa') ?? false,
  );
});
