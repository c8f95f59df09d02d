import { type AddressType, CaseStatisticAddressType, CaseStatisticLocationType } from '@/api-client/enums';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { isZipCodeSupportedByAddressType } from '@/domain/shared-constants/market-index';
import { formatZipCode } from '@/domain/shared-formatters/format-location';

/** The homes that a home is compared with. */
export type StatisticsArea = {
  statisticsAddressType: CaseStatisticAddressType;
  locationType: CaseStatisticLocationType;
  locationName: string;
  locationLabel: string;
};

const { Villa, TerracedHouse, VillaAndTerracedHouse, Condo, HolidayHouse } = CaseStatisticAddressType;

/** Only these kinds have enough sales to compare with. */
const STATISTICS_TYPE: { [type in AddressType]?: CaseStatisticAddressType } = {
  [Villa]: VillaAndTerracedHouse,
  [TerracedHouse]: VillaAndTerracedHouse,
  [Condo]: Condo,
  [HolidayHouse]: HolidayHouse,
};

/** The zip code of a home where enough is sold there, and its municipality elsewhere. */
export function statisticsArea({
  addressType,
  address,
}: Pick<CaseModel, 'addressType' | 'address'>): StatisticsArea | undefined {
  const statisticsAddressType = STATISTICS_TYPE[addressType];
  if (!statisticsAddressType || !address) return undefined;

  const { zip, municipality } = address;
  if (zip && isZipCodeSupportedByAddressType(zip.zipCode, statisticsAddressType)) {
    const locationLabel = formatZipCode(zip);
    return {
      statisticsAddressType,
      locationType: CaseStatisticLocationType.ZipCode,
      locationName: locationLabel.slice(0, ZIP_CODE_LENGTH),
      locationLabel,
    };
  }
  const name = municipality?.name;
  return name
    ? {
        statisticsAddressType,
        locationType: CaseStatisticLocationType.Municipality,
        locationName: name,
        locationLabel: `${name} kommune`,
      }
    : undefined;
}

const ZIP_CODE_LENGTH = 4;
