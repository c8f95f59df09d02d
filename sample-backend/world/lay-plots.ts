import { AddressType, type EnergyLabel } from '@/api-client/enums';
import type { Chance } from './chance';
import { METRES_PER_DEGREE, metresPerDegreeEast, roundDegrees } from './degrees';
import { energyLabelOf } from './energy-labels';
import { isOnLand } from './land';
import type { Home, HomeStatus, Point, Road } from './world';

const METRES_BETWEEN_HOUSES = 19;
const METRES_FROM_ROAD = 15;
const METRES_BETWEEN_BOATS = 9;
const BERTHS = 8;
const METRES_FROM_QUAY = 25;
const FURTHEST_BERTH_METRES = 70;

/** Flats share a plot, and so a pin on the map, the age, the energy label and the form of ownership. */
type Plot = {
  road: Road;
  /** Counted from the start of the road, with odd numbers on one side and even ones on the other. */
  slot: number;
  addressType: AddressType;
  yearBuilt: number;
  energyLabel?: EnergyLabel;
  /** Sold before it is built. */
  isPresale: boolean;
  hasElevator: boolean;
  homes: number;
};

type PlotOfHome = Pick<Plot, 'yearBuilt' | 'energyLabel' | 'isPresale' | 'hasElevator'> & {
  place: Pick<Home, 'road' | 'houseNumber' | 'floor' | 'door' | 'latitude' | 'longitude'>;
};

/** Hands out the plots along the roads of one town, none of them twice. */
export function layPlots(roads: readonly Road[], thisYear: number, chance: Chance) {
  const taken = new Set<number>();
  const buildings = new Map<AddressType, Plot[]>();
  const periods = new Map(roads.map((road) => [road, pickPeriod(road, chance)]));
  const quays = roads.filter(({ kind }) => kind === 'quay');
  const holidayRoads = roads.filter(({ kind }) => kind === 'holiday');
  const otherRoads = roads.filter(({ kind }) => kind !== 'holiday' && kind !== 'quay');

  const findPlot = (status: HomeStatus, addressType: AddressType): Plot => {
    const candidates = roadsFor(addressType);
    for (;;) {
      // The first roads are those of the town's centre, where more people live.
      const road = candidates[Math.floor(chance.next() ** 1.6 * candidates.length)] as Road;
      const slots =
        road.kind === 'quay' ? BERTHS : 2 * Math.max(2, Math.floor(lengthOf(road) / METRES_BETWEEN_HOUSES));
      const slot = Math.floor(chance.next() * slots);
      const key = road.index * 1000 + slot;
      if (taken.has(key)) continue;
      taken.add(key);
      const isPresale = status === 'forSale' && canBePresale(addressType) && chance.happens(0.014);
      const builtAround = Math.round((periods.get(road) ?? 1970) + chance.between(-7, 8));
      const yearBuilt = isPresale ? thisYear + 1 : Math.min(builtAround, thisYear - 1);
      const energyLabel = energyLabelOf(yearBuilt, chance);
      return {
        road,
        slot,
        addressType,
        yearBuilt,
        ...(energyLabel && { energyLabel }),
        isPresale,
        hasElevator: chance.happens(chanceOfElevator(storeysOf(addressType, road), yearBuilt)),
        homes: 0,
      };
    }
  };

  const roadsFor = (type: AddressType) => {
    if (type === AddressType.Houseboat) return quays;
    const isHoliday = type === AddressType.HolidayHouse || type === AddressType.HolidayPlot;
    return isHoliday && holidayRoads.length > 0 ? holidayRoads : otherRoads;
  };

  const findFlat = (status: HomeStatus, type: AddressType): Plot => {
    const known = buildings.get(type) ?? [];
    buildings.set(type, known);
    const shared = known.length > 0 && chance.happens(0.45) ? chance.pick(known) : undefined;
    if (shared && shared.homes < flatsIn(shared) && (status === 'forSale' || !shared.isPresale))
      return shared;
    const building = findPlot(status, type);
    known.push(building);
    return building;
  };

  return {
    hasQuay: quays.length > 0,
    take(status: HomeStatus, type: AddressType): PlotOfHome {
      const isFlat = FLATS.includes(type);
      const plot = isFlat ? findFlat(status, type) : findPlot(status, type);
      const flat = isFlat ? flatNumber(plot) : undefined;
      plot.homes++;
      const [longitude, latitude] = type === AddressType.Houseboat ? mooringOf(plot) : positionOf(plot);
      const { road, slot, yearBuilt, energyLabel, isPresale, hasElevator } = plot;
      return {
        yearBuilt,
        energyLabel,
        isPresale,
        hasElevator,
        place: { road, houseNumber: String(slot + 1), ...flat, latitude, longitude },
      };
    },
  };
}

