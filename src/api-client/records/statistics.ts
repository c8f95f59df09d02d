import type {
  CaseStatisticAddressType,
  CaseStatisticLocationType,
  CaseStatisticType,
} from '@/api-client/enums';

/** Asks for one series of market statistics. */
export type CasesStatsRequestBodyItem = {
  type: CaseStatisticType;
  locationType: CaseStatisticLocationType;
  /** A municipality's name, a four-digit zip code, or "Danmark" for the whole country. */
  locationName: string;
  addressType: CaseStatisticAddressType;
  /** YYYY-MM-DD. */
  from: string;
  /** YYYY-MM-DD. */
  to: string;
};

/** One point of a series. */
export type CaseStatistic = {
  type: CaseStatisticType;
  locationName: string;
  addressType: CaseStatisticAddressType;
  from: string;
  to: string;
  value: number;
};
