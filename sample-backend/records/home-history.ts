/*
 * Works out the past of a home: earlier sales, register entries, a renovation year and timeline
 * events. salesOf derives the sales from the home's own fields and a Chance keyed by addressID,
 * and the registrations, the timeline and atEachSale all start from its list. Ages are counted in
 * days before today and become dates only at the end. The draws must keep their order, since one
 * added early shifts the results of those after it.
 */
import { AddressTimelineEventTypeEnum, AddressType, RegistrationType } from '@/api-client/enums';
import type { Registration } from '@/api-client/records/address';
import type { AddressTimelineEvent } from '@/api-client/records/address-timeline';
import { firstPriceOf } from '../world/build-homes';
import { Chance } from '../world/chance';
import { createID } from '../world/ids';
import {
  priceIndex,
  pricePerSquareMetre,
  townFactor,
  usualDaysForSale,
  usualDiscount,
} from '../world/price-level';
import type { Home, World } from '../world/world';
import { dateText, dayFrom } from './days';

const DAYS_PER_YEAR = 365.25;
const FIRST_REGISTERED_YEAR = 1992;

type Sale = { daysAgo: number; price: number; type: RegistrationType };

/** What a home would be sold for now, whatever was paid for it long ago. */
export function worthToday({ sale, price, status, monthlyExpense }: Home) {
  // Undoes the price index of the time of the sale, so that salesOf can scale the result to other
  // years. A rental is valued by its rent: 8,000 a month counts as 2,000,000.
  if (sale) return price / priceIndex(sale.daysAgo / DAYS_PER_YEAR);
  return status === 'toRent' ? monthlyExpense * 250 : price;
}

/** Registered sales, the newest one first. Shares in a cooperative are in no register. */
function salesOf(home: Home, today: Date): readonly Sale[] {
  if (home.addressType === AddressType.Cooperative) return [];
  const chance = new Chance(`${home.addressID}/sales`);
  const worth = worthToday(home);
  // The smaller age wins. With today in 2025, a home from 2010 gets 14 × 365.25 = 5,113.5 days. A
  // home not yet built gives a negative limit, and the loop below then adds nothing.
  const oldest = Math.min(
    (today.getFullYear() - FIRST_REGISTERED_YEAR) * DAYS_PER_YEAR,
    (today.getFullYear() - home.yearBuilt - 1) * DAYS_PER_YEAR,
  );

  const sales: Sale[] = home.sale ? [home.sale] : [];
  let daysAgo = Math.max(home.sale?.daysAgo ?? 0, home.totalDaysOnMarket);
  for (;;) {
    // Each step is at least 913 days, so the loop is bound to pass the limit, and the list stays
    // sorted.
    daysAgo += Math.round(chance.between(2.5, 17) * DAYS_PER_YEAR);
    if (daysAgo > oldest) return sales;
    const price = worth * priceIndex(daysAgo / DAYS_PER_YEAR) * chance.between(0.88, 1.12);
    const type = chance.happens(0.9) ? RegistrationType.Normal : RegistrationType.Family;
    sales.push({ daysAgo, price: Math.round(price / 5000) * 5000, type });
  }
}

/** A sold home as each of its buyers found it, the latest one first. */
export function atEachSale(home: Home, today: Date): Home[] {
  return salesOf(home, today).map((sale) => ({ ...home, price: sale.price, sale }));
}

/** The newest one first. A home that was found by an earlier sale has none after that. */
export function registrationsOf(home: Home, { homes, today }: World): Registration[] {
  const area = home.livingArea || home.lotArea;
  const chance = new Chance(`${home.addressID}/registrations`);
  const sales = salesOf(homes[home.index] ?? home, today);
  const registrations = sales.map(({ daysAgo, price, type }) => ({
    registrationID: createID(chance),
    type,
    date: dateText(dayFrom(today, -daysAgo)),
    amount: price,
    area,
    perAreaPrice: Math.round(price / (home.weightedArea || home.lotArea)),
    municipalityCode: home.road.town.municipality.code,
    propertyNumber: propertyNumberOf(home),
  }));
  // The list was made from the home as the world holds it, so each sale keeps its ID whichever
  // buyer is looking. With sales 400, 3,000 and 7,000 days ago and a home found by the second, one
  // entry is newer and slice(1) drops it.
  return registrations.slice(sales.filter(({ daysAgo }) => daysAgo < (home.sale?.daysAgo ?? 0)).length);
}

