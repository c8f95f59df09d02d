import {
  defaultBasementAreaMax,
  defaultCaseMaxHousingArea,
  defaultCaseMaxPrice,
  defaultCostMax,
  defaultFloorMax,
  defaultLevelsMax,
  defaultLotAreaMax,
  defaultMonthlyExpenseMax,
  defaultNumberOfRoomsMax,
  defaultRentalsMaxDeposit,
  defaultRentalsMaxRent,
  defaultTimeOnMarketMax,
  defaultYearBuiltFrom,
  minYearSoldFrom,
} from '../shared-constants/filter-bounds';

/** Lists and pins of each kind of home, and the tiles of all maps. */
export type FilterReader = 'cases' | 'rentals' | 'previews' | 'sold' | 'tiles';

type FilterFacts = {
  /** Who takes it. */
  sentTo: readonly FilterReader[];
  /** What these call it, where that differs. */
  sentAs?: string;
  /** The value at which its control narrows nothing, so that the filter is unset. */
  offAt?: number | false | 'this year';
  /** People see these as one filter, and so they count as one. */
  countsAs?: string;
  /** Narrows a search by more than places and kinds of home. */
  narrows?: true;
  /** Kept in recent and saved searches. */
  isSaved?: true;
};

const price = {
  countsAs: 'price',
  narrows: true,
  isSaved: true,
  sentTo: ['cases', 'previews', 'sold', 'tiles'],
} as const;
const area = {
  countsAs: 'area',
  narrows: true,
  isSaved: true,
  sentTo: ['cases', 'rentals', 'previews', 'sold', 'tiles'],
} as const;
const building = { narrows: true, isSaved: true, sentTo: ['cases', 'rentals', 'previews', 'tiles'] } as const;
const rooms = {
  ...building,
  countsAs: 'rooms',
  sentTo: ['cases', 'rentals', 'previews', 'sold', 'tiles'],
} as const;
const plot = { narrows: true, isSaved: true, sentTo: ['cases', 'previews', 'tiles'] } as const;
const cost = { countsAs: 'cost', narrows: true, isSaved: true, sentTo: ['cases'] } as const;
const time = { countsAs: 'timeOnMarket', narrows: true, isSaved: true } as const;
const rental = { sentTo: ['rentals', 'tiles'] } as const;
const sale = { countsAs: 'yearSold', narrows: true, sentTo: ['sold', 'tiles'] } as const;
const onTilesOnly = { narrows: true, sentTo: ['tiles'] } as const;
const comfort = { offAt: false, countsAs: 'comfort', narrows: true, isSaved: true } as const;

const BOUNDS = {
  priceMin: { ...price, offAt: 0 },
  priceMax: { ...price, offAt: defaultCaseMaxPrice },
  areaMin: { ...area, offAt: 0 },
  areaMax: { ...area, offAt: defaultCaseMaxHousingArea },
  numberOfRoomsMin: { ...rooms, offAt: 0 },
  numberOfRoomsMax: { ...rooms, offAt: defaultNumberOfRoomsMax },
  floorMin: { ...building, countsAs: 'floor', offAt: 0 },
  floorMax: { ...building, countsAs: 'floor', offAt: defaultFloorMax },
  // One level is a bound: a home may have none, as a plot has.
  levelsMin: { ...building, countsAs: 'levels', offAt: 0 },
  levelsMax: { ...building, countsAs: 'levels', offAt: defaultLevelsMax },
  lotAreaMin: { ...plot, countsAs: 'lotArea', offAt: 0 },
  lotAreaMax: { ...plot, countsAs: 'lotArea', offAt: defaultLotAreaMax },
  yearBuiltFrom: { ...plot, countsAs: 'yearBuilt', offAt: defaultYearBuiltFrom },
  yearBuiltTo: { ...plot, countsAs: 'yearBuilt', offAt: 'this year' },
  costMin: { ...cost, offAt: 0 },
  costMax: { ...cost, offAt: defaultCostMax },
  timeOnMarketMin: { ...time, offAt: 0, sentTo: ['cases', 'tiles'] },
  timeOnMarketMax: { ...time, offAt: defaultTimeOnMarketMax, sentTo: ['cases', 'rentals', 'tiles'] },
  rentMin: { ...rental, countsAs: 'rent', offAt: 0 },
  rentMax: { ...rental, countsAs: 'rent', offAt: defaultRentalsMaxRent },
  depositMin: { ...rental, countsAs: 'deposit', offAt: 0 },
  depositMax: { ...rental, countsAs: 'deposit', offAt: defaultRentalsMaxDeposit },
  yearSoldFrom: { ...sale, offAt: minYearSoldFrom },
  yearSoldTo: { ...sale, offAt: 'this year' },
  monthlyExpenseMin: { ...onTilesOnly, offAt: 0 },
  monthlyExpenseMax: { ...onTilesOnly, offAt: defaultMonthlyExpenseMax },
  basementAreaMin: { ...onTilesOnly, offAt: 0 },
  basementAreaMax: { ...onTilesOnly, offAt: defaultBasementAreaMax },
  lastPriceDropAtMax: { sentTo: ['cases', 'rentals', 'tiles'] },
  // Narrows the list of sold homes alone.
  soldMonthsBack: { sentTo: [] },
  durationMonthsMin: { sentTo: ['tiles'] },
  durationMonthsMax: { sentTo: ['tiles'] },
} as const satisfies Record<string, FilterFacts>;

