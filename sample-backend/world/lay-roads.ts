import { Chance } from './chance';
import { METRES_PER_DEGREE, metresPerDegreeEast, roundDegrees } from './degrees';
import { isOnLand } from './land';
import { createRoadNaming, hasQuays } from './road-names';
import type { Point, Road, Town } from './world';

const STEP_METRES = 40;
/** A house with its garden fits between two roads. */
const CELL_METRES = 42;
/** A new road may be this near to the one that it leaves. */
const JUNCTION_METRES = 85;
/** Copenhagen's city centre has a zip code for nearly every street. */
const ZIP_CODES_APART = 7;

type Spot = { east: number; north: number };

/**
 * Draws the roads of every town: a few main streets from its centre, and side roads that leave them at
 * right angles and end where they meet another road, the next town or the coast.
 */
export function layRoads(towns: readonly Town[]): Road[] {
  const roads: Road[] = [];
  const nameRoad = createRoadNaming(new Chance('road names'));
  for (const town of towns) {
    const streets = drawStreets(town, towns);
    const { code, lastCode = code } = town.zip;
    streets.forEach((spots, position) => {
      const line = spots
        .filter((_, index) => index % 3 === 0 || index === spots.length - 1)
        .map((spot) => toPoint(town, spot));
      const kind = kindOf(town, position, line);
      const { name, zipCode = code + ((position * ZIP_CODES_APART) % (lastCode - code + 1)) } = nameRoad(
        town,
        kind,
      );
      roads.push({ index: roads.length, name, code: 1 + (roads.length % 9998), town, zipCode, line, kind });
    });
  }
  return roads;
}

function kindOf(town: Town, position: number, line: readonly Point[]): Road['kind'] {
  if (position < mainStreets(town)) return 'main';
  if (hasQuays(town) && endsAtTheWater(line)) return 'quay';
  return town.character === 'holiday' && position % 3 !== 0 ? 'holiday' : 'residential';
}

const METRES_TO_THE_WATER = 60;

function endsAtTheWater(line: readonly Point[]) {
  const [before, end] = line.slice(-2);
  if (!before || !end) return false;
  const east = (end[0] - before[0]) * metresPerDegreeEast(end[1]);
  const metres = Math.hypot(east, (end[1] - before[1]) * METRES_PER_DEGREE);
  const step = METRES_TO_THE_WATER / metres;
  return !isOnLand([end[0] + (end[0] - before[0]) * step, end[1] + (end[1] - before[1]) * step]);
}

function mainStreets({ population }: Town) {
  return population > 20_000 ? 6 : population > 5_000 ? 5 : 4;
}

/** In metres from the town's centre. */
function drawStreets(town: Town, towns: readonly Town[]): Spot[][] {
  const chance = new Chance(`roads of ${town.zip.code} ${town.name}`);
  const reach = town.radiusKm * 1000;
  const isFree = freeGround(town, towns);
  const built = createGrid(reach * 1.3);
  const streets: Spot[][] = [];

  const build = (start: Spot, direction: number, length: number, freeFrom: number) => {
    const spots: Spot[] = [start];
    let heading = direction;
    let { east, north } = start;
    for (let metres = STEP_METRES; metres <= length; metres += STEP_METRES) {
      heading += chance.between(-0.07, 0.07);
      east += Math.cos(heading) * STEP_METRES;
      north += Math.sin(heading) * STEP_METRES;
      const spot = { east, north };
      if (Math.hypot(east, north) > reach * 1.25 || !isFree(spot)) break;
      spots.push(spot);
      if (metres > freeFrom && built.isNear(spot)) break;
    }
    if (spots.length < 5) return;
    streets.push(spots);
    for (const spot of spots) built.add(spot);
  };

  const turn = chance.between(0, 2 * Math.PI);
  const spokes = mainStreets(town);
  for (let spoke = 0; spoke < spokes; spoke++) {
    const heading = turn + ((spoke + chance.between(-0.15, 0.15)) * 2 * Math.PI) / spokes;
    const start = { east: Math.cos(heading) * 20, north: Math.sin(heading) * 20 };
    build(start, heading, reach * chance.between(0.8, 1.2), 200);
  }
  // Until there is hardly any room left.
  const attempts = 12 + reach * reach * 0.00022;
  for (let attempt = 0; attempt < attempts; attempt++) {
    const branch = pickBranch(streets, chance);
    if (branch) build(branch.spot, branch.heading, chance.between(200, 640), JUNCTION_METRES);
  }
  return streets;
}

/** A spot on one of the streets, and the direction of a road that leaves it there. */
function pickBranch(streets: readonly Spot[][], chance: Chance) {
  const street = streets[Math.floor(chance.next() ** 1.4 * streets.length)] ?? [];
  const at = 1 + Math.floor(chance.next() * (street.length - 1));
  const from = street[at - 1];
  const spot = street[at];
  if (!from || !spot) return undefined;
  const side = chance.happens(0.5) ? 1 : -1;
  const along = Math.atan2(spot.north - from.north, spot.east - from.east);
  return { spot, heading: along + side * chance.between(1.47, 1.67) };
}

/** Tells ground on land that no other town is closer to. */
function freeGround(town: Town, towns: readonly Town[]) {
  const metresEast = metresPerDegreeEast(town.latitude);
  const neighbours = towns
    .filter((other) => other !== town && Math.abs(other.latitude - town.latitude) < 0.1)
    .map(({ longitude, latitude, radiusKm }) => ({
      east: (longitude - town.longitude) * metresEast,
      north: (latitude - town.latitude) * METRES_PER_DEGREE,
      radiusKm,
    }))
    .filter(({ east, north, radiusKm }) => Math.hypot(east, north) < (town.radiusKm + radiusKm) * 1300);

  return ({ east, north }: Spot) => {
    const own = Math.hypot(east, north) / town.radiusKm;
    const isNeighbours = neighbours.some(
      (other) => Math.hypot(east - other.east, north - other.north) / other.radiusKm < own,
    );
    return (
      !isNeighbours &&
      isOnLand([town.longitude + east / metresEast, town.latitude + north / METRES_PER_DEGREE])
    );
  };
}

/** Remembers where roads run, in squares as wide as two roads must be apart. */
function createGrid(reach: number) {
  const width = 2 * Math.ceil(reach / CELL_METRES) + 4;
  const cells = new Uint8Array(width * width);
  const cellOf = ({ east, north }: Spot) =>
    (Math.floor(north / CELL_METRES) + width / 2) * width + Math.floor(east / CELL_METRES) + width / 2;
  const around = [-1, 0, 1].flatMap((row) => [-1, 0, 1].map((column) => row * width + column));
  return {
    add: (spot: Spot) => {
      cells[cellOf(spot)] = 1;
    },
    isNear: (spot: Spot) => {
      const cell = cellOf(spot);
      return around.some((step) => cells[cell + step] === 1);
    },
  };
}

function toPoint(town: Town, { east, north }: Spot): Point {
  return [
    roundDegrees(town.longitude + east / metresPerDegreeEast(town.latitude)),
    roundDegrees(town.latitude + north / METRES_PER_DEGREE),
  ];
}