export function propertyNumberOf({ seed }: Home) {
  return 100_000 + seed;
}

export function renovatedIn({ seed, yearBuilt }: Home, today: Date) {
  // Seed 40 and 1960 give 1960 + 18 + 3 = 1981. Using the seed rather than a Chance gives the same
  // year on each call.
  const year = yearBuilt + 18 + (seed % 37);
  return yearBuilt > 0 && seed % 3 !== 0 && year < today.getFullYear() ? year : undefined;
}

const DAYS_OFF_MARKET = 90;

/** After months without a realtor. */
export function isForSaleAgain({ status, daysOnMarket, totalDaysOnMarket }: Home) {
  return status === 'forSale' && daysOnMarket < 30 && totalDaysOnMarket > daysOnMarket;
}

/** In no particular order, each at a time of its own. */
export function timelineOf(home: Home, today: Date): AddressTimelineEvent[] {
  const events: AddressTimelineEvent[] = [];
  const add = (daysAgo: number, hour: number, event: Omit<AddressTimelineEvent, 'at'>) =>
    events.push({ at: dayFrom(today, -daysAgo, hour).toISOString(), ...event });

  const chance = new Chance(`${home.addressID}/timeline`);
  const { town } = home.road;
  const usualDays = usualDaysForSale(
    pricePerSquareMetre(home.addressType, town.municipality) * townFactor(town),
  );
  for (const { daysAgo, price, type } of salesOf(home, today)) {
    add(daysAgo, 12, { type: AddressTimelineEventTypeEnum.Sold, price, aux: { type } });
    // A sale within the family needs no realtor.
    if (type !== RegistrationType.Normal || daysAgo > 20 * DAYS_PER_YEAR) continue;
    const daysForSale = Math.round(usualDays * chance.between(0.2, 1.8));
    const discount = usualDiscount(daysForSale) * chance.between(0.2, 1.8);
    // Turns the sale price back into an asking price: 1,900,000 after a discount of 5 % gives
    // 2,000,000.
    const asked = Math.round(price / (1 - discount / 100) / 5000) * 5000;
    add(daysAgo + 9, 11, { type: AddressTimelineEventTypeEnum.Closed });
    add(daysAgo + 9 + daysForSale, 9, { type: AddressTimelineEventTypeEnum.Open, price: asked });
  }
  if (home.status === 'forSale') {
    const { price, priceChangePercentage, lastPriceDropDaysAgo, daysOnMarket, totalDaysOnMarket } = home;
    const firstPrice = firstPriceOf(price, priceChangePercentage);
    const offer = (daysAgo: number) =>
      add(daysAgo, 9, { type: AddressTimelineEventTypeEnum.Open, price: firstPrice });
    if (isForSaleAgain(home)) {
      // The two spells add up to totalDaysOnMarket. With 200 days in total and 20 in the current
      // spell, the home opened 290 days ago, closed 110 days ago and opened again 20 days ago.
      offer(totalDaysOnMarket + DAYS_OFF_MARKET);
      add(daysOnMarket + DAYS_OFF_MARKET, 11, { type: AddressTimelineEventTypeEnum.Closed });
      offer(daysOnMarket);
    } else offer(totalDaysOnMarket);
    if (priceChangePercentage !== 0) {
      const changedDaysAgo = lastPriceDropDaysAgo ?? Math.floor(daysOnMarket / 2);
      const aux = { difference: price - firstPrice };
      add(changedDaysAgo, 14, { type: AddressTimelineEventTypeEnum.PriceChange, price, aux });
    }
  }
  const years = [
    { year: home.yearBuilt, type: AddressTimelineEventTypeEnum.Built },
    { year: renovatedIn(home, today), type: AddressTimelineEventTypeEnum.Renovated },
  ];
  for (const { year, type } of years) {
    if (year) events.push({ at: `${year}-06-15T12:00:00.000Z`, type });
  }
  return events;
}
