/*
 * Turns a search query into a single test for homes. createHomeFilter gathers small tests from the
 * types, the places, the map areas, the FILTERS table and the choices that are no plain range or
 * flag, and a home has to pass them all. A filter that the query leaves out adds no test, so an
 * empty query lets every home through. Texts for the free search are built once for each home and
 * kept.
 */
import { AddressType } from '@/api-client/enums';
import type { QueryParameterName } from '@/api-client/operations/query-parameters';
import type { FilterReader, SentTo } from '@/domain/search/filter-table';
import { financingOf } from '../records/financing';
import { listingText } from '../records/listing-text';
import type { Home, World } from '../world/world';
import { findPlaces, isInPlaces } from './find-places';
import { createAreaTests } from './map-areas';
import type { SearchQuery } from './search-query';

type HomeTest = (home: Home) => boolean;

/** Tells whether a home meets every filter of a query. Bounds belong to their range. */
export function createHomeFilter(world: World, query: SearchQuery): HomeTest {
  // The order doesn't change which homes pass, only how soon a failing one is dropped.
  const tests: HomeTest[] = [];

  const types = new Set(query.list('addressTypes'));
  if (types.size > 0) tests.push(({ addressType }) => types.has(addressType));
  // Undefined means that no place was asked for. Names that match nothing give empty sets instead,
  // and then no home passes.
  const places = findPlaces(world, query);
  if (places) tests.push((home) => isInPlaces(places, home));
  for (const isInside of createAreaTests(query)) {
    tests.push(({ longitude, latitude }) => isInside(longitude, latitude));
  }
  // Every entry of the table is asked here, and each answers with one test or none.
  for (const filter of Object.values(FILTERS)) tests.push(...filter(query, world));
  tests.push(...createChoiceTests(query));

  // Last, because it reads whole texts.
  const words = query.text('freeText')?.toLowerCase().split(/\s+/).filter(Boolean) ?? [];
  // Each word has to occur, in any order and also inside a longer word: "have" finds "haven". Both
  // sides are in lower case.
  if (words.length > 0) {
    tests.push((home) => {
      const text = searchableText(home);
      return words.every((word) => text.includes(word));
    });
  }
  // Stops at the first test that fails, which is why the costly text search stands at the end.
  return (home) => tests.every((test) => test(home));
}

/** Gives no test where the query doesn't ask for one. */
type Filter = (query: SearchQuery, world: World) => HomeTest[];
/**
 * What a range compares. Infinity stands for no limit: it meets any lower bound and fails every
 * finite upper one.
 */
type Measure = (home: Home, world: World) => number;

/** Without its line here, a new filter of the app does not compile: the homes would not heed it. */
const FILTERS = {
  ...range('priceMin', 'priceMax', (home) => home.price),
  ...range('monthlyExpenseMin', 'monthlyExpenseMax', (home) => home.monthlyExpense),
  ...range('costMin', 'costMax', (home) => financingOf(home).monthlyCost),
  ...range('rentMin', 'rentMax', (home) => home.monthlyExpense),
  ...range('depositMin', 'depositMax', (home) => home.price),
  ...range('areaMin', 'areaMax', (home) => ifAny(home.livingArea)),
  ...range('lotAreaMin', 'lotAreaMax', (home) => ifAny(home.lotArea)),
  ...range('basementAreaMin', 'basementAreaMax', (home) => home.basementArea),
  ...range('numberOfRoomsMin', 'numberOfRoomsMax', (home) => ifAny(home.rooms)),
  ...range('yearBuiltFrom', 'yearBuiltTo', (home) => ifAny(home.yearBuilt)),
  ...range('levelsMin', 'levelsMax', (home) => ifAny(home.levels)),
  ...range('floorMin', 'floorMax', (home) => Number(home.floor ?? 0)),
  ...range('timeOnMarketMin', 'timeOnMarketMax', (home) => home.daysOnMarket),
  ...range('totalTimeOnMarketMin', 'totalTimeOnMarketMax', (home) => home.totalDaysOnMarket),
  ...range('durationMonthsMin', 'durationMonthsMax', ({ rental }) => rental?.longestMonths ?? Infinity),
  ...range('yearSoldFrom', 'yearSoldTo', (home, { today }) => dayOfSale(home, today).getFullYear()),
  ...atMost('lastPriceDropAtMax', (home) => home.lastPriceDropDaysAgo ?? Infinity),
  ...flag('balcony', (home) => home.hasBalcony),
  ...flag('terrace', (home) => home.hasTerrace),
  ...flag('elevator', (home) => home.hasElevator),
  ...flag('presale', (home) => home.isPresale),
  ...flag('highlighted', (home) => home.isHighlighted),
  ...flag('filterBasement', (home) => home.basementArea > 0),
  ...flag('filterOpenHouse', (home) => home.openHouseInDays !== undefined),
  ...flag('filterPriceDrop', (home) => home.lastPriceDropDaysAgo !== undefined),
  ...flag('petsAllowed', (home) => home.rental?.petsAllowed === true),
  ...flag('rightOfFirstRefusal', (home) => home.rental?.rightOfFirstRefusal === true),
} satisfies Record<SentTo<FilterReader>, Filter>;

