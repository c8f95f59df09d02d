import type { AddressType, CaseStatisticAddressType } from '@/api-client/enums';
import {
  type AddressTypeNames,
  addressTypeSynonymMap,
  mapping,
  type PluralNames,
  plurals,
  statisticMapping,
  statisticMappingPlural,
} from '@/domain/shared-constants/address-types/address-type-names';
import type { AddressTypeOption } from '@/domain/shared-constants/address-types/address-type-options';
import { capitalize } from './capitalize';

export type LetterCase = 'capitalize' | 'lower' | 'unchanged';

/** Empty for a kind that the names lack. */
export function formatAddressType(
  addressType: AddressType | CaseStatisticAddressType | null | undefined,
  letterCase: LetterCase = 'capitalize',
  isPlural = false,
  isStatistic = false,
  names: AddressTypeNames = mapping,
  pluralNames: PluralNames = plurals,
): string {
  if (!addressType) return '';
  const name = (isStatistic ? statisticMapping : names).get(addressType) ?? '';
  const pluralName = (isStatistic ? statisticMappingPlural : pluralNames).get(name) ?? '';
  return inLetterCase(isPlural ? pluralName : name, letterCase);
}

/** "Villa/Rækkehus" for a home of two kinds. */
export function formatAddressTypes(
  addressType: AddressType | null | undefined,
  secondaryAddressType?: AddressType | null,
  names?: AddressTypeNames,
  letterCase?: LetterCase,
  isPlural?: boolean,
): string {
  return [addressType, ...(secondaryAddressType ? [secondaryAddressType] : [])]
    .map((kind) => formatAddressType(kind, letterCase, isPlural, false, names))
    .join('/');
}

/** What people call many homes of this kind: "huse" for villas. */
export function formatAddressTypeSynonym(
  addressType: AddressType | null | undefined,
  letterCase: LetterCase = 'lower',
): string {
  const synonym = addressType && addressTypeSynonymMap.get(addressType);
  if (!synonym) return formatAddressType(addressType, letterCase, true);
  return inLetterCase(synonym.plural, letterCase === 'capitalize' ? 'capitalize' : 'lower');
}

/** "Villa +2" */
export function formatAddressTypeOptions(
  options: readonly AddressTypeOption[] | null | undefined,
  placeholder = 'Boligtype',
): string {
  const [first, ...others] = options ?? [];
  if (!first) return placeholder;
  return others.length > 0 ? `${first.text} +${others.length}` : first.text;
}

function inLetterCase(name: string, letterCase: LetterCase) {
  if (letterCase === 'lower') return name.toLocaleLowerCase('da-DK');
  return letterCase === 'capitalize' ? capitalize(name) : name;
}
