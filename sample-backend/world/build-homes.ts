/*
 * Builds homes for every town and returns them in mixed order. A nationwide number per status is
 * split among the towns by size and character, and each home then gets a type, a plot, areas and a
 * price, each step building on the one before. All homes of a town share one Chance and one set of
 * plots, so the order of draws is part of the result. The tables in the middle hold the sizes and
 * frequencies that steer those draws.
 */
import { AddressType, RegistrationType } from '@/api-client/enums';
import { Chance } from './chance';
import { createID } from './ids';
import { layPlots } from './lay-plots';
import { priceIndex, pricePerSquareMetre, townFactor } from './price-level';
import type { Home, HomeStatus, RealtorOffice, RentalAgreement, Road, Town } from './world';

/**
 * Targets for the whole country, 38,500 in all. Rounding and the minimum per town make the real
 * numbers differ a little.
 */
const HOMES: Record<HomeStatus, number> = { forSale: 15_000, sold: 17_500, toRent: 4_500, comingSoon: 1_500 };

/** The homes of all towns, mixed. */
export function buildHomes(
  towns: readonly Town[],
  roads: readonly Road[],
  realtors: readonly RealtorOffice[],
  thisYear: number,
): Home[] {
  const roadsOfTown = new Map<Town, Road[]>(towns.map((town) => [town, []]));
  // Towns are matched as objects, not by name. A road whose town isn't in the list is left out.
  for (const road of roads) roadsOfTown.get(road.town)?.push(road);
  const allShares = towns.reduce((sum, town) => sum + shareOf(town), 0);

  const homes: Home[] = [];
  for (const town of towns) {
    const chance = new Chance(`homes of ${town.zip.code} ${town.name}`);
    const plots = layPlots(roadsOfTown.get(town) ?? [], thisYear, chance);
    const offices = realtors.filter(({ municipality }) => municipality === town.municipality);
    for (const status of Object.keys(HOMES) as HomeStatus[]) {
      // A town with a share of 6.3 out of 5,000 gets 15,000 * 6.3 / 5,000 = 19 homes for sale.
      // Even the smallest town gets two of each status.
      const count = Math.max(2, Math.round((HOMES[status] * shareOf(town)) / allShares));
      for (let i = 0; i < count; i++) homes.push(buildHome(status, town, plots, offices, thisYear, chance));
    }
  }
  // The index is the place in the mixed list, so it can only be set after shuffling; buildHome
  // leaves a 0 there. The search recognises several sales of one home by it.
  return shuffle(homes, new Chance('order of homes')).map((home, index) => {
    home.index = index;
    return home;
  });
}

/** Small towns have more homes on the market for their size, holiday towns many more. */
function shareOf({ population, character }: Town) {
  // With 8,500 people this gives 10 ** 0.8, about 6.3, or 13.9 for a holiday town. The exponent
  // below 1 makes the share grow more slowly than the town, and the 1.5 keeps it above zero
  // without any people.
  return (population / 1000 + 1.5) ** 0.8 * (character === 'holiday' ? 2.2 : 1);
}

/** So that homes of the same price, or of the same day, come from all over the country. */
function shuffle(homes: Home[], chance: Chance) {
  // Swaps in place from the end. The place may be swapped with itself, and once passed it isn't
  // touched again.
  for (let last = homes.length - 1; last > 0; last--) {
    const other = Math.floor(chance.next() * (last + 1));
    [homes[last], homes[other]] = [homes[other] as Home, homes[last] as Home];
  }
  return homes;
}

/**
 * The order of the draws matters, those inside the returned object included. A draw behind "&&" or
 * in a branch is made only if its condition holds, so changing a condition shifts what the later
 * homes of the town receive.
 */
