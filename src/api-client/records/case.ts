import type { AddressType, CaseDistinction, CaseLabel, CaseTimelineEventType } from '@/api-client/enums';
import type { Address } from './address';
import type { GisPoint } from './gis-point';
import type { ResponsiveImage } from './image';
import type { Realtor } from './realtor';

/**
 * One listing: a home for sale, a cooperative home or a rental. Areas are in square metres, amounts
 * in kroner. Answers to map searches carry little more than the pins need.
 */
export type Case = {
  caseID: string;
  _links?: { self: { href: string } };
  /** That of the address. */
  slug?: string;
  providerCaseID?: string;
  /** The case's page at the realtor. */
  caseUrl?: string;
  /** "open" (`CaseStatus`) while on the market; the texts for the time after that have no names. */
  status?: string;
  distinction?: CaseDistinction;
  addressType: AddressType;
  secondaryAddressType?: AddressType;
  label?: CaseLabel;
  highlighted?: boolean;

  address?: Omit<Address, 'cases'>;
  coordinates?: GisPoint;

  /** Of a rental: the deposit. */
  priceCash?: number;
  /** Negative for a drop. */
  priceChangePercentage?: number;
  perAreaPrice?: number;
  unitPrice?: number;
  /** Of a rental: the monthly rent. */
  monthlyExpense?: number;
  /** A financing example; the mortgages are per month. */
  realEstate?: { downPayment?: number; grossMortgage?: number; netMortgage?: number };
  cooperative?: CooperativeEconomy;
  rental?: RentalTerms;

  housingArea?: number;
  weightedArea?: number;
  lotArea?: number;
  basementArea?: number;
  numberOfRooms?: number;
  numberOfFloors?: number;
  numberOfToilets?: number;
  yearBuilt?: number;
  hasBalcony?: boolean;
  hasTerrace?: boolean;
  hasElevator?: boolean;
  /** Possibly in lower case. */
  energyLabel?: string;

  daysOnMarket?: number;
  timeOnMarket?: TimeOnMarket;

  descriptionTitle?: string;
  descriptionBody?: string;
  /** In display order. */
  images?: ResponsiveImage[];
  defaultImage?: ResponsiveImage;
  /** A single picture that stands in for `images`. */
  image?: ResponsiveImage;
  floorPlanImages?: ResponsiveImage[];

  nextOpenHouse?: OpenHouse;
  realtor?: Realtor;

  totalClickCount?: number;
  totalFavourites?: number;
  pageViews?: number;
};

export type CooperativeEconomy = {
  allocation?: number;
  associationDebt?: number;
  grossFinancing?: number;
  netFinancing?: number;
  paymentFinancing?: number;
  loanDescription?: string;
  maxPrice?: number;
  mortgageMaxed?: boolean;
  technicalPrice?: number;
  utilities?: number;
};

export type RentalTerms = {
  /** YYYY-MM-DD; absent when the home is free now. */
  from?: string;
  /** In months; absent when the period is unlimited. */
  maxRentalMonth?: number;
  petsAllowed?: boolean;
  rightOfFirstRefusal?: boolean;
  prepaidRent?: number;
};

export type TimeOnMarket = {
  /** With the present realtor. */
  current?: { days: number };
  /** In all, with one entry per realtor that has had the case. */
  total?: { days: number; realtors?: RealtorTimeOnMarket[] };
};

export type RealtorTimeOnMarket = { days: number; realtorId?: string; realtorName?: string };

export type OpenHouse = {
  /** Date and time in UTC. */
  date: string;
  /** In minutes. */
  duration?: number;
  /** Whether sign-up is required. */
  signUp?: boolean;
  signUpUrl?: string;
};

export type CaseTotals = {
  /** Clicks from the case to the realtor. */
  totalClickCount?: number;
  /** Users who have saved the home. */
  totalFavourites?: number;
};

export type CaseTimelineEvent = {
  type: CaseTimelineEventType;
  [field: string]: unknown;
};

/** A series of visits, handed on unread. */
export type CaseTraffic = Record<string, unknown>;
