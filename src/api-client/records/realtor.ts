import type {
  AddressType,
  RealtorRatingStateEnum,
  RealtorStatsLocationType,
  RealtorStatsStatusClassification,
} from '@/api-client/enums';
import type { ResponsiveImage } from './image';

/** One office of a realtor chain. */
export type Realtor = {
  realtorID: string;
  name?: string;
  /** May hold "#" followed by digits. */
  slug: string;
  _links?: { self: { href: string } };
  url?: string;
  contactInformation: RealtorContactInformation;
  /** The chain. */
  realtorBranch: { realtorBranchID: string; name: string; logo?: ResponsiveImage };
  image?: ResponsiveImage;
  descriptionTitle?: string;
  descriptionBody?: string;
  isNew?: boolean;
  preferred?: boolean;
  associationOfDanishRealtorsMember?: boolean;
  numberOfEmployees?: number;
  numberOfRealtors?: number;
  broadcast?: { percentage?: number; target?: number };
  rating?: { seller?: RealtorScore; buyer?: RealtorScore };
  ratings?: { seller?: { questions?: RealtorQuestion[] }; buyer?: { questions?: RealtorQuestion[] } };
  /** Share of homes sold, in per cent. */
  salesPercentages?: RealtorLocationLists<RealtorSalesPercentage>;
  stats?: {
    open?: RealtorLocationStatistics;
    sold?: RealtorLocationStatistics;
  };
};

export type RealtorContactInformation = {
  roadName?: string;
  houseNumber?: string;
  floor?: string;
  door?: string;
  zipCode?: number;
  cityName?: string;
  email?: string;
  phone?: string;
};

export type RealtorScore = {
  score: number;
  /** How many answers the score rests on. */
  basis: number;
  state?: RealtorRatingStateEnum;
};

export type RealtorQuestion = {
  text: string;
  /** The office beside all offices of its province. */
  scores: { realtor?: RealtorScore; province?: RealtorScore };
};

/** Under `all` stand the figures without restriction to a location. */
export type RealtorLocationLists<Item> = { [location in 'all' | RealtorStatsLocationType]?: Item[] };

/** The same figures by kind of property, in a list or in a set. */
export type RealtorLocationStatistics = {
  [location in keyof RealtorLocationLists<unknown>]?:
    | readonly RealtorStatistic[]
    | ReadonlySet<RealtorStatistic>;
};

export type RealtorSalesPercentage = {
  addressType?: AddressType;
  locationType?: RealtorStatsLocationType;
  locationName?: string;
  salesPercentage: number;
};

export type RealtorStatistic = {
  /** Absent in the total over all kinds of property. */
  addressType?: AddressType;
  locationType?: 'all' | RealtorStatsLocationType;
  locationName?: string;
  status?: RealtorStatsStatusClassification;
  /** Number of homes. */
  amount?: number;
  presaleAmount?: number;
  price?: number;
  perAreaPrice?: number;
  priceChangePercentage?: number;
  /** In days. */
  timeOnMarket?: number;
};
