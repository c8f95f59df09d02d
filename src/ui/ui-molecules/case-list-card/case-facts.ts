import { AddressType } from '@/api-client/enums';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { rentalAddressTypesSynonyms } from '@/domain/shared-constants/address-types/address-type-names';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { formatNumber } from '@/domain/shared-formatters/format-number';

export type CustomAttribute = { prop: keyof CaseModel; formatter: (value: string) => string };

const PLOTS: readonly AddressType[] = [AddressType.HolidayPlot, AddressType.FullYearPlot];

/** The two facts that people compare first. What a listing lacks is left out. */
export function caseFacts(home: CaseModel, customAttributes?: readonly CustomAttribute[]): string[] {
  const facts = customAttributes
    ? customAttributes.map(({ prop, formatter }) => home[prop] != null && formatter(String(home[prop])))
    : PLOTS.includes(home.addressType)
      ? plotFacts(home)
      : homeFacts(home);
  return facts.filter((fact) => typeof fact === 'string');
}

function plotFacts({ lotArea, monthlyExpense }: CaseModel) {
  return [
    lotArea != null && `Grund: ${lotArea} m²`,
    !!monthlyExpense && `Ejerudg. ${formatNumber(monthlyExpense)} kr./md`,
  ];
}

function homeFacts({ housingArea, numberOfRooms }: CaseModel) {
  return [
    `${housingArea ?? '-'} m²`,
    numberOfRooms != null && `${numberOfRooms} ${numberOfRooms > 1 ? 'værelser' : 'værelse'}`,
  ];
}

/** A flat to rent is a "Lejlighed", one for sale an "Ejerlejlighed". */
export function caseTypeName({ addressType }: { addressType?: AddressType }, isForRent: boolean): string {
  return isForRent
    ? formatAddressType(addressType, 'capitalize', false, false, rentalAddressTypesSynonyms)
    : formatAddressType(addressType);
}

/** A rental's `priceCash` is its deposit, so its rent comes first. */
export function casePrice({ priceCash, monthlyExpense }: CaseModel, isForRent: boolean): string {
  if (isForRent && monthlyExpense) return `${formatNumber(monthlyExpense)} kr./mdr. leje`;
  return `${priceCash == null ? '-' : formatNumber(priceCash)} kr.`;
}
