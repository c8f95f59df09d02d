import { AddressType } from '@/api-client/enums';
import { AddressTypeSingular } from './address-type-names';
import { soldAddressTypes } from './address-type-options';
import { toApiAddressType } from './address-type-words';

export type AvailableAddressType = { text: string; type: AddressType };

/** What the app's filters offer. All of them chosen is the same as none. */
export const mobileAvailableAddressTypes: readonly AvailableAddressType[] = (
  [
    'Villa',
    'Condo',
    'TerracedHouse',
    'Cooperative',
    'VillaApartment',
    'Farm',
    'FullYearPlot',
    'HolidayPlot',
    'HolidayHouse',
    'Houseboat',
  ] as const
).map((kind) => ({ text: AddressTypeSingular[kind], type: AddressType[kind] }));

/** Searched when no type is chosen. */
export const allDefaultAddressTypes: readonly AddressType[] = [
  AddressType.Villa,
  AddressType.Condo,
  AddressType.TerracedHouse,
  AddressType.HolidayHouse,
  AddressType.Cooperative,
  AddressType.Farm,
  AddressType.HobbyFarm,
  AddressType.FullYearPlot,
  AddressType.VillaApartment,
  AddressType.HolidayPlot,
  AddressType.Houseboat,
];

export const allSoldAddressTypes: readonly AddressType[] = soldAddressTypes.flatMap(
  ({ value }) => toApiAddressType(value) ?? [],
);

/** Among farms, "landejendom" is a hobby farm. */
export const allFarmAddressTypes: readonly AddressType[] = [
  AddressType.CattleFarm,
  AddressType.PigFarm,
  AddressType.PlantFarm,
  AddressType.Forest,
  AddressType.HobbyFarm,
  AddressType.Special,
];

export const plotApiAddressTypes: readonly AddressType[] = [
  AddressType.HolidayPlot,
  AddressType.FullYearPlot,
];

/** People who look for farms mean hobby farms too. */
export function includeHobbyFarm(types: readonly AddressType[]): readonly AddressType[] {
  return types.includes(AddressType.Farm) ? [...types, AddressType.HobbyFarm] : types;
}
