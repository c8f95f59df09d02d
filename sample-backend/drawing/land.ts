/*
 * Turns the land outlines of a world atlas into thinned, projected coasts near Denmark, and tells
 * whether a position lies on land. The work is done once, when the module loads; each query then
 * projects its position, skips coasts by their box and tests the remaining outlines point by
 * point.
 */
import { feature } from 'topojson-client';
import atlas from 'world-atlas/land-10m.json';
import { type Position, toUnitPoint, type UnitPoint } from './mercator';

/** Closed outlines of the land around Denmark, the largest first, with the box that holds each. */
export type Coast = { points: readonly UnitPoint[]; box: readonly [number, number, number, number] };

const NEIGHBOURHOOD = { west: 3, south: 51, east: 20, north: 62 };
const DENMARK = { west: 7.4, south: 54, east: 15.6, north: 58 };

/**
 * Runs at load time, so both areas above must already be initialised.
 */
export const coasts: readonly Coast[] = readCoasts();

export function isOnLand(position: Position): boolean {
  const [x, y] = toUnitPoint(position);
  return coasts.some(({ points, box }) => isInBox(x, y, box) && isInside(x, y, points));
}

function readCoasts(): Coast[] {
  const land = feature(atlas as never, atlas.objects.land as never) as unknown as {
    features: { geometry: { coordinates: Position[][][] } }[];
  };
  return land.features
    .flatMap(({ geometry }) => geometry.coordinates.map(([outline]) => outline ?? []))
    .filter((outline) => outline.some((position) => isWithin(position, NEIGHBOURHOOD)))
    .map((outline) => {
      const points = thinOut(outline).map(toUnitPoint);
      const xs = points.map(([x]) => x);
      const ys = points.map(([, y]) => y);
      const box = [minimum(xs), minimum(ys), maximum(xs), maximum(ys)] as const;
      return { points, box };
    })
    .sort((one, other) => other.points.length - one.points.length);
}

/** Foreign coasts need few points to be recognised, and those far away only close the outline. */
function thinOut(outline: readonly Position[]) {
  // Outside Denmark every fifth point of the outline is kept, and beyond the neighbourhood every
  // fiftieth.
  return outline.filter(
    (position, index) =>
      isWithin(position, DENMARK) || index % (isWithin(position, NEIGHBOURHOOD) ? 5 : 50) === 0,
  );
}

function isWithin([longitude, latitude]: Position, { west, south, east, north }: typeof DENMARK) {
  return longitude > west && longitude < east && latitude > south && latitude < north;
}

/**
 * Unit y grows southwards, so north is the smaller bound.
 */
function isInBox(x: number, y: number, [west, north, east, south]: Coast['box']) {
  return x >= west && x <= east && y >= north && y <= south;
}

function isInside(x: number, y: number, points: readonly UnitPoint[]) {
  let isInsideSoFar = false;
  // Starting from the last point closes the outline. An empty one yields false.
  let [previousX, previousY] = points.at(-1) ?? [0, 0];
  for (const [pointX, pointY] of points) {
    // An edge with equal y at both ends never crosses, so the division below cannot be by zero.
    const crosses = pointY > y !== previousY > y;
    if (crosses && x < ((previousX - pointX) * (y - pointY)) / (previousY - pointY) + pointX) {
      isInsideSoFar = !isInsideSoFar;
    }
    [previousX, previousY] = [pointX, pointY];
  }
  return isInsideSoFar;
}

function minimum(values: readonly number[]) {
  // Starting at 1, and at 0 below, relies on coordinates between 0 and 1.
  return values.reduce((least, value) => Math.min(least, value), 1);
}

function maximum(values: readonly number[]) {
  return values.reduce((most, value) => Math.max(most, value), 0);
}
