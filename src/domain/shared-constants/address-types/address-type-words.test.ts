import { AddressType, CaseStatisticAddressType } from '@/api-client/enums';
import { allSoldAddressTypes, includeHobbyFarm } from './address-type-lists';
import { mapping, plurals } from './address-type-names';
import { rentalsAddressTypes } from './address-type-options';
import {
  addressTypesReverseMap,
  realtorsAddressTypesMap,
  toAddressTypeOption,
  toAddressTypeOptions,
  toApiAddressType,
  toApiCaseStatisticAddressType,
  toCaseStatisticAddressTypeOption,
} from './address-type-words';

it('reads the word of an option as a kind of home', () => {
  expect(toApiAddressType('lejlighed')).toBe(AddressType.Condo);
  expect(toApiAddressType('ejerlejlighed')).toBe(AddressType.Condo);
  expect(toApiAddressType('lystejendom')).toBeUndefined();
  expect(toApiAddressType('lystejendom', realtorsAddressTypesMap)).toBe(AddressType.HobbyFarm);
  expect(toApiCaseStatisticAddressType('villa/raekkehus')).toBe(
    CaseStatisticAddressType.VillaAndTerracedHouse,
  );
  expect(addressTypesReverseMap.get(AddressType.Condo)).toBe('lejlighed');
});

it('finds the option of a kind of home in the list that is shown', () => {
  expect(toAddressTypeOption(AddressType.Condo)).toEqual({ text: 'Ejerlejlighed', value: 'ejerlejlighed' });
  expect(toAddressTypeOption(AddressType.HobbyFarm)).toBeUndefined();
  expect(
    toAddressTypeOptions(
      [AddressType.Cooperative, AddressType.Condo, AddressType.Villa],
      rentalsAddressTypes,
    ),
  ).toEqual([
    { text: 'Lejlighed', value: 'ejerlejlighed' },
    { text: 'Villa', value: 'villa' },
  ]);
  expect(toAddressTypeOptions(undefined)).toEqual([]);
  expect(toCaseStatisticAddressTypeOption(CaseStatisticAddressType.VillaAndTerracedHouse)?.text).toBe(
    'Villa/Rækkehus',
  );
});

it('looks for hobby farms wherever farms are looked for', () => {
  expect(includeHobbyFarm([AddressType.Farm])).toEqual([AddressType.Farm, AddressType.HobbyFarm]);
  expect(includeHobbyFarm([AddressType.Villa])).toEqual([AddressType.Villa]);
  expect(allSoldAddressTypes).toEqual([
    'villa',
    'condo',
    'terraced house',
    'holiday house',
    'farm',
    'villa apartment',
  ]);
});

it('names every kind of home, one and many', () => {
  for (const addressType of Object.values(AddressType)) {
    expect(plurals.get(mapping.get(addressType) ?? '')).toBeTruthy();
  }
});
