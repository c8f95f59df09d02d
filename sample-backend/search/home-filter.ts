import { AddressType } from '@/api-client/enums';
import type { QueryParameterName } from '@/api-client/operations/query-parameters';
import { financingOf } from '../records/financing';
import { listingText } from '../records/listing-text';
import type { Home, World } from '../world/world';
import { findPlaces, isInPlaces } from './find-places';
import { createAreaTests } from './map-areas';
import type { SearchQuery } from './search-query';

type HomeTest = (home: Home) => boolean;

/** Tells whether a home meets every filter of a query. Bounds belong to their range. */
export function createHomeFilter(world: World, query: SearchQuery): HomeTest {
  const tests: HomeTest[] = [];

  const types = new Set(query.list('addressTypes'));
  if (types.size > 0) tests.push(({ addressType }) => types.has(addressType));
  const places = findPlaces(world, query);
  if (places) tests.push((home) => isInPlaces(places, home));
  for (const isInside of createAreaTests(query)) {
    tests.push(({ longitude, latitude }) => isInside(longitude, latitude));
  }
  for (const [from, to, measure] of RANGES) {
    const lowest = query.number(from);
    const highest = query.number(to);
    if (lowest !== undefined) tests.push((home) => measure(home, world) >= lowest);
    if (highest !== undefined) tests.push((home) => measure(home, world) <= highest);
  }
  for (const [flag, test] of FLAGS) if (query.isTrue(flag)) tests.push(test);
  tests.push(...createChoiceTests(query));

  // Last, because it reads whole texts.
  const words = query.text('freeText')?.toLowerCase().split(/\s+/).filter(Boolean) ?? [];
  if (words.length > 0) {
    tests.push((home) => {
      const text = searchableText(home);
      return words.every((word) => text.includes(word));
    });
  }
  return (home) => tests.every((test) => test(home));
}

const RANGES: readonly (readonly [
  from: QueryParameterName,
  to: QueryParameterName,
  measure: (home: Home, world: World) => number,
])[] = [
  ['priceMin', 'priceMax', (home) => home.price],
  ['monthlyExpenseMin', 'monthlyExpenseMax', (home) => home.monthlyExpense],
  ['costMin', 'costMax', (home) => financingOf(home).monthlyCost],
  ['rentMin', 'rentMax', (home) => home.monthlyExpense],
  ['depositMin', 'depositMax', (home) => home.price],
  ['areaMin', 'areaMax', (home) => home.livingArea],
  ['lotAreaMin', 'lotAreaMax', (home) => home.lotArea],
  ['basementAreaMin', 'basementAreaMax', (home) => home.basementArea],
  ['numberOfRoomsMin', 'numberOfRoomsMax', (home) => home.rooms],
  ['yearBuiltFrom', 'yearBuiltTo', (home) => home.yearBuilt],
  ['levelsMin', 'levelsMax', (home) => home.levels],
  ['floorMin', 'floorMax', (home) => Number(home.floor ?? 0)],
  ['timeOnMarketMin', 'timeOnMarketMax', (home) => home.daysOnMarket],
  ['totalTimeOnMarketMin', 'totalTimeOnMarketMax', (home) => home.totalDaysOnMarket],
  [
    'durationMonthsMin',
    'durationMonthsMax',
    (home) => home.rental?.longestMonths ?? Number.POSITIVE_INFINITY,
  ],
  ['yearSoldFrom', 'yearSoldTo', (home, { today }) => dayOfSale(home, today).getFullYear()],
];

const FLAGS: readonly (readonly [flag: QueryParameterName, test: HomeTest])[] = [
  ['balcony', (home) => home.hasBalcony],
  ['terrace', (home) => home.hasTerrace],
  ['elevator', (home) => home.hasElevator],
  ['presale', (home) => home.isPresale],
  ['highlighted', (home) => home.isHighlighted],
  ['filterBasement', (home) => home.basementArea > 0],
  ['filterOpenHouse', (home) => home.openHouseInDays !== undefined],
  ['filterPriceDrop', (home) => home.lastPriceDropDaysAgo !== undefined],
  ['petsAllowed', (home) => home.rental?.petsAllowed === true],
  ['rightOfFirstRefusal', (home) => home.rental?.rightOfFirstRefusal === true],
];

function createChoiceTests(query: SearchQuery): HomeTest[] {
  const tests: HomeTest[] = [];
  const labels = query.list('energyLabels').map((label) => label.toUpperCase());
  if (labels.length > 0) {
    // The filter's "A" means every kind of A.
    tests.push(({ energyLabel = '' }) =>
      labels.some((label) => energyLabel === label || (label === 'A' && energyLabel.startsWith('A'))),
    );
  }
  const priceDropDays = query.number('lastPriceDropAtMax');
  if (priceDropDays !== undefined) {
    tests.push(
      ({ lastPriceDropDaysAgo = Number.POSITIVE_INFINITY }) => lastPriceDropDaysAgo <= priceDropDays,
    );
  }
  const realtorID = query.text('realtorID');
  if (realtorID) tests.push(({ realtor }) => realtor.realtorID === realtorID);
  const chain = query.text('realtorBranchName');
  if (chain) tests.push(({ realtor }) => realtor.chain.name === chain);

  const soldMonthsBack = query.number('soldMonthsBack');
  if (soldMonthsBack !== undefined) {
    const days = soldMonthsBack * (365.25 / 12);
    tests.push(({ sale }) => sale !== undefined && sale.daysAgo <= days);
  }
  // The address of a map tile joins them.
  const registrations = query.list('registrationTypes').flatMap((types) => types.split(','));
  if (registrations.length > 0)
    tests.push(({ sale }) => sale !== undefined && registrations.includes(sale.type));
  const latest = query.text('latestRegistrationType');
  if (latest) tests.push(({ sale }) => sale?.type === latest);
  return tests;
}

function dayOfSale({ sale }: Home, today: Date) {
  const day = new Date(today);
  day.setDate(day.getDate() - (sale?.daysAgo ?? 0));
  return day;
}

const texts = new WeakMap<Home, string>();

function searchableText(home: Home) {
  const known = texts.get(home);
  if (known !== undefined) return known;
  const { title, body } = listingText(home);
  const { road } = home;
  const isPlot =
    home.addressType === AddressType.FullYearPlot || home.addressType === AddressType.HolidayPlot;
  const text = `${title} ${body} ${road.name} ${road.town.name} ${isPlot ? 'grund' : ''}`.toLowerCase();
  texts.set(home, text);
  return text;
}
