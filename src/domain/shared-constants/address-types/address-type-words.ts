import { AddressType, CaseStatisticAddressType } from '@/api-client/enums';
import {
  type AddressTypeOption,
  addressTypes,
  caseStatisticsAddressTypes,
  farmAddressTypes,
} from './address-type-options';

/**
 * From the word of an option to the backend's value. A condo has two words: an option is found under the first,
 * and the reverse map keeps the last.
 */
export const addressTypesMap: ReadonlyMap<string, AddressType> = new Map([
  ['villa', AddressType.Villa],
  ['ejerlejlighed', AddressType.Condo],
  ['raekkehus', AddressType.TerracedHouse],
  ['fritidsbolig', AddressType.HolidayHouse],
  ['andelsbolig', AddressType.Cooperative],
  ['landejendom', AddressType.Farm],
  ['helaarsgrund', AddressType.FullYearPlot],
  ['villalejlighed', AddressType.VillaApartment],
  ['fritidsgrund', AddressType.HolidayPlot],
  ['husbaad', AddressType.Houseboat],
  ['lejlighed', AddressType.Condo],
]);

export const addressTypesReverseMap: ReadonlyMap<AddressType, string> = new Map(
  [...addressTypesMap].map(([word, addressType]) => [addressType, word]),
);

export const realtorsAddressTypesMap: ReadonlyMap<string, AddressType> = new Map([
  ...addressTypesMap,
  ['lystejendom', AddressType.HobbyFarm],
]);

export const caseStatisticAddressTypeMap: ReadonlyMap<string, CaseStatisticAddressType> = new Map([
  ...addressTypes.flatMap(({ value }): [string, CaseStatisticAddressType][] => {
    const addressType = addressTypesMap.get(value);
    return addressType ? [[value, addressType]] : [];
  }),
  ['villa/raekkehus', CaseStatisticAddressType.VillaAndTerracedHouse],
]);

export function toApiAddressType(word: string, words = addressTypesMap) {
  return words.get(word);
}

export function toApiCaseStatisticAddressType(word: string) {
  return caseStatisticAddressTypeMap.get(word);
}

const defaultOptions = [...addressTypes, ...farmAddressTypes];

export function toAddressTypeOption(
  addressType: AddressType,
  options: readonly AddressTypeOption[] = defaultOptions,
  words = addressTypesMap,
) {
  return findOption(addressType, options, words);
}

/** In the order of the address types, without those that the options lack. */
export function toAddressTypeOptions(
  chosen: readonly AddressType[] | null | undefined,
  options?: readonly AddressTypeOption[],
): AddressTypeOption[] {
  return (chosen ?? []).flatMap((addressType) => toAddressTypeOption(addressType, options) ?? []);
}

export function toCaseStatisticAddressTypeOption(addressType: CaseStatisticAddressType) {
  return findOption(addressType, caseStatisticsAddressTypes, caseStatisticAddressTypeMap);
}

function findOption<Type>(
  addressType: Type,
  options: readonly AddressTypeOption[],
  words: ReadonlyMap<string, Type>,
): AddressTypeOption | undefined {
  const word = [...words.keys()].find((key) => words.get(key) === addressType);
  return options.find(({ value }) => value === word);
}
