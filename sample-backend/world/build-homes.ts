import { AddressType, EnergyLabel, RegistrationType } from '@/api-client/enums';
import { Chance } from './chance';
import { createID } from './ids';
import { METRES_PER_DEGREE, roundDegrees } from './lay-roads';
import { priceIndex, pricePerSquareMetre, townFactor } from './price-level';
import type { Home, HomeStatus, Point, RealtorOffice, RentalAgreement, Road, Town } from './world';

const HOMES: Record<HomeStatus, number> = { forSale: 15_000, sold: 17_500, toRent: 4_500, comingSoon: 1_500 };

/** The homes of all towns, mixed. */
export function buildHomes(
  towns: readonly Town[],
  roads: readonly Road[],
  realtors: readonly RealtorOffice[],
  thisYear: number,
): Home[] {
  const roadsOfTown = new Map<Town, Road[]>(towns.map((town) => [town, []]));
  for (const road of roads) roadsOfTown.get(road.town)?.push(road);
  const allShares = towns.reduce((sum, town) => sum + shareOf(town), 0);

  const homes: Home[] = [];
  for (const town of towns) {
    const chance = new Chance(`homes of ${town.zip.code} ${town.name}`);
    const plots = createPlots(roadsOfTown.get(town) ?? [], chance);
    const offices = realtors.filter(({ municipality }) => municipality === town.municipality);
    for (const status of Object.keys(HOMES) as HomeStatus[]) {
      const count = Math.max(2, Math.round((HOMES[status] * shareOf(town)) / allShares));
      for (let i = 0; i < count; i++) homes.push(buildHome(status, town, plots, offices, thisYear, chance));
    }
  }
  return shuffle(homes, new Chance('order of homes')).map((home, index) => {
    home.index = index;
    return home;
  });
}

/** Small towns have more homes on the market for their size, holiday towns many more. */
function shareOf({ population, character }: Town) {
  return (population / 1000 + 1.5) ** 0.8 * (character === 'holiday' ? 2.2 : 1);
}

/** So that homes of the same price, or of the same day, come from all over the country. */
function shuffle(homes: Home[], chance: Chance) {
  for (let last = homes.length - 1; last > 0; last--) {
    const other = Math.floor(chance.next() * (last + 1));
    [homes[last], homes[other]] = [homes[other] as Home, homes[last] as Home];
  }
  return homes;
}