function buildHome(
  status: HomeStatus,
  town: Town,
  plots: ReturnType<typeof layPlots>,
  offices: readonly RealtorOffice[],
  thisYear: number,
  chance: Chance,
): Home {
  // The only source of houseboats, as none of the tables of shares names them.
  const isByTheQuay = status === 'forSale' && plots.hasQuay && chance.happens(0.12);
  const addressType = isByTheQuay ? AddressType.Houseboat : pickType(status, town, chance);
  // Types without an entry, such as Villa, are built as a HOUSE.
  const kind = KINDS[addressType] ?? HOUSE;
  const { yearBuilt, isPresale, hasElevator, place, ...plot } = plots.take(status, addressType);

  // Two draws make the middle of the range more common than its ends.
  const spread = (chance.next() + chance.next()) / 2;
  // The exponent pulls sizes down a little: a spread of 0.5 gives a villa 78 + 187 * 0.45 = 162
  // square metres.
  const livingArea = Math.round(kind.area[0] + (kind.area[1] - kind.area[0]) * spread ** 1.15);
  const lotArea = Math.round(kind.lot[0] + (kind.lot[1] - kind.lot[0]) * chance.next() ** kind.lotBias);
  const hasBasement = kind.hasBasement === true && yearBuilt < 1975 && chance.happens(0.35);
  const basementArea = hasBasement ? Math.round(livingArea * chance.between(0.25, 0.6)) : 0;
  const energyLabel = livingArea > 0 ? plot.energyLabel : undefined;
  const weightedArea = livingArea + Math.round(basementArea * 0.4);

  // Small homes cost more per square metre: at half the largest area of the kind the factor is
  // 1.09. A plot is priced by its land, and without this branch its living area of 0 would end in
  // NaN.
  const pricedArea =
    livingArea > 0
      ? weightedArea * ageFactor(yearBuilt, thisYear) * (livingArea / kind.area[1]) ** -0.12
      : lotArea;
  const marketPrice =
    pricePerSquareMetre(addressType, town.municipality) *
      townFactor(town) *
      chance.between(0.8, 1.24) *
      pricedArea +
    (kind.isFarm ? lotArea * KRONER_PER_FIELD_METRE : 0);
  const rent = roundTo(
    livingArea * (55 + town.municipality.housePrice * 0.0019) * chance.between(0.85, 1.2),
    50,
  );
  // Keeps a sale from lying before the house was built: one built two years ago was sold at most
  // 365 days ago.
  const daysSinceBuilt = Math.max(20, (thisYear - yearBuilt - 1) * 365);
  const daysAgo = Math.min(soldDaysAgo(chance), daysSinceBuilt);
  // For a rental the price holds the deposit, three months' rent. The rounding step follows
  // today's market price, even for an old sale that was much cheaper.
  const price =
    status === 'toRent'
      ? rent * 3
      : roundTo(
          marketPrice * (status === 'sold' ? priceIndex(daysAgo / 365) : 1),
          marketPrice > 3e6 ? 25_000 : 5000,
        );

  // Many short times and a few very long ones, with a mean of about 95 days, or 12 for coming-soon
  // homes. A draw of 0.5 gives 65 days. Taking it from 1 keeps a draw of 0 from reaching the
  // logarithm as 0.
  const daysOnMarket = Math.floor(-Math.log(1 - chance.next()) * (status === 'comingSoon' ? 12 : 95));
  const hadOtherRealtor = chance.happens(0.13);
  const isOnMarket = status === 'forSale';
  const isUpstairs = Number(place.floor ?? 0) > 0;
  const priceChange = isOnMarket ? pickPriceChange(price, daysOnMarket, chance) : undefined;

  // Written out without spreading, which takes twice as long, and there are tens of thousands.
  return {
    index: 0,
    seed: Math.floor(chance.next() * 1_000_000),
    status,
    addressID: createID(chance),
    caseID: isOnMarket || status === 'toRent' ? createID(chance) : undefined,
    previewID: status === 'comingSoon' ? createID(chance) : undefined,
    addressType,
    road: place.road,
    houseNumber: place.houseNumber,
    floor: place.floor,
    door: place.door,
    latitude: place.latitude,
    longitude: place.longitude,
    price,
    monthlyExpense: status === 'toRent' ? rent : expensesOf(addressType, price, livingArea, chance),
    priceChangePercentage: priceChange?.percentage ?? 0,
    lastPriceDropDaysAgo: priceChange && priceChange.percentage < 0 ? priceChange.daysAgo : undefined,
    livingArea,
    weightedArea,
    lotArea,
    basementArea,
    rooms: livingArea > 0 ? Math.max(1, Math.round(livingArea / chance.between(24, 32))) : 0,
    levels: livingArea === 0 ? 0 : kind.isFlat ? 1 : hasBasement || chance.happens(0.35) ? 2 : 1,
    yearBuilt: livingArea > 0 ? yearBuilt : 0,
    energyLabel,
    hasBalcony: isUpstairs && chance.happens(0.62),
    hasTerrace: livingArea > 0 && chance.happens(isUpstairs ? 0.08 : kind.isFlat ? 0.5 : 0.8),
    hasElevator,
    isPresale,
    daysOnMarket,
    totalDaysOnMarket: daysOnMarket + (hadOtherRealtor ? Math.floor(chance.between(40, 260)) : 0),
    isHighlighted: isOnMarket && chance.happens(0.05),
    openHouseInDays:
      isOnMarket && !isPresale && chance.happens(0.1) ? Math.floor(chance.between(1, 14)) : undefined,
    realtor: chance.pick(offices),
    sale: status === 'sold' ? { daysAgo, price, type: pickRegistration(chance) } : undefined,
    rental: status === 'toRent' ? agree(chance) : undefined,
  };
}