function canBePresale(type: AddressType) {
  return type === AddressType.Villa || type === AddressType.TerracedHouse || type === AddressType.Condo;
}

const FLATS: readonly AddressType[] = [
  AddressType.Condo,
  AddressType.Cooperative,
  AddressType.VillaApartment,
];

/** Of a building with flats; 0 for every other kind of home. */
export function storeysOf(type: AddressType, { town, kind }: Road) {
  if (!FLATS.includes(type)) return 0;
  if (type === AddressType.VillaApartment) return 3;
  if (town.character === 'flats') return 5;
  return town.population > 20_000 && kind === 'main' ? 4 : 3;
}

function chanceOfElevator(storeys: number, yearBuilt: number) {
  if (storeys > 3) return yearBuilt > 1995 ? 0.9 : 0.15;
  return storeys === 3 && yearBuilt > 2005 ? 0.5 : 0;
}

/** Two on each floor, of which the last is a laundry; a villa has one on each floor. */
function flatsIn({ addressType, road }: Plot) {
  const storeys = storeysOf(addressType, road);
  return addressType === AddressType.VillaApartment ? storeys : 2 * storeys - 1;
}

function flatNumber(plot: Plot) {
  // Steps of four reach every flat once, as their number is odd.
  const flat = (plot.slot + 4 * plot.homes) % flatsIn(plot);
  if (plot.addressType === AddressType.VillaApartment) return { floor: String(flat) };
  return { floor: String(Math.floor(flat / 2)), door: flat % 2 === 0 ? 'tv' : 'th' };
}

function pickPeriod({ town, kind }: Road, chance: Chance) {
  if (kind === 'holiday') return chance.pick([1958, 1966, 1971, 1974, 1979, 1988, 2003, 2014]);
  if (kind === 'quay') return chance.pick([2008, 2012, 2016]);
  if (town.character === 'flats')
    return chance.pick([1886, 1898, 1904, 1912, 1931, 1938, 1956, 1999, 2012, 2018]);
  if (kind === 'main') return chance.pick([1897, 1908, 1919, 1927, 1936, 1949]);
  return chance.pick([1932, 1951, 1959, 1964, 1968, 1972, 1974, 1977, 1984, 1996, 2006, 2015, 2020]);
}

function lengthOf({ line: [first, ...rest], town }: Road) {
  const metresEast = metresPerDegreeEast(town.latitude);
  let from = first;
  let length = 0;
  for (const to of rest) {
    if (from) length += Math.hypot((to[0] - from[0]) * metresEast, (to[1] - from[1]) * METRES_PER_DEGREE);
    from = to;
  }
  return length;
}

/** Beside the road, as far along it as the house number says. */
function positionOf({ road, slot }: Plot): Point {
  const metresEast = metresPerDegreeEast(road.town.latitude);
  let left = (Math.floor(slot / 2) + 0.5) * METRES_BETWEEN_HOUSES;
  for (let i = 1; i < road.line.length; i++) {
    const [from, to] = [road.line[i - 1], road.line[i]];
    if (!from || !to) break;
    const east = (to[0] - from[0]) * metresEast;
    const north = (to[1] - from[1]) * METRES_PER_DEGREE;
    const length = Math.hypot(east, north);
    if (left > length && i < road.line.length - 1) {
      left -= length;
      continue;
    }
    const aside = slot % 2 === 0 ? METRES_FROM_ROAD : -METRES_FROM_ROAD;
    return moved(from, { east, north }, left, aside);
  }
  return road.line[0] ?? [road.town.longitude, road.town.latitude];
}

/** On the water, where the road ends. The shore rarely runs straight across, so some boats lie further out. */
function mooringOf({ road, slot }: Plot): Point {
  const metresEast = metresPerDegreeEast(road.town.latitude);
  const end = road.line.at(-1) as Point;
  const before = road.line.at(-2) ?? end;
  const east = (end[0] - before[0]) * metresEast;
  const north = (end[1] - before[1]) * METRES_PER_DEGREE;
  const berthAt = (metres: number) =>
    moved(end, { east, north }, metres, (slot - BERTHS / 2) * METRES_BETWEEN_BOATS);
  let metres = METRES_FROM_QUAY;
  while (metres < FURTHEST_BERTH_METRES && isOnLand(berthAt(metres - METRES_BETWEEN_BOATS))) metres += 5;
  return berthAt(metres);
}

/** So many metres along a direction, and to its left. */
function moved(
  from: Point,
  { east, north }: { east: number; north: number },
  along: number,
  aside: number,
): Point {
  const length = Math.hypot(east, north);
  return [
    roundDegrees(from[0] + (east * along - north * aside) / length / metresPerDegreeEast(from[1])),
    roundDegrees(from[1] + (north * along + east * aside) / length / METRES_PER_DEGREE),
  ];
}
