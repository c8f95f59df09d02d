import type {
  AddressType,
  CaseDistinction,
  DirectionType,
  DisplayOn,
  MortgageSource,
  PromotionPlatform,
  RegistrationType,
} from '@/api-client/enums';

/**
 * How a parameter goes into the query:
 * - single: one key with the value's text
 * - repeated: one key per member, so none for an empty list
 * - joined: one key with the members joined by ",", also for an empty list
 * - date: one key with the day in UTC; a text goes unchanged
 * - ifSet: as it is given, but left out when empty, zero or false
 */
export type QueryForm = 'single' | 'repeated' | 'joined' | 'date' | 'ifSet';

/** A set or a list. Sets lose equal numbers, so pairs and boxes come as lists. */
export type Members<Value> = ReadonlySet<Value> | readonly Value[];

type QueryParameter<Value> = {
  form: QueryForm;
  /** The key on the wire, where it differs from the parameter's name. */
  key?: string;
  /** Carries the type only. */
  value?: Value;
};

type Text = string;
type Scalar = string | number | boolean;

/** Every query parameter of the backend, the same in all operations that take it. */
export const queryParameters = {
  text: single<Text>(),
  freeText: single<Text>(),

  provinces: repeated<Text>(),
  municipalities: repeated<Text>(),
  cities: repeated<Text>(),
  zipCodes: repeated<Text | number>(),
  roads: repeated<Text>(),
  placeNames: repeated<Text>(),
  additionalCityNames: repeated<Text>(),
  customAreas: repeated<Text>(),
  jurisdictions: repeated<Text>(),
  roadID: single<Text | number>(),
  additionalCityNameID: single<Text | number>(),
  municipalityCode: single<number>(),

  // West, south, east and north.
  bbox: joined<number>(),
  polygon: single<Text>(),
  radius: single<Text>(),
  multiPolygon: ifSet<Text>(),

  addressType: single<AddressType>(),
  addressTypes: joined<AddressType>(),
  distinctions: joined<CaseDistinction>(),
  energyLabel: single<Text>(),
  energyLabels: joined<Text>(),
  registrationTypes: repeated<RegistrationType>(),
  latestRegistrationType: single<RegistrationType>(),

  price: single<number>(),
  priceMin: single<number>(),
  priceMax: single<number>(),
  monthlyExpenseMin: single<number>(),
  monthlyExpenseMax: single<number>(),
  costMin: single<number>(),
  costMax: single<number>(),
  rentMin: single<number>(),
  rentMax: single<number>(),
  depositMin: single<number>(),
  depositMax: single<number>(),
  areaMin: single<number>(),
  areaMax: single<number>(),
  lotAreaMin: single<number>(),
  lotAreaMax: single<number>(),
  basementAreaMin: single<number>(),
  basementAreaMax: single<number>(),
  numberOfRoomsMin: single<number>(),
  numberOfRoomsMax: single<number>(),
  floorMin: single<number>(),
  floorMax: single<number>(),
  levelsMin: single<number>(),
  levelsMax: single<number>(),
  yearBuiltFrom: single<number>(),
  yearBuiltTo: single<number>(),
  yearSoldFrom: single<number>(),
  yearSoldTo: single<number>(),
  yearSoldMin: date(),
  yearSoldMax: date(),
  soldMonthsBack: single<number>(),
  durationMonthsMin: single<number>(),
  durationMonthsMax: single<number>(),
  timeOnMarketMin: single<number>(),
  timeOnMarketMax: single<number>(),
  totalTimeOnMarketMin: single<number>(),
  totalTimeOnMarketMax: single<number>(),
  lastPriceDropAtMax: single<number>(),

  balcony: single<boolean>(),
  terrace: single<boolean>(),
  elevator: single<boolean>(),
  presale: single<boolean>(),
  sold: single<boolean>(),
  highlighted: single<boolean>(),
  petsAllowed: single<boolean>(),
  rightOfFirstRefusal: single<boolean>(),
  filterBasement: single<boolean>(),
  filterOpenHouse: single<boolean>(),
  filterPriceDrop: single<boolean>(),
  ignoreApproximateLocation: single<boolean>(),
  includeCustom: single<boolean>(),

  onMarket: single<boolean>('on_market'),
  rent: single<boolean>(),
  preview: single<boolean>(),
  favoriteFolderID: single<Text>(),

  realtorID: single<Text>(),
  realtorBranchName: single<Text>(),
  locationType: single<Text>(),
  locationName: single<Text>(),

  sortBy: single<Text>(),
  sortAscending: single<boolean>(),
  // Longitude and latitude.
  sortByDistanceCenter: repeated<number>(),
  page: single<number>(),
  perPage: single<number>('per_page'),
  limit: single<number>(),

  z: single<number>(),
  tileX: single<number>(),
  tileY: single<number>(),
  c: single<Scalar>(),
  scale: single<Scalar>(),
  dotType: single<Scalar>(),

  direction: single<DirectionType>(),
  displayOn: single<DisplayOn>(),
  platform: single<PromotionPlatform>(),
  mortgageSource: single<MortgageSource>(),
  sessionID: single<Text>(),
  exclude: joined<Text>(),
  userID: single<Text>(),
  interactionType: single<Text>(),
  granularity: single<Text>(),
  urlPassThroughParams: single<Text>('url_pass_through_params'),

  priceUnder2M: single<Scalar>(),
  livingAreaUnder160: single<Scalar>(),
  timeOnMarketLessThan: single<number>(),
  timeOnMarketGreaterThan: single<number>(),
  totalTimeOnMarketLessThan: single<number>(),
  totalTimeOnMarketGreaterThan: single<number>(),
};

export type QueryParameterName = keyof typeof queryParameters;

export type QueryParameterValue<Name extends QueryParameterName> = NonNullable<
  (typeof queryParameters)[Name]['value']
>;

function single<Value>(key?: string): QueryParameter<Value> {
  return { form: 'single', key };
}

function repeated<Value>(): QueryParameter<Members<Value>> {
  return { form: 'repeated' };
}

function joined<Value>(): QueryParameter<Members<Value>> {
  return { form: 'joined' };
}

function date(): QueryParameter<Date | string> {
  return { form: 'date' };
}

function ifSet<Value>(): QueryParameter<Value | readonly Value[]> {
  return { form: 'ifSet' };
}