function buildHome(
  status: HomeStatus,
  town: Town,
  plots: ReturnType<typeof createPlots>,
  offices: readonly RealtorOffice[],
  thisYear: number,
  chance: Chance,
): Home {
  const addressType = pickType(status, town, chance);
  const kind = KINDS[addressType] ?? HOUSE;
  const plot = plots.take(addressType, kind.isFlat);
  const isPresale = status === 'forSale' && kind.area[1] > 0 && !kind.isFarm && chance.happens(0.012);
  const yearBuilt = isPresale ? thisYear + 1 : Math.min(plot.yearBuilt, thisYear - 1);

  // Two draws make the middle of the range more common than its ends.
  const spread = (chance.next() + chance.next()) / 2;
  const livingArea = Math.round(kind.area[0] + (kind.area[1] - kind.area[0]) * spread ** 1.15);
  const lotArea = Math.round(kind.lot[0] + (kind.lot[1] - kind.lot[0]) * chance.next() ** kind.lotBias);
  const hasBasement = !kind.isFlat && livingArea > 0 && yearBuilt < 1975 && chance.happens(0.35);
  const basementArea = hasBasement ? Math.round(livingArea * chance.between(0.25, 0.6)) : 0;
  const energyLabel = livingArea > 0 ? labelOf(yearBuilt, chance) : undefined;
  const weightedArea = livingArea + Math.round(basementArea * 0.4);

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
  const daysAgo = soldDaysAgo(chance);
  const price =
    status === 'toRent'
      ? rent * 3
      : roundTo(
          marketPrice * (status === 'sold' ? priceIndex(daysAgo / 365) : 1),
          marketPrice > 3e6 ? 25_000 : 5000,
        );

  const daysOnMarket = Math.floor(-Math.log(1 - chance.next()) * (status === 'comingSoon' ? 12 : 95));
  const hadOtherRealtor = chance.happens(0.13);
  const isOnMarket = status === 'forSale';
  const priceChange = isOnMarket ? pickPriceChange(daysOnMarket, chance) : undefined;

  return {
    index: 0,
    seed: Math.floor(chance.next() * 1_000_000),
    status,
    addressID: createID(chance),
    ...((isOnMarket || status === 'toRent') && { caseID: createID(chance) }),
    ...(status === 'comingSoon' && { previewID: createID(chance) }),
    addressType,
    ...plot.place,
    price,
    monthlyExpense: status === 'toRent' ? rent : expensesOf(addressType, price, livingArea, chance),
    priceChangePercentage: priceChange?.percentage ?? 0,
    ...(priceChange && priceChange.percentage < 0 && { lastPriceDropDaysAgo: priceChange.daysAgo }),
    livingArea,
    weightedArea,
    lotArea,
    basementArea,
    rooms: livingArea > 0 ? Math.max(1, Math.round(livingArea / chance.between(24, 32))) : 0,
    levels: livingArea === 0 ? 0 : kind.isFlat ? 1 : hasBasement || chance.happens(0.35) ? 2 : 1,
    yearBuilt: livingArea > 0 ? yearBuilt : 0,
    ...(energyLabel && { energyLabel }),
    hasBalcony: kind.isFlat && chance.happens(0.55),
    hasTerrace: kind.isFlat ? chance.happens(0.18) : livingArea > 0 && chance.happens(0.8),
    hasElevator: kind.isFlat && (yearBuilt > 1995 ? chance.happens(0.8) : chance.happens(0.12)),
    isPresale,
    daysOnMarket,
    totalDaysOnMarket: daysOnMarket + (hadOtherRealtor ? Math.floor(chance.between(40, 260)) : 0),
    isHighlighted: isOnMarket && chance.happens(0.05),
    ...(isOnMarket && chance.happens(0.1) && { openHouseInDays: Math.floor(chance.between(1, 14)) }),
    realtor: chance.pick(offices),
    ...(status === 'sold' && { sale: { daysAgo, price, type: pickRegistration(chance) } }),
    ...(status === 'toRent' && { rental: agree(chance) }),
  };
}

const KRONER_PER_FIELD_METRE = 16;

type Kind = {
  /** In square metres, from the smallest to the largest. */
  area: readonly [number, number];
  lot: readonly [number, number];
  /** Above 1, small lots are more common than large ones. */
  lotBias: number;
  isFlat: boolean;
  isFarm: boolean;
};

const HOUSE: Kind = { area: [78, 265], lot: [420, 1500], lotBias: 1.8, isFlat: false, isFarm: false };
const FLAT: Kind = { area: [32, 152], lot: [0, 0], lotBias: 1, isFlat: true, isFarm: false };
const FARM: Kind = { area: [110, 310], lot: [9000, 420_000], lotBias: 3, isFlat: false, isFarm: true };

const KINDS: Partial<Record<AddressType, Kind>> = {
  [AddressType.TerracedHouse]: { ...HOUSE, area: [62, 148], lot: [90, 420] },
  [AddressType.Condo]: FLAT,
  [AddressType.Cooperative]: { ...FLAT, area: [38, 118] },
  [AddressType.VillaApartment]: { ...FLAT, area: [68, 172] },
  [AddressType.HolidayHouse]: { ...HOUSE, area: [42, 136], lot: [550, 2900] },
  [AddressType.Farm]: FARM,
  [AddressType.HobbyFarm]: { ...FARM, lot: [5000, 60_000] },
  [AddressType.FullYearPlot]: { ...HOUSE, area: [0, 0], lot: [580, 1900] },
  [AddressType.HolidayPlot]: { ...HOUSE, area: [0, 0], lot: [800, 3200] },
  [AddressType.Houseboat]: { ...HOUSE, area: [55, 160], lot: [0, 0] },
};

type Shares = readonly (readonly [AddressType, number])[];

