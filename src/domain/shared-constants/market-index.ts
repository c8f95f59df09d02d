/*
 * Tells which kinds of home have price statistics in a zip code, and holds the options and
 * defaults for sold and open cases. The association from address type to zip codes is written out
 * by hand, then turned round once, when the module loads, into one from zip code to address types.
 * Both lookups read that second map, so the list and the yes or no cannot disagree.
 */
import { CaseStatisticAddressType, CaseStatisticLocationType, CaseStatisticType } from '@/api-client/enums';
import { caseStatisticsAddressTypes } from './address-types/address-type-options';
import { MARKET_INDEX_SUPPORTED_ZIP_CODES } from './market-index-zip-codes';

const { Villa, TerracedHouse, VillaAndTerracedHouse, Condo, HolidayHouse } = CaseStatisticAddressType;
const { houses, condos, holidayHouses } = MARKET_INDEX_SUPPORTED_ZIP_CODES;

export const MarketIndexScope = { SoldCases: 'sold', OpenCases: 'open' } as const;
export type MarketIndexScope = (typeof MarketIndexScope)[keyof typeof MarketIndexScope];

export const MARKET_INDEX_DATE_FORMAT = 'yyyy-MM-dd';
export const MARKET_INDEX_FROM_DATE = '2011-01-01';
export const MARKET_INDEX_DEFAULT_LOOKBACK = 156;

export const MARKET_INDEX_DEFAULT_LOCATION = {
  locationType: CaseStatisticLocationType.Country,
  locationName: 'Danmark',
  locationSlug: 'danmark',
} as const;

/**
 * Sold cases offer villas and terraced houses as one option, while open cases offer them apart.
 * The default address types below follow the same split.
 */
export const MARKET_INDEX_SUPPORTED_ADDRESS_TYPE_OPTIONS_SOLD_CASES: readonly string[] = [
  'villa/raekkehus',
  'ejerlejlighed',
  'fritidsbolig',
];
export const MARKET_INDEX_SUPPORTED_ADDRESS_TYPE_OPTIONS_OPEN_CASES: readonly string[] = [
  'villa',
  'raekkehus',
  'ejerlejlighed',
  'fritidsbolig',
];
/**
 * The order is that of `caseStatisticsAddressTypes`, not of the supported values, and a supported
 * value without an option there is dropped silently.
 */
export const MARKET_INDEX_ADDRESS_TYPES_OPTIONS_SOLD_CASES = caseStatisticsAddressTypes.filter(({ value }) =>
  MARKET_INDEX_SUPPORTED_ADDRESS_TYPE_OPTIONS_SOLD_CASES.includes(value),
);
export const MARKET_INDEX_ADDRESS_TYPES_OPTIONS_OPEN_CASES = caseStatisticsAddressTypes.filter(({ value }) =>
  MARKET_INDEX_SUPPORTED_ADDRESS_TYPE_OPTIONS_OPEN_CASES.includes(value),
);

export const MARKET_INDEX_DEFAULT_ADDRESS_TYPES_SOLD_CASES: readonly CaseStatisticAddressType[] = [
  VillaAndTerracedHouse,
];
export const MARKET_INDEX_DEFAULT_ADDRESS_TYPES_OPEN_CASES: readonly CaseStatisticAddressType[] = [Villa];
export const MARKET_INDEX_DEFAULT_PARAMETER_SOLD_CASES = CaseStatisticType.SoldPerAreaPrice;
export const MARKET_INDEX_DEFAULT_PARAMETER_OPEN_CASES = CaseStatisticType.PerAreaPrice;

/**
 * The three kinds of houses share one list of zip codes, so they are supported in the same places.
 * This map must stand above the one derived from it, which is built while the module loads.
 */
export const MARKET_INDEX_ADDRESS_TYPES_ZIP_CODES_ASSOCIATION: ReadonlyMap<
  CaseStatisticAddressType,
  readonly number[]
> = new Map([
  [VillaAndTerracedHouse, houses],
  [Villa, houses],
  [TerracedHouse, houses],
  [Condo, condos],
  [HolidayHouse, holidayHouses],
]);

/** By the zip code's text. */
export const MARKET_INDEX_ZIP_CODES_ADDRESS_TYPES_ASSOCIATION = addressTypesByZipCode();

/**
 * Gives undefined, not an empty list, for a zip code that is in none of the lists.
 */
export function getZipCodeSupportedAddressTypes(zipCode: number | string) {
  return MARKET_INDEX_ZIP_CODES_ADDRESS_TYPES_ASSOCIATION.get(String(zipCode));
}

export function isZipCodeSupportedByAddressType(
  zipCode: number | string,
  addressType: CaseStatisticAddressType,
) {
  return getZipCodeSupportedAddressTypes(zipCode)?.includes(addressType) ?? false;
}

function addressTypesByZipCode(): ReadonlyMap<string, readonly CaseStatisticAddressType[]> {
  const byZipCode = new Map<string, CaseStatisticAddressType[]>();
  for (const [addressType, zipCodes] of MARKET_INDEX_ADDRESS_TYPES_ZIP_CODES_ASSOCIATION) {
    for (const zipCode of zipCodes) {
      // Types are added in the order of the association, so 4200, which is in all three lists,
      // ends with the holiday house. A zip code that stood twice in one list would get its type
      // twice.
      const addressTypes = byZipCode.get(String(zipCode)) ?? [];
      byZipCode.set(String(zipCode), [...addressTypes, addressType]);
    }
  }
  return byZipCode;
}