/**
 * Comes on top of the price of the farmhouse: 20,000 square metres add 320,000 kroner.
 */
const KRONER_PER_FIELD_METRE = 16;

type Kind = {
  /** In square metres, from the smallest to the largest. */
  area: readonly [number, number];
  lot: readonly [number, number];
  /** Above 1, small lots are more common than large ones. */
  lotBias: number;
  /**
   * A flat has a single level, and a terrace less often than a house.
   */
  isFlat?: boolean;
  isFarm?: boolean;
  /** Only old houses have one. */
  hasBasement?: boolean;
};

const HOUSE: Kind = { area: [78, 265], lot: [420, 1500], lotBias: 1.8, hasBasement: true };
const FLAT: Kind = { area: [32, 152], lot: [0, 0], lotBias: 1, isFlat: true };
const FARM: Kind = { area: [110, 310], lot: [9000, 420_000], lotBias: 3, isFarm: true, hasBasement: true };
/**
 * The living area of 0 marks bare land: rooms, levels and year built become 0 too, and there is no
 * energy label.
 */
const PLOT: Kind = { area: [0, 0], lot: [580, 1900], lotBias: 1.8 };

/**
 * What an entry doesn't override comes from its base, so homes without a basement must say so.
 */
const KINDS: Partial<Record<AddressType, Kind>> = {
  [AddressType.TerracedHouse]: { ...HOUSE, area: [62, 148], lot: [90, 420] },
  [AddressType.Condo]: FLAT,
  [AddressType.Cooperative]: { ...FLAT, area: [38, 118] },
  [AddressType.VillaApartment]: { ...FLAT, area: [68, 172] },
  [AddressType.HolidayHouse]: { ...HOUSE, area: [42, 136], lot: [550, 2900], hasBasement: false },
  [AddressType.Farm]: FARM,
  [AddressType.HobbyFarm]: { ...FARM, lot: [5000, 60_000] },
  [AddressType.FullYearPlot]: PLOT,
  [AddressType.HolidayPlot]: { ...PLOT, lot: [800, 3200] },
  [AddressType.Houseboat]: { ...HOUSE, area: [55, 160], lot: [0, 0], hasBasement: false },
};

/**
 * Weights, not percentages: they needn't add up to 100, and those for "flats" make 91.
 */
type Shares = readonly (readonly [AddressType, number])[];

const TYPES: Record<Town['character'], Shares> = {
  flats: [
    [AddressType.Condo, 70],
    [AddressType.Cooperative, 15],
    [AddressType.TerracedHouse, 4],
    [AddressType.VillaApartment, 2],
  ],
  houses: [
    [AddressType.Villa, 58],
    [AddressType.TerracedHouse, 15],
    [AddressType.Condo, 13],
    [AddressType.Cooperative, 4],
    [AddressType.FullYearPlot, 4],
    [AddressType.VillaApartment, 2],
    [AddressType.Farm, 1.5],
    [AddressType.HobbyFarm, 2.5],
  ],
  holiday: [
    [AddressType.HolidayHouse, 52],
    [AddressType.Villa, 27],
    [AddressType.TerracedHouse, 5],
    [AddressType.Condo, 6],
    [AddressType.HolidayPlot, 5],
    [AddressType.FullYearPlot, 2],
    [AddressType.HobbyFarm, 2],
    [AddressType.Farm, 1],
  ],
};

const TYPES_TO_RENT: Shares = [
  [AddressType.Condo, 62],
  [AddressType.TerracedHouse, 17],
  [AddressType.Villa, 10],
  [AddressType.VillaApartment, 5],
];

/** Of these no sale is registered, or none that people search for. */
const NEVER_SOLD: readonly AddressType[] = [
  AddressType.Cooperative,
  AddressType.FullYearPlot,
  AddressType.HolidayPlot,
];

const FARMS: readonly AddressType[] = [AddressType.Farm, AddressType.HobbyFarm];

