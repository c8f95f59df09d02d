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
  /** The towns as a map of the whole country names them: "Aarhus" for all its parts. */
  cities: readonly City[];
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

/** What the searches read. Everything else about a home is derived from its id when it is asked for. */
export type Home = {
  /** Position in `World.homes`. */
  index: number;
  /** A number to draw from, for what must differ from home to home. */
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
  /** "0" is the ground floor; absent for houses. */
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

  /** 0 for a plot. */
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
  /** Sold before it is built. */
  isPresale: boolean;

  /** With the present realtor. */
  daysOnMarket: number;
  totalDaysOnMarket: number;
  isHighlighted: boolean;
  /** Whole days from today; absent when no open house is planned. */
  openHouseInDays?: number;
  realtor: RealtorOffice;

  /** The latest registered sale. */
  sale?: { daysAgo: number; price: number; type: RegistrationType };
  rental?: RentalAgreement;
};

export type RentalAgreement = {
  /** Absent when the home is free now. */
  availableInDays?: number;
  /** Absent when the period is unlimited. */
  longestMonths?: number;
  petsAllowed?: boolean;
  rightOfFirstRefusal?: boolean;
};

/** Longitude and latitude, as in every list of points here. */
export type Point = readonly [longitude: number, latitude: number];

export type Road = {
  index: number;
  name: string;
  /** Four digits at most, its own within the municipality. */
  code: number;
  town: Town;
  /** That of the town, or one out of its range. */
  zipCode: number;
  /** From one end to the other. Its homes lie along this line. */
  line: readonly Point[];
  /** Along a quay only boats have addresses. */
  kind: 'main' | 'residential' | 'holiday' | 'quay';
};

/** A town, or a part of a large one with a postal district or a name of its own. */
export type Town = {
  index: number;
  /** As it stands on a map: "Aarhus C", "Risskov", "Søften". */
  name: string;
  /** What people search for: "Aarhus" for "Aarhus C". */
  city: string;
  /** The postal district. */
  zip: ZipCode;
  /** Where the town is one of several places in its postal district. */
  place?: string;
  municipality: Municipality;
  latitude: number;
  longitude: number;
  population: number;
  /** How far its roads reach from the centre. */
  radiusKm: number;
  character: 'flats' | 'houses' | 'holiday';
};

export type City = Pick<Town, 'name' | 'latitude' | 'longitude' | 'population'>;

type ZipCode = {
  /** The first one of a range. */
  code: number;
  /** Only of a range, as in 1050-1473 København K. */
  lastCode?: number;
  name: string;
};

export type Municipality = {
  code: number;
  name: string;
  province: string;
  region: string;
  population: number;
  /** In per cent. */
  incomeTax: number;
  /** Kroner per square metre of an ordinary house. */
  housePrice: number;
};

export type RealtorOffice = {
  index: number;
  realtorID: string;
  chain: RealtorChain;
  municipality: Municipality;
  town: Town;
};

export type RealtorChain = { index: number; branchID: string; name: string; domain: string };
