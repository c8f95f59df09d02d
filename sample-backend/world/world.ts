import type { AddressType, EnergyLabel, RegistrationType } from '@/api-client/enums';

/**
 * The Denmark of the sample backend. It is the same on every start; only the dates move, as they are
 * counted back from the day of the start.
 */
export type World = {
  /** The start of the day on which the server started. */
  today: Date;
  homes: readonly Home[];
  roads: readonly Road[];
  towns: readonly Town[];
  municipalities: readonly Municipality[];
  /** Offices, not chains. */
  realtors: readonly RealtorOffice[];
  homeByAddressID(addressID: string): Home | undefined;
  /** Homes for sale and to rent. */
  homeByCaseID(caseID: string): Home | undefined;
  /** Homes that are coming soon. */
  homeByPreviewID(previewID: string): Home | undefined;
};

export type HomeStatus = 'forSale' | 'sold' | 'toRent' | 'comingSoon';

/** What the searches read. Everything else about a home is derived from `seed` when it is asked for. */
export type Home = {
  /** Position in `World.homes`. */
  index: number;
  seed: number;
  status: HomeStatus;
  addressID: string;
  /** Only where the home has a listing: for sale or to rent. */
  caseID?: string;
  /** Only where the home is coming soon. */
  previewID?: string;

  addressType: AddressType;
  road: Road;
  houseNumber: string;
  /** "0" is the ground floor, "-1" the basement; absent for houses. */
  floor?: string;
  door?: string;
  latitude: number;
  longitude: number;

  /** In kroner: asked, expected or paid; the deposit of a home to rent. */
  price: number;
  /** In kroner: the owner's expenses; the rent of a home to rent. */
  monthlyExpense: number;
  /** In per cent, negative for a drop, 0 for none. */
  priceChangePercentage: number;
  lastPriceDropDaysAgo?: number;

  livingArea: number;
  weightedArea: number;
  lotArea: number;
  basementArea: number;
  rooms: number;
  levels: number;
  yearBuilt: number;
  energyLabel?: EnergyLabel;
  hasBalcony: boolean;
  hasTerrace: boolean;
  hasElevator: boolean;

  /** With the present realtor. */
  daysOnMarket: number;
  totalDaysOnMarket: number;
  isHighlighted: boolean;
  /** Whole days from today; absent when no open house is planned. */
  openHouseInDays?: number;
  realtor: RealtorOffice;

  /** The latest registered sale. */
  sale?: { daysAgo: number; price: number; type: RegistrationType };
  rental?: {
    availableInDays?: number;
    longestMonths?: number;
    petsAllowed?: boolean;
    rightOfFirstRefusal?: boolean;
  };
};

/** Longitude and latitude, as in every list of points here. */
export type Point = readonly [longitude: number, latitude: number];

export type Road = {
  index: number;
  name: string;
  code: number;
  town: Town;
  zip: ZipCode;
  /** From one end to the other. Its homes lie along this line. */
  line: readonly Point[];
  kind: 'main' | 'residential' | 'coast';
};

export type Town = {
  index: number;
  name: string;
  latitude: number;
  longitude: number;
  population: number;
  /** How far its roads reach from the centre. */
  radiusKm: number;
  municipality: Municipality;
  zips: readonly ZipCode[];
};

export type ZipCode = { code: number; name: string };

export type Municipality = {
  code: number;
  name: string;
  province: string;
  region: string;
  population: number;
};

export type RealtorOffice = {
  index: number;
  realtorID: string;
  chain: string;
  name: string;
  town: Town;
};
