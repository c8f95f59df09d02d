import type { Road } from '../world/world';
import { TILE_SIZE, toUnitPoint, type UnitPoint } from './mercator';

/** Where a name is written, in the middle of its text. */
export type StreetName = { name: string; place: UnitPoint; angle: number };

const LETTER_PIXELS = 5.6;
/** Names that share a square of this size touch each other. */
const CELL_PIXELS = 7;

/**
 * Finds the place of a street's name on the map of a zoom. Names keep clear of each other, and the streets of a town
 * are named all at once, so that every tile has the same names in the same places.
 */
export function createStreetNames(roads: readonly Road[]) {
  const named = new Map<string, ReadonlyMap<number, StreetName>>();
  return ({ town, index }: Road, zoom: number) => {
    const key = `${town.index}/${zoom}`;
    const names =
      named.get(key) ??
      placeNames(
        roads.filter((road) => road.town === town),
        zoom,
      );
    named.set(key, names);
    return names.get(index);
  };
}

function placeNames(roads: readonly Road[], zoom: number) {
  const scale = TILE_SIZE * 2 ** zoom;
  const taken = new Set<string>();
  const names = new Map<number, StreetName>();
  for (const road of roads) {
    const line = road.line.map(toUnitPoint).map(([x, y]): UnitPoint => [x * scale, y * scale]);
    const width = road.name.length * LETTER_PIXELS;
    for (const { x, y, angle } of placesAlong(line, width)) {
      const cells = cellsUnder(x, y, angle, width);
      if (cells.some((cell) => taken.has(cell))) continue;
      for (const cell of cells) taken.add(cell);
      names.set(road.index, { name: road.name, place: [x / scale, y / scale], angle });
      break;
    }
  }
  return names;
}

/** The middle of every part of a street that is long enough for its name, the middle of the street first. */
function placesAlong(line: readonly UnitPoint[], width: number) {
  const [start = [0, 0], end = [0, 0]] = [line[0], line.at(-1)];
  if (Math.hypot(end[0] - start[0], end[1] - start[1]) < width) return [];
  const middle = line.length / 2;
  return line
    .slice(1)
    .map((to, index) => {
      const from = line[index] ?? to;
      const angle = Math.atan2(to[1] - from[1], to[0] - from[0]);
      return {
        x: (from[0] + to[0]) / 2,
        y: (from[1] + to[1]) / 2,
        angle,
        away: Math.abs(index + 1 - middle),
      };
    })
    .sort((one, other) => one.away - other.away);
}

function cellsUnder(x: number, y: number, angle: number, width: number) {
  const cells = new Set<string>();
  for (let along = -width / 2; along <= width / 2; along += CELL_PIXELS / 2) {
    const column = Math.floor((x + along * Math.cos(angle)) / CELL_PIXELS);
    const row = Math.floor((y + along * Math.sin(angle)) / CELL_PIXELS);
    for (const [right, down] of AROUND) cells.add(`${column + right}/${row + down}`);
  }
  return [...cells];
}

const AROUND = [
  [0, 0],
  [1, 0],
  [0, 1],
  [1, 1],
] as const;
