import type { AddressType, RegistrationType } from '@/api-client/enums';
import type { Case } from './case';
import type { GisPoint } from './gis-point';
import type { ImageSource, ResponsiveImage } from './image';
import type { Municipality } from './municipality';

/** One property at one address. Areas are in square metres, amounts in kroner, dates YYYY-MM-DD. */
export type Address = PostalAddress & {
  addressID: string;
  /** Words of the address joined by "-"; ends in the address id or in the 19-character address key. */
  slug: string;
  _links?: { self: { href: string } };
  municipality: Municipality;
  coordinates?: GisPoint;

  addressType?: AddressType;
  livingArea?: number;
  /** Basements and outhouses are counted by their use value. */
  weightedArea?: number;
  /** Possibly in lower case. */
  energyLabel?: string;
  isPublic?: boolean;
  /** The first one is the main building. */
  buildings?: Building[];

  cases?: Case[];
  daysOnMarket?: DaysOnMarket;
  /** Newest first. */
  registrations?: Registration[];
  /** On maps: the amount of the newest one. */
  lastRegistrationPrice?: number;

  latestValuation?: number;
  allowNewValuationInfo?: boolean;
  bfeNumbers?: (string | number)[];
  propertyNumber?: number;

  localConditions?: LocalConditions;
  statistics?: AddressStatistics;
  /** In metres. */
  distanceToNearbyLocations?: { trainStation?: number; busStop?: number };
  energyLabelImprovement?: { improvementCase?: string; sparEnergiLink?: string; current?: string };
  detailedInformation?: { BBR?: BuildingRegisterEntry[] };
  foreclosure?: AddressForeclosure;
  /** An older form of the history. The app asks for the timeline instead. */
  events?: { title?: string; date?: string; description?: string; type?: string; price?: number }[];
};

export type PostalAddress = {
  roadName?: string;
  /** Possibly with a letter. */
  houseNumber?: string;
  /** "-1" is the basement, "0" the ground floor. */
  floor?: string;
  door?: string;
  zipCode?: number;
  cityName?: string;
  placeName?: string;

  road?: { name: string };
  city?: { name: string };
  zip?: { zipCode: number; name: string };
  place?: { name: string };
};

export type Building = {
  buildingName?: string;
  buildingNumber?: string;
  housingArea?: number;
  businessArea?: number;
  otherArea?: number;
  totalArea?: number;
  numberOfFloors?: number;
  numberOfKitchens?: number;
  numberOfRooms?: number;
  numberOfToilets?: number;
  yearBuilt?: number;
  yearRenovated?: number;
  externalWallMaterial?: string;
  supplementaryExternalWallMaterial?: string;
  roofingMaterial?: string;
  supplementaryRoofingMaterial?: string;
  heatingInstallation?: string;
  supplementaryHeating?: string;
  asbestosContainingMaterial?: string;
};

/** One registered sale. */
export type Registration = {
  registrationID?: string;
  type?: RegistrationType;
  date?: string;
  amount?: number;
  /** Of the property at the time of the sale. */
  area?: number;
  perAreaPrice?: number;
  municipalityCode?: number;
  propertyNumber?: number;
};

export type DaysOnMarket = {
  total?: number;
  realtors?: unknown[] | null;
};

export type RiskLevel = 'veryLow' | 'low' | 'medium' | 'high' | 'veryHigh';
export type WaterHardness = 'verySoft' | 'soft' | 'medium' | 'hard' | 'veryHard';

export type LocalConditions = {
  localPlan?: { date?: string; url?: string };
  burglaryRisk?: {
    value?: RiskLevel;
    municipalityAverage?: number;
    provinceAverage?: number;
    countryAverage?: number;
  };
  radonInMunicipality?: RiskLevel;
  waterHardness?: WaterHardness;
  /** Distances in metres. */
  soilPollution?: { evidenceLevel?: string; distance?: number }[];
};

export type AddressStatistics = {
  municipality?: {
    averagePlacePrice?: number;
    averageWeightedArea?: number;
    averageTimeOnMarket?: number;
    averageSalesDiscount?: number;
  };
  area?: { homesForSale?: number };
};

/** One building as the public building register describes it. */
export type BuildingRegisterEntry = {
  buildingName?: string;
  valuationDate?: string;
  propertyValue?: number;
  lotValue?: number;
  cadastreNumber?: string;
  homeownersAssociationCode?: string;
  propertyType?: string;
  yearRenovated?: number;
  housingArea?: number;
  businessArea?: number;
  unspecifiedArea?: number;
  combinedArea?: number;
  numberOfFloors?: number;
  heatingInstallation?: string;
  supplementaryHeating?: string;
  supplementaryHeatingUtility?: string;
  numberOfBuildingsWithKitchen?: number;
  kitchenAccess?: string;
  toiletAccess?: string;
  numberOfToilets?: number;
  bathAccess?: string;
  numberOfBaths?: number;
  yearBuilt?: number;
  externalWallMaterial?: string;
  supplementaryExternalWallMaterial?: string;
  roofingMaterial?: string;
  supplementaryRoofingMaterial?: string;
  asbestosContainingMaterial?: boolean;
};

export type AddressForeclosure = {
  descriptionTitle?: string;
  descriptionBody?: string;
  courtCaseUrl?: string;
  addressType?: AddressType;
  auction?: ForeclosureAuction;
  trafficSummary?: { views?: TrafficCounts; referrals?: TrafficCounts; downloads?: TrafficCounts };
  defaultImage?: ResponsiveImage;
  images?: ResponsiveImage[];
  _links?: { self: { href: string } };
};

export type ForeclosureAuction = {
  /** Date and time. */
  date?: string;
  asNumber?: string;
  /** The day of its notice in the official gazette. */
  statstidende?: string;
  referralUrl?: string;
  referralCount?: number;
  auctionNumber?: number;
  highestBid?: number;
  requester?: { name?: string; logoUrl?: Omit<ImageSource, 'size'>; address?: ForeclosureAddress };
  court?: {
    name?: string;
    phoneNumber?: string;
    email?: string;
    fax?: string;
    phoneOpeningHours?: string;
    address?: ForeclosureAddress;
  };
};

export type ForeclosureAddress = PostalAddress &
  Partial<Pick<Address, 'municipality' | 'coordinates' | 'daysOnMarket'>>;

export type TrafficCounts = { day?: number; week?: number; month?: number };