function pickType(status: HomeStatus, town: Town, chance: Chance): AddressType {
  const isDense = town.character === 'flats';
  if (status === 'toRent') return isDense ? AddressType.Condo : pickByShare(TYPES_TO_RENT, chance);
  const type = pickByShare(TYPES[town.character], chance);
  // An unfit type is replaced, not drawn again, so condos or villas become more common than their
  // shares say. Neither of these two can be unfit itself.
  const isWrong =
    (status === 'sold' && NEVER_SOLD.includes(type)) ||
    (FARMS.includes(type) && WITHOUT_FARMS.includes(town.municipality.province)) ||
    // Where each street has a zip code of its own there is no room for a garden.
    (type === AddressType.TerracedHouse && town.zip.lastCode !== undefined);
  if (!isWrong) return type;
  return isDense ? AddressType.Condo : AddressType.Villa;
}

/**
 * Must be spelled exactly like the province of a municipality.
 */
const WITHOUT_FARMS = ['Byen København', 'Københavns omegn'];

/**
 * Walks along the shares until the draw is used up. For "flats", 0.8 * 91 = 72.8; less 70 for
 * condos leaves 2.8, and the next 15 take it below zero: a cooperative.
 */
function pickByShare(shares: Shares, chance: Chance): AddressType {
  let left = chance.next() * shares.reduce((sum, [, share]) => sum + share, 0);
  for (const [type, share] of shares) {
    left -= share;
    if (left < 0) return type;
  }
  // Reached with an empty list, or if rounding leaves a tiny rest.
  return AddressType.Villa;
}

function ageFactor(yearBuilt: number, thisYear: number) {
  const age = thisYear - yearBuilt;
  return age < 15 ? 1.18 : age < 35 ? 1.06 : age > 85 ? 1.02 : 0.95;
}

function expensesOf(type: AddressType, price: number, livingArea: number, chance: Chance) {
  // A cooperative's expenses depend on its area alone, not on its price.
  if (type === AddressType.Cooperative) return roundTo(livingArea * chance.between(48, 82), 1);
  const perSquareMetre = type === AddressType.Condo ? chance.between(18, 34) : chance.between(5, 11);
  return Math.round(price * 0.00038 + livingArea * perSquareMetre + 380);
}

/** Before it changed by so many per cent. */
export function firstPriceOf(price: number, percentage: number) {
  // 1,900,000 after a drop of 5 per cent was 2,000,000 before.
  return Math.round(price / (1 + percentage / 100) / 5000) * 5000;
}

function pickPriceChange(price: number, daysOnMarket: number, chance: Chance) {
  if (daysOnMarket < 25 || !chance.happens(0.5)) return undefined;
  // About one change in seventeen is a rise; the others are drops.
  const percentage = chance.happens(0.06) ? chance.between(1, 6) : -chance.between(1, 13);
  // The very difference between the two prices that people see.
  const change = price / firstPriceOf(price, percentage) - 1;
  // The change always lies more than 14 days after the listing. The percentage can round to 0:
  // 200,000 after a drawn drop of 1 per cent has the same first price, and then no drop is
  // recorded.
  return {
    percentage: roundTo(change * 100, 0.01),
    daysAgo: Math.floor(chance.next() * (daysOnMarket - 14)),
  };
}

/** Most sales that people look at are of the last year; the register begins in 1992. */
function soldDaysAgo(chance: Chance) {
  // Half lie within a year, 35 per cent between one and six years back, and the rest up to 33.
  const years = chance.happens(0.5)
    ? chance.next()
    : chance.happens(0.7)
      ? chance.between(1, 6)
      : chance.between(6, 33);
  return 8 + Math.floor(years * 365);
}

function pickRegistration(chance: Chance): RegistrationType {
  if (chance.happens(0.86)) return RegistrationType.Normal;
  return chance.pick([
    RegistrationType.Family,
    RegistrationType.Family,
    RegistrationType.Family,
    RegistrationType.Auction,
    RegistrationType.Other,
  ]);
}

function agree(chance: Chance): RentalAgreement {
  // Spreading false adds nothing, so a missing key means that nothing is stated, which differs
  // from a "petsAllowed" of false.
  return {
    ...(chance.happens(0.6) && { availableInDays: Math.floor(chance.between(5, 100)) }),
    ...(chance.happens(0.35) && { longestMonths: chance.pick([6, 12, 18, 24, 36]) }),
    ...(chance.happens(0.8) && { petsAllowed: chance.happens(0.45) }),
    ...(chance.happens(0.3) && { rightOfFirstRefusal: chance.happens(0.3) }),
  };
}

function roundTo(value: number, step: number) {
  // Steps below one would leave a tail of decimals.
  return step < 1 ? Math.round(value / step) / Math.round(1 / step) : Math.round(value / step) * step;
}
