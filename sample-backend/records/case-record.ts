/*
 * Turns a home of the world into the API's record of a listing. Both the full record and the short
 * one for lists and pins start from the same facts, then add address, texts, pictures and realtor
 * in the size they need. The facts in turn draw on financing, label, time on the market and the
 * next open house. Whether a home is rented out, cooperative or neither decides which price block
 * it gets. The origin is passed along to whatever builds picture links and realtor records.
 */
import { AddressType, CaseDistinction, CaseLabel, CaseStatus, GisPointTypeEnum } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import type { Case, OpenHouse, TimeOnMarket } from '@/api-client/records/case';
import { Chance } from '../world/chance';
import type { Home, World } from '../world/world';
import { addressFacts, addressRecord, toiletsOf } from './address-record';
import { areaPriceOf } from './area-price';
import { dateText, dayFrom } from './days';
import { financingOf } from './financing';
import { isForSaleAgain } from './home-history';
import { floorPlansOf, photosOf } from './image-links';
import { listingText } from './listing-text';
import { realtorRecord, realtorSummary } from './realtor-record';
import { toSlug } from './slug';

const PHOTOS_ON_A_CARD = 5;
/**
 * In characters, not words, so the text on a card may stop in the middle of a word.
 */
const TEXT_ON_A_CARD = 220;

/** A home for sale or to rent, as its own page shows it. */
export function caseRecord(home: Home, world: World, origin: string): Case {
  const { title, body } = listingText(home);
  // The page views are tied to the clicks so that the two figures fit together: 45 clicks give
  // 1395 views.
  return {
    ...caseFacts(home, world, origin),
    address: addressRecord(home, world),
    descriptionTitle: title,
    descriptionBody: body,
    images: photosOf(home, origin),
    floorPlanImages: floorPlansOf(home, origin),
    realtor: realtorRecord(home.realtor, origin),
    ...totalsOf(home),
    pageViews: totalsOf(home).totalClickCount * 31,
  };
}

/** The same home as an entry of a list or a pin on the map. */
export function caseSummary(home: Home, world: World, origin: string, photos = PHOTOS_ON_A_CARD): Case {
  // The number of photos can be set by the caller, while the length of the text is fixed.
  const { title, body } = listingText(home);
  return {
    ...caseFacts(home, world, origin),
    address: addressFacts(home, world),
    descriptionTitle: title,
    descriptionBody: body.slice(0, TEXT_ON_A_CARD),
    images: photosOf(home, origin, photos),
    realtor: realtorSummary(home.realtor, origin),
  };
}

/** An address together with the listing that it has, if any. */
export function addressWithCases(home: Home, world: World, origin: string): Address {
  // A home that isn't listed gets an empty list, so readers of the record can count on cases being
  // there.
  const cases = home.caseID ? [caseRecord(home, world, origin)] : [];
  return { ...addressRecord(home, world), cases };
}

/** Clicks and savings since the home came on the market. */
export function totalsOf({ seed, totalDaysOnMarket, isHighlighted }: Home) {
  // Grows with the square root of the days, so fast at first and then ever slower. A seed of 20
  // leaves 3 and gives an interest of 4. After 24 days the root is 5, which makes 3 + 42 = 45
  // clicks and 12 savings. A highlighted home has twice the interest; the 3 clicks to start with
  // are not doubled.
  const interest = (1 + (seed % 17)) * (isHighlighted ? 2 : 1);
  return {
    totalClickCount: 3 + Math.round(interest * Math.sqrt(totalDaysOnMarket + 1) * 2.1),
    totalFavourites: Math.round(interest * Math.sqrt(totalDaysOnMarket + 1) * 0.6),
  };
}