/** A building plot is neither small nor old: it is within no bounds. */
function ifAny(size: number) {
  // Every comparison with NaN is false. A plot with a living area of 0 would otherwise pass "at
  // most 100"; as NaN it fails both that and "at least 0".
  return size || Number.NaN;
}

/**
 * Makes two independent entries, so a query may give either bound alone. Both include the bound
 * itself.
 */
function range<From extends QueryParameterName, To extends QueryParameterName>(
  from: From,
  to: To,
  measure: Measure,
) {
  const atLeast: Filter = (query, world) => {
    const lowest = query.number(from);
    // Compared with undefined, not tested for truth, so that 0 counts as a bound.
    return lowest === undefined ? [] : [(home) => measure(home, world) >= lowest];
  };
  return { ...named(from, atLeast), ...atMost(to, measure) };
}

/**
 * Also used alone, for a filter that has no lower bound.
 */
function atMost<Name extends QueryParameterName>(name: Name, measure: Measure) {
  return named(name, (query, world) => {
    const highest = query.number(name);
    return highest === undefined ? [] : [(home) => measure(home, world) <= highest];
  });
}

/**
 * Only true narrows the search. A flag set to false doesn't ask for homes without the feature; it
 * adds no test.
 */
function flag<Name extends QueryParameterName>(name: Name, test: HomeTest) {
  return named(name, (query) => (query.isTrue(name) ? [test] : []));
}

function named<Name extends QueryParameterName>(name: Name, filter: Filter) {
  // TypeScript widens a computed key of a generic type to any string. The cast keeps the exact
  // name, without which FILTERS couldn't be checked for missing entries.
  return { [name]: filter } as Record<Name, Filter>;
}

/**
 * Filters that compare names or lists, or that look at the sale. They stand outside the FILTERS
 * table, so the compiler doesn't demand them there.
 */
function createChoiceTests(query: SearchQuery): HomeTest[] {
  const tests: HomeTest[] = [];
  // Only the query's labels are put in upper case; the home's label is compared as it stands.
  const labels = query.list('energyLabels').map((label) => label.toUpperCase());
  if (labels.length > 0) {
    // The filter's "A" means every kind of A.
    tests.push(({ energyLabel = '' }) =>
      labels.some((label) => energyLabel === label || (label === 'A' && energyLabel.startsWith('A'))),
    );
  }
  const realtorID = query.text('realtorID');
  if (realtorID) tests.push(({ realtor }) => realtor.realtorID === realtorID);
  const chain = query.text('realtorBranchName');
  if (chain) tests.push(({ realtor }) => realtor.chain.name === chain);

  const soldMonthsBack = query.number('soldMonthsBack');
  if (soldMonthsBack !== undefined) {
    // An average month has 30.4375 days, so 6 months reach back 182.625 days: a sale 182 days ago
    // passes, one 183 days ago doesn't.
    const days = soldMonthsBack * (365.25 / 12);
    tests.push(({ sale }) => sale !== undefined && sale.daysAgo <= days);
  }
  // The address of a map tile joins them.
  const registrations = query.list('registrationTypes').flatMap((types) => types.split(','));
  // One matching type is enough. A home that has no sale fails, as it does for the two filters
  // around this one.
  if (registrations.length > 0)
    tests.push(({ sale }) => sale !== undefined && registrations.includes(sale.type));
  const latest = query.text('latestRegistrationType');
  if (latest) tests.push(({ sale }) => sale?.type === latest);
  return tests;
}

function dayOfSale({ sale }: Home, today: Date) {
  // Copied, because setDate changes the date it is called on and today belongs to the world.
  const day = new Date(today);
  // A day below 1 rolls back into earlier months: 15 days before 10 January is day -5, which is 26
  // December of the year before. Without a sale the day is today.
  day.setDate(day.getDate() - (sale?.daysAgo ?? 0));
  return day;
}

/**
 * Keyed by the home itself, so an entry can go when its home does. A text isn't built again, so
 * homes must not change after their first search.
 */
const texts = new WeakMap<Home, string>();

function searchableText(home: Home) {
  const known = texts.get(home);
  if (known !== undefined) return known;
  const { title, body } = listingText(home);
  const { road } = home;
  const isPlot =
    home.addressType === AddressType.FullYearPlot || home.addressType === AddressType.HolidayPlot;
  // The word "grund" is added so that plots are found by it even when their text doesn't use it.
  const text = `${title} ${body} ${road.name} ${road.town.name} ${isPlot ? 'grund' : ''}`.toLowerCase();
  texts.set(home, text);
  return text;
}
