import { AddressType, CaseStatisticAddressType } from '@/api-client/enums';
import { rentalAddressTypesSynonyms } from '@/domain/shared-constants/address-types/address-type-names';
import {
  formatAddressType,
  formatAddressTypeOptions,
  formatAddressTypeSynonym,
  formatAddressTypes,
} from './format-address-type';

it.each([
  [formatAddressType(AddressType.HobbyFarm), 'Landejendom'],
  [formatAddressType(AddressType.Condo, 'lower', true), 'ejerlejligheder'],
  [formatAddressType(AddressType.Condo, 'capitalize', false, false, rentalAddressTypesSynonyms), 'Lejlighed'],
  [
    formatAddressType(CaseStatisticAddressType.VillaAndTerracedHouse, 'lower', true, true),
    'villaer/rækkehuse',
  ],
  [formatAddressType(undefined), ''],
  [formatAddressTypes(AddressType.Villa, AddressType.TerracedHouse), 'Villa/Rækkehus'],
  [formatAddressTypes(AddressType.Villa), 'Villa'],
  [formatAddressTypeSynonym(AddressType.Villa), 'huse'],
  [formatAddressTypeSynonym(AddressType.Cooperative), 'andelsboliger'],
])('names a kind of home: %s', (name, expected) => {
  expect(name).toBe(expected);
});

it('sums up the chosen kinds', () => {
  const villa = { text: 'Villa', value: 'villa' };
  expect(formatAddressTypeOptions([villa, villa, villa])).toBe('Villa +2');
  expect(formatAddressTypeOptions([villa])).toBe('Villa');
  expect(formatAddressTypeOptions([])).toBe('Boligtype');
});
