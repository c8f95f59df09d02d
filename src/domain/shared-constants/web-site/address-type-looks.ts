/*
 * Gives each type of address a text colour class and the name of an icon. The two tables are
 * separate but have the same keys, so a new type needs an entry in both.
 */
import { AddressType } from '@/api-client/enums';

/** A houseboat has neither colour nor icon. */
type Looks = Readonly<Partial<Record<AddressType, string>>>;

/**
 * As the type is partial, the compiler does not report a forgotten address type; looking it up
 * just gives undefined. Colours are no key back to the type, since many share red.
 */
export const addressTypeClasses: Looks = {
  [AddressType.Villa]: 'text-red',
  [AddressType.TerracedHouse]: 'text-purple',
  [AddressType.Condo]: 'text-blue',
  [AddressType.HolidayHouse]: 'text-blue-300',
  [AddressType.Allotment]: 'text-red',
  [AddressType.Cooperative]: 'text-turquoise',
  [AddressType.Farm]: 'text-brown',
  [AddressType.FullYearPlot]: 'text-darkgreen',
  [AddressType.HolidayPlot]: 'text-green',
  [AddressType.VillaApartment]: 'text-salmon',
  [AddressType.CattleFarm]: 'text-red',
  [AddressType.PigFarm]: 'text-red',
  [AddressType.PlantFarm]: 'text-red',
  [AddressType.Forest]: 'text-red',
  [AddressType.HobbyFarm]: 'text-red',
  [AddressType.Special]: 'text-red',
};

/**
 * Icons are shared as well: a pig farm has the same one as a villa apartment, though their colours
 * differ.
 */
export const addressTypeIcons: Looks = {
  [AddressType.Villa]: '100_single',
  [AddressType.TerracedHouse]: '200_single',
  [AddressType.Condo]: '300_single',
  [AddressType.HolidayHouse]: '400_single',
  [AddressType.Allotment]: '100_single',
  [AddressType.Cooperative]: '500_single',
  [AddressType.Farm]: '600_single',
  [AddressType.FullYearPlot]: '700_single',
  [AddressType.HolidayPlot]: '800_single',
  [AddressType.VillaApartment]: '900_single',
  [AddressType.CattleFarm]: 'grey_single',
  [AddressType.PigFarm]: '900_single',
  [AddressType.PlantFarm]: '800_single',
  [AddressType.Forest]: '700_single',
  [AddressType.HobbyFarm]: '600_single',
  [AddressType.Special]: '500_single',
};