const TYPES: Record<Town['character'], Shares> = {
  flats: [
    [AddressType.Condo, 70],
    [AddressType.Cooperative, 15],
    [AddressType.TerracedHouse, 5],
    [AddressType.Villa, 2],
    [AddressType.VillaApartment, 5],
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
  [AddressType.Condo, 68],
  [AddressType.TerracedHouse, 17],
  [AddressType.Villa, 10],
  [AddressType.VillaApartment, 5],
];

/** Of these no sale is registered, or none that people search for. */
const NEVER_SOLD: readonly AddressType[] = [
  AddressType.Cooperative,
  AddressType.FullYearPlot,
  AddressType.HolidayPlot,
  AddressType.Houseboat,
];

function pickType(status: HomeStatus, town: Town, chance: Chance): AddressType {
  if (status === 'toRent') return pickByShare(TYPES_TO_RENT, chance);
  const isHarbour = town.city === 'København' && town.character === 'flats';
  if (isHarbour && status === 'forSale' && chance.happens(0.006)) return AddressType.Houseboat;
  const type = pickByShare(TYPES[town.character], chance);
  return status === 'sold' && NEVER_SOLD.includes(type) ? AddressType.Villa : type;
}

function pickByShare(shares: Shares, chance: Chance): AddressType {
  let left = chance.next() * shares.reduce((sum, [, share]) => sum + share, 0);
  for (const [type, share] of shares) {
    left -= share;
    if (left < 0) return type;
  }
  return AddressType.Villa;
}

const METRES_BETWEEN_HOUSES = 19;
const METRES_FROM_ROAD = 15;
const HOMES_IN_A_BUILDING = 9;

type Plot = {
  road: Road;
  /** Counted from the start of the road, with odd numbers on one side and even ones on the other. */
  slot: number;
  yearBuilt: number;
  /** Flats share a plot, and so a pin on the map. */
  homes: number;
};

/** Hands out the plots along the roads of one town, none of them twice. */
function createPlots(roads: readonly Road[], chance: Chance) {
  const taken = new Set<number>();
  const buildings: Plot[] = [];
  const holidayRoads = roads.filter(({ kind }) => kind === 'holiday');
  const otherRoads = roads.filter(({ kind }) => kind !== 'holiday');
  const periods = new Map(roads.map((road) => [road, pickPeriod(road, chance)]));

  const findPlot = (candidates: readonly Road[]): Plot => {
    for (;;) {
      // The first roads are those of the town's centre, where more people live.
      const road = candidates[Math.floor(chance.next() ** 1.6 * candidates.length)] as Road;
      const slots = 2 * Math.max(2, Math.floor(lengthOf(road) / METRES_BETWEEN_HOUSES));
      const slot = Math.floor(chance.next() * slots);
      const key = road.index * 1000 + slot;
      if (taken.has(key)) continue;
      taken.add(key);
      const yearBuilt = Math.round((periods.get(road) ?? 1970) + chance.between(-7, 8));
      return { road, slot, yearBuilt, homes: 0 };
    }
  };

  return {
    take(type: AddressType, isFlat: boolean) {
      const isHoliday = type === AddressType.HolidayHouse || type === AddressType.HolidayPlot;
      const shared = isFlat && chance.happens(0.45) ? chance.pick(buildings) : undefined;
      const hasRoom = shared && shared.homes < HOMES_IN_A_BUILDING;
      const plot = hasRoom
        ? shared
        : findPlot(isHoliday && holidayRoads.length > 0 ? holidayRoads : otherRoads);
      if (isFlat && !hasRoom) buildings.push(plot);
      const flat = isFlat ? flatNumber(plot.slot + 4 * plot.homes++) : undefined;
      const [longitude, latitude] = positionOf(plot);
      return {
        yearBuilt: plot.yearBuilt,
        place: { road: plot.road, houseNumber: String(plot.slot + 1), ...flat, latitude, longitude },
      };
    },
  };
}

/** Five floors of two flats, of which the last is a laundry. */
function flatNumber(turn: number) {
  const flat = turn % HOMES_IN_A_BUILDING;
  return { floor: String(Math.floor(flat / 2)), door: flat % 2 === 0 ? 'tv' : 'th' };
}

function pickPeriod({ town, kind }: Road, chance: Chance) {
  if (kind === 'holiday') return chance.pick([1958, 1966, 1971, 1974, 1979, 1988, 2003, 2014]);
  if (town.character === 'flats')
    return chance.pick([1886, 1898, 1904, 1912, 1931, 1938, 1956, 1999, 2012, 2018]);
  if (kind === 'main') return chance.pick([1897, 1908, 1919, 1927, 1936, 1949]);
  return chance.pick([1932, 1951, 1959, 1964, 1968, 1972, 1974, 1977, 1984, 1996, 2006, 2015, 2020]);
}

function lengthOf({ line: [first, ...rest], town }: Road) {
  const eastwards = Math.cos((town.latitude * Math.PI) / 180);
  let from = first;
  let length = 0;
  for (const to of rest) {
    if (from) length += Math.hypot((to[0] - from[0]) * eastwards, to[1] - from[1]) * METRES_PER_DEGREE;
    from = to;
  }
  return length;
}

/** Beside the road, as far along it as the house number says. */
function positionOf({ road, slot }: Plot): Point {
  const eastwards = Math.cos((road.town.latitude * Math.PI) / 180);
  let left = (Math.floor(slot / 2) + 0.5) * METRES_BETWEEN_HOUSES;
  for (let i = 1; i < road.line.length; i++) {
    const [from, to] = [road.line[i - 1], road.line[i]];
    if (!from || !to) break;
    const east = (to[0] - from[0]) * eastwards * METRES_PER_DEGREE;
    const north = (to[1] - from[1]) * METRES_PER_DEGREE;
    const length = Math.hypot(east, north);
    if (left > length && i < road.line.length - 1) {
      left -= length;
      continue;
    }
    const along = left / length;
    const aside = (slot % 2 === 0 ? METRES_FROM_ROAD : -METRES_FROM_ROAD) / length;
    return [
      roundDegrees(from[0] + (east * along - north * aside) / eastwards / METRES_PER_DEGREE),
      roundDegrees(from[1] + (north * along + east * aside) / METRES_PER_DEGREE),
    ];
  }
  return road.line[0] ?? [road.town.longitude, road.town.latitude];
}

/** From the oldest houses to the newest. */
const LABELS: readonly (readonly [until: number, labels: readonly EnergyLabel[]])[] = [
  [1930, [EnergyLabel.D, EnergyLabel.E, EnergyLabel.E, EnergyLabel.F, EnergyLabel.G, EnergyLabel.C]],
  [1960, [EnergyLabel.C, EnergyLabel.D, EnergyLabel.D, EnergyLabel.E, EnergyLabel.F]],
  [1979, [EnergyLabel.C, EnergyLabel.C, EnergyLabel.D, EnergyLabel.D, EnergyLabel.E]],
  [1998, [EnergyLabel.B, EnergyLabel.C, EnergyLabel.C, EnergyLabel.D]],
  [2008, [EnergyLabel.B, EnergyLabel.B, EnergyLabel.C]],
  [2013, [EnergyLabel.A2010, EnergyLabel.B]],
  [2019, [EnergyLabel.A2015, EnergyLabel.A2010]],
  [9999, [EnergyLabel.A2020, EnergyLabel.A2015]],
];

function labelOf(yearBuilt: number, chance: Chance) {
  // Some homes have none yet.
  if (chance.happens(0.04)) return undefined;
  const [, labels = []] = LABELS.find(([until]) => yearBuilt <= until) ?? [];
  return chance.pick(labels);
}

function ageFactor(yearBuilt: number, thisYear: number) {
  const age = thisYear - yearBuilt;
  return age < 15 ? 1.18 : age < 35 ? 1.06 : age > 85 ? 1.02 : 0.95;
}

function expensesOf(type: AddressType, price: number, livingArea: number, chance: Chance) {
  if (type === AddressType.Cooperative) return roundTo(livingArea * chance.between(48, 82), 1);
  const perSquareMetre = type === AddressType.Condo ? chance.between(18, 34) : chance.between(5, 11);
  return Math.round(price * 0.00038 + livingArea * perSquareMetre + 380);
}

function pickPriceChange(daysOnMarket: number, chance: Chance) {
  if (daysOnMarket < 25 || !chance.happens(0.5)) return undefined;
  const percentage = chance.happens(0.06) ? chance.between(1, 6) : -chance.between(1, 13);
  return { percentage: roundTo(percentage, 0.1), daysAgo: Math.floor(chance.next() * (daysOnMarket - 14)) };
}

/** Most sales that people look at are of the last year; the register begins in 1992. */
function soldDaysAgo(chance: Chance) {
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