const FLAGS = {
  filterBasement: { ...comfort, sentTo: ['cases', 'previews', 'tiles'] },
  filterOpenHouse: { ...comfort, sentTo: ['cases', 'tiles'] },
  filterPriceDecrease: { ...comfort, sentTo: ['cases', 'tiles'], sentAs: 'filterPriceDrop' },
  balcony: { ...comfort, sentTo: ['cases', 'rentals', 'tiles'] },
  terrace: { ...comfort, sentTo: ['cases', 'rentals', 'tiles'] },
  elevator: { ...comfort, sentTo: ['cases', 'rentals', 'tiles'] },
  preSale: { ...comfort, countsAs: 'preSale', sentTo: ['cases', 'tiles'], sentAs: 'presale' },
  petsAllowed: { sentTo: ['tiles'] },
  rightOfFirstRefusal: { sentTo: ['tiles'] },
} as const satisfies Record<string, FilterFacts>;

/** Every number and switch of a search, and what becomes of it. A new filter begins here. */
const FILTER_TABLE = { ...BOUNDS, ...FLAGS };

type FilterTable = typeof FILTER_TABLE;
export type SearchBound = keyof typeof BOUNDS;
export type SearchFlag = keyof typeof FLAGS;
type PlainFilter = keyof FilterTable;

type FieldsWith<Fact extends keyof FilterFacts> = {
  [field in PlainFilter]: FilterTable[field] extends Record<Fact, unknown> ? field : never;
}[PlainFilter];

/** What a reader calls the filters that it takes. */
export type SentTo<Reader extends FilterReader> = {
  [field in PlainFilter]: Reader extends FilterTable[field]['sentTo'][number]
    ? FilterTable[field] extends { sentAs: infer Name }
      ? Name
      : field
    : never;
}[PlainFilter];

export const PLAIN_FILTERS = Object.entries(FILTER_TABLE) as readonly (readonly [PlainFilter, FilterFacts])[];

/**
 * Whether a value that a control reports narrows nothing. The ground floor is 0, so a bound is off only at its own
 * end; a switch is off whenever it isn't on.
 */
export function isFilterOff({ offAt }: FilterFacts, value: unknown): boolean {
  if (offAt === false) return !value;
  // Asked each time, since the app may be open at New Year.
  return value === (offAt === 'this year' ? new Date().getFullYear() : offAt);
}

/**
 * The bounds that narrow a search though they are 0, as "up to the ground floor" does. To comparisons of whole searches,
 * 0 is the same as unset.
 */
export function boundsAtZero(search: { readonly [field in PlainFilter]?: unknown }): string {
  const atZero = PLAIN_FILTERS.filter(([field, facts]) => search[field] === 0 && !isFilterOff(facts, 0));
  return atZero.map(([field]) => field).join();
}

export function filtersWith<Fact extends keyof FilterFacts>(fact: Fact): FieldsWith<Fact>[] {
  return PLAIN_FILTERS.flatMap(([field, facts]) => (fact in facts ? [field as FieldsWith<Fact>] : []));
}

type GroupName = FilterTable[FieldsWith<'countsAs'>]['countsAs'];

/** What people see as one filter. */
export const FILTER_GROUPS = Object.fromEntries(
  filtersWith('countsAs').map((field) => {
    const { countsAs } = FILTER_TABLE[field];
    return [
      countsAs,
      PLAIN_FILTERS.flatMap(([other, facts]) => (facts.countsAs === countsAs ? [other] : [])),
    ];
  }),
) as Record<GroupName, PlainFilter[]>;
