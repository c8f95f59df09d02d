/*
 * Works out simulated housing market figures, month by month, from the world's towns and a price
 * model. A question has to pass isMarketQuestion first, because marketSeries looks up its type and
 * location type without checking them again. The matching towns are folded into one Market, and
 * the chosen measure turns that and the age of each month into a value. No state is kept between
 * calls.
 */
import {
  AddressType,
  CaseStatisticAddressType,
  CaseStatisticLocationType,
  CaseStatisticType,
} from '@/api-client/enums';
import type { CaseStatistic, CasesStatsRequestBodyItem } from '@/api-client/records/statistics';
import { placeKey } from '../search/find-places';
import { Chance } from '../world/chance';
import {
  priceIndex,
  pricePerSquareMetre,
  townFactor,
  usualDaysForSale,
  usualDiscount,
} from '../world/price-level';
import type { Town, World } from '../world/world';
import { dateText } from './days';

const LOCATION_TYPES: readonly string[] = Object.values(CaseStatisticLocationType);

export function isMarketQuestion(item: Partial<CasesStatsRequestBodyItem> | null) {
  const { type = '', locationType = '', locationName, from, to } = item ?? {};
  const isText = [locationName, from, to].every((value) => typeof value === 'string');
  // Object.hasOwn keeps inherited names such as "toString" from passing as a measure. A null item
  // has become {} by now, so its absent texts make it fail.
  return isText && Object.hasOwn(MEASURES, type) && LOCATION_TYPES.includes(locationType);
}

/** One point for every whole month between the two dates, the oldest one first. */
export function marketSeries(item: CasesStatsRequestBodyItem, world: World): CaseStatistic[] {
  const towns = townsOf(item, world);
  // The extra 1 gives an empty town some weight, so the sum is 0 only when no town matched. Towns
  // of 999 and 0 people give 1001.
  const population = towns.reduce((sum, town) => sum + town.population + 1, 0);
  if (population === 0) return [];
  const addressType = item.addressType === 'villa and terraced house' ? AddressType.Villa : item.addressType;
  // A mean weighted by population: 30,000 with weight 3 and 10,000 with weight 1 give 25,000, not
  // 20,000.
  const perSquareMetre =
    towns.reduce(
      (sum, town) =>
        sum + pricePerSquareMetre(addressType, town.municipality) * townFactor(town) * (town.population + 1),
      0,
    ) / population;

  // The combined villa and terraced type is priced as a villa, but its own name has no entry in
  // TYPICAL_AREA, so its area is 150.
  const market: Market = {
    perSquareMetre: perSquareMetre * EXTRAS,
    area: TYPICAL_AREA[item.addressType] ?? 150,
    population,
    daysForSale: usualDaysForSale(perSquareMetre),
  };
  const measure = MEASURES[item.type];
  return monthsBetween(item.from, item.to).map((start) => {
    const end = new Date(start.getFullYear(), start.getMonth() + 1, 0);
    const chance = new Chance(
      `${item.type}/${placeKey(item.locationName)}/${item.addressType}/${dateText(start)}`,
    );
    // A month that ends after today counts as age 0.
    const yearsAgo = Math.max(0, (world.today.getTime() - end.getTime()) / YEAR_MS);
    // From one month to the next, little changes: the last one is set against the curve of those before.
    const value = measure(market, yearsAgo) * chance.between(0.99, 1.01);
    // Small values keep one decimal: 4.27 becomes 4.3, while -34.6 becomes -35.
    return {
      type: item.type,
      locationName: item.locationName,
      addressType: item.addressType,
      from: dateText(start),
      to: dateText(end),
      value: Math.abs(value) > 20 ? Math.round(value) : Math.round(value * 10) / 10,
    };
  });
}

/** The homes that are sold have a little more to them than an ordinary one. */
const EXTRAS = 1.08;

const YEAR_MS = 365.25 * 24 * 60 * 60 * 1000;

type Market = { perSquareMetre: number; area: number; population: number; daysForSale: number };

