import { AddressType } from '@/api-client/enums';
import { COLORS } from './colors';

const COLOR_BY_ADDRESS_TYPE: Partial<Record<string, string>> = {
  [AddressType.Villa]: COLORS.red.primary,
  [AddressType.TerracedHouse]: COLORS.theme.purple.DEFAULT,
  [AddressType.Condo]: COLORS.theme.blue.DEFAULT,
  [AddressType.HolidayHouse]: COLORS.theme.yellow.DEFAULT,
  [AddressType.Farm]: COLORS.theme.brown.DEFAULT,
  [AddressType.FullYearPlot]: COLORS.theme.green[700],
  [AddressType.HolidayPlot]: COLORS.theme.green.DEFAULT,
  [AddressType.VillaApartment]: COLORS.theme.orange.DEFAULT,
  [AddressType.Cooperative]: COLORS.theme.blue[300],
};

/** The colour that tells the kinds of homes apart on the map; black for a kind without one of its own. */
export function getColorByAddressType(addressType?: string | null): string {
  return COLOR_BY_ADDRESS_TYPE[addressType ?? ''] ?? COLORS.black;
}