function caseFacts(home: Home, world: World, origin: string): Case {
  const { addressType, status, price, weightedArea, livingArea, lotArea, energyLabel, seed } = home;
  const caseID = home.caseID ?? '';
  const isRental = status === 'toRent';
  const isCooperative = addressType === AddressType.Cooperative;
  const { downPayment, grossMortgage, netMortgage } = financingOf(home);
  // Undefined for most of a listing's life, in which case the field is left out below.
  const label = labelOf(home);
  // Spreading false or undefined adds nothing, which is how fields that don't apply stay out of
  // the record. A rental gets its terms but no price change, area price or financing. A
  // cooperative gets a maximum price 5 percent above its price, so 2,000,000 gives 2,100,000, in
  // place of the mortgage figures. A plot without living area has no rooms, floors or year.
  return {
    caseID,
    _links: { self: { href: `/cases/${caseID}` } },
    providerCaseID: String(10_000_000 + home.index),
    caseUrl: `https://${home.realtor.chain.domain}/${isRental ? 'leje' : 'bolig'}/${toSlug(home.road.name)}-${seed}`,
    status: CaseStatus.Open,
    distinction: isRental
      ? CaseDistinction.Rental
      : isCooperative
        ? CaseDistinction.Cooperative
        : CaseDistinction.RealEstate,
    addressType,
    ...(label && { label }),
    highlighted: home.isHighlighted,
    coordinates: { lat: home.latitude, lon: home.longitude, type: GisPointTypeEnum.Epsg4326 },

    priceCash: price,
    monthlyExpense: home.monthlyExpense,
    ...(isRental
      ? { rental: rentalTerms(home, world.today) }
      : {
          ...(home.priceChangePercentage !== 0 && { priceChangePercentage: home.priceChangePercentage }),
          perAreaPrice: Math.round(areaPriceOf(home)),
          ...(isCooperative
            ? { cooperative: { technicalPrice: price, maxPrice: Math.round(price * 1.05) } }
            : { realEstate: { downPayment, grossMortgage, netMortgage } }),
        }),

    ...(livingArea > 0 && {
      housingArea: livingArea,
      weightedArea,
      numberOfRooms: home.rooms,
      numberOfFloors: home.levels,
      numberOfToilets: toiletsOf(home),
      yearBuilt: home.yearBuilt,
    }),
    ...(lotArea > 0 && { lotArea }),
    basementArea: home.basementArea,
    hasBalcony: home.hasBalcony,
    hasTerrace: home.hasTerrace,
    hasElevator: home.hasElevator,
    ...(energyLabel && { energyLabel: energyLabel.toLowerCase() }),

    daysOnMarket: home.daysOnMarket,
    timeOnMarket: timeOnMarket(home, world),
    defaultImage: photosOf(home, origin, 1)[0],
    ...(home.openHouseInDays !== undefined && {
      nextOpenHouse: openHouseOf(home, home.openHouseInDays, world),
    }),
  };
}

/**
 * The limit is exclusive: a home is new on days 0 to 3 and no longer on day 4.
 */
const NEW_FOR_DAYS = 4;

function labelOf(home: Home) {
  // As the new homes of a search are counted: also those that a new realtor sells.
  if (home.daysOnMarket < NEW_FOR_DAYS) return CaseLabel.NewOnKalvora;
  // Reached only once a home is no longer new, so one that is both carries the label for new homes
  // first.
  return isForSaleAgain(home) ? CaseLabel.ForSaleAgain : undefined;
}

function timeOnMarket(home: Home, world: World): TimeOnMarket {
  const { daysOnMarket, totalDaysOnMarket, realtor } = home;
  // Days before the present realtor took over. With 90 in total and 30 now, 60 go to the earlier
  // office. At zero there was no other realtor, and the list holds only the present one.
  const earlierDays = totalDaysOnMarket - daysOnMarket;
  const earlier = earlierDays > 0 ? otherOffice(home, world) : undefined;
  const realtors = [
    { days: daysOnMarket, realtorId: realtor.realtorID, realtorName: realtor.chain.name },
    ...(earlier
      ? [{ days: earlierDays, realtorId: earlier.realtorID, realtorName: earlier.chain.name }]
      : []),
  ];
  return { current: { days: daysOnMarket }, total: { days: totalDaysOnMarket, realtors } };
}

/** The realtor who had the home before. */
function otherOffice({ realtor, seed }: Home, { realtors }: World) {
  // Another office in the same municipality, never the present one.
  const others = realtors.filter((other) => other.municipality === realtor.municipality && other !== realtor);
  // The seed makes the choice, so a home names the same earlier office as long as the list of
  // realtors stays the same. With no other office the remainder is NaN and the result undefined;
  // timeOnMarket then lists the present realtor alone, though the total still counts all days.
  return others[seed % others.length];
}

function openHouseOf(home: Home, inDays: number, { today }: World): OpenHouse {
  const chance = new Chance(`${home.addressID}/open house`);
  const weekday = dayFrom(today, inDays).getDay();
  // getDay counts from Sunday as 0, so 6 is Saturday. Weekend visits start around the middle of
  // the day, the others from late afternoon.
  const isWeekend = weekday === 0 || weekday === 6;
  const hour = Math.floor(isWeekend ? chance.between(10, 15) : chance.between(16, 19));
  // Drawn once and kept, because the link for signing up may only be there when signUp is true.
  const signUp = chance.happens(0.7);
  return {
    date: dayFrom(today, inDays, hour, chance.pick([0, 15, 30, 45])).toISOString(),
    duration: chance.pick([30, 30, 45, 60]),
    signUp,
    ...(signUp && { signUpUrl: `https://${home.realtor.chain.domain}/aabent-hus/${home.seed}` }),
  };
}

function rentalTerms({ rental = {}, monthlyExpense }: Home, today: Date) {
  // The two fields that need converting are taken out, and the remaining ones pass on under their
  // own names. A home without rental details gets just the prepaid rent, which is one month's
  // expense.
  const { availableInDays, longestMonths, ...flags } = rental;
  // Compared with undefined because 0 days is a real value: it means available from today.
  return {
    ...(availableInDays !== undefined && { from: dateText(dayFrom(today, availableInDays)) }),
    ...(longestMonths !== undefined && { maxRentalMonth: longestMonths }),
    ...flags,
    prepaidRent: monthlyExpense,
  };
}