const TYPICAL_AREA: Partial<Record<CaseStatisticAddressType, number>> = {
  [CaseStatisticAddressType.Condo]: 82,
  [CaseStatisticAddressType.Cooperative]: 75,
  [CaseStatisticAddressType.HolidayHouse]: 79,
  [CaseStatisticAddressType.TerracedHouse]: 101,
};

/** Sellers ask a little more than they get. */
const ASKED = 1.045;

const MEASURES: Record<CaseStatisticType, (market: Market, yearsAgo: number) => number> = {
  [CaseStatisticType.SoldPerAreaPrice]: (market, yearsAgo) => market.perSquareMetre * priceIndex(yearsAgo),
  [CaseStatisticType.SoldPrice]: (market, yearsAgo) =>
    market.perSquareMetre * market.area * priceIndex(yearsAgo),
  [CaseStatisticType.PerAreaPrice]: (market, yearsAgo) =>
    market.perSquareMetre * priceIndex(yearsAgo) * ASKED,
  [CaseStatisticType.Price]: (market, yearsAgo) =>
    market.perSquareMetre * market.area * priceIndex(yearsAgo) * ASKED,
  [CaseStatisticType.SoldPerAreaPriceChange]: yearlyChange,
  [CaseStatisticType.PerAreaPriceChange]: yearlyChange,
  [CaseStatisticType.SoldPriceChangePercentage]: priceReduction,
  [CaseStatisticType.PriceChangePercentage]: priceReduction,
  [CaseStatisticType.SoldTimeOnMarket]: (market) => market.daysForSale,
  // A population of 14,000 gives 10 sales. The age of the month plays no part, and the floor of 1
  // keeps small places from showing none.
  [CaseStatisticType.SoldAmount]: (market) => Math.max(1, market.population / 1400),
  [CaseStatisticType.AmountForSale]: (market) => Math.max(1, market.population / 190),
};

/**
 * The index is set against itself one year earlier: 1.00 after 0.95 gives about 5.3. EXTRAS and
 * ASKED would cancel out, so sold and asking prices share this.
 */
function yearlyChange(_market: Market, yearsAgo: number) {
  return (priceIndex(yearsAgo) / priceIndex(yearsAgo + 1) - 1) * 100;
}

function priceReduction({ daysForSale }: Market) {
  return -usualDiscount(daysForSale);
}

function townsOf(
  { locationType, locationName }: CasesStatsRequestBodyItem,
  { towns }: World,
): readonly Town[] {
  const name = placeKey(locationName);
  // "2100 Somewhere" gives 2100. A name without leading digits gives NaN, which fails both
  // comparisons below and matches no zip code.
  const zipCode = Number.parseInt(locationName, 10);
  const isPart: Record<CaseStatisticLocationType, (town: Town) => boolean> = {
    [CaseStatisticLocationType.Country]: () => true,
    [CaseStatisticLocationType.Region]: ({ municipality }) => placeKey(municipality.region) === name,
    [CaseStatisticLocationType.Province]: ({ municipality }) => placeKey(municipality.province) === name,
    [CaseStatisticLocationType.Municipality]: ({ municipality }) => placeKey(municipality.name) === name,
    [CaseStatisticLocationType.City]: ({ city }) => placeKey(city) === name,
    [CaseStatisticLocationType.ZipCode]: ({ zip: { code, lastCode = code } }) =>
      zipCode >= code && zipCode <= lastCode,
  };
  return towns.filter(isPart[locationType]);
}

function monthsBetween(from: string, to: string) {
  const [year = 0, month = 1, day = 1] = from.split('-').map(Number);
  const months: Date[] = [];
  // Months count from 0 here, so "2024-03-01" starts in March and "2024-03-15" in April. Going
  // past 11 rolls into the next year.
  for (let next = day > 1 ? month : month - 1; ; next++) {
    const start = new Date(year, next, 1);
    const end = new Date(year, next + 1, 0);
    // The dates are compared as text, and a month counts only if its last day is covered.
    if (!(dateText(end) <= to)) return months;
    months.push(start);
  }
}
