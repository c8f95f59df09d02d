/*
 * Scatters made-up woods and lakes over the land for the map tiles. The world is divided into
 * cells, and each cell seeds its own Chance with its key, so its patches come out the same
 * whichever tile asks first. patchesIn collects the cells around a box, and a module-wide map
 * holds the cells already made.
 */
import { Chance } from '../world/chance';
import { isOnLand } from '../world/land';
import { type Position, toUnitPoint, type UnitPoint } from './mercator';

/** Woods and lakes that never were, but always lie in the same place: something to steer by on the map. */
type Patch = { kind: 'wood' | 'lake'; outline: readonly UnitPoint[] };

/** In degrees of latitude; a cell is twice as wide, which is about as far on the ground. */
const CELL = 0.05;
const patches = new Map<string, readonly Patch[]>();

export function patchesIn(box: readonly [number, number, number, number]): Patch[] {
  const [west, south, east, north] = box;
  const found: Patch[] = [];
  // The extra cell on each side catches outlines that reach in from outside. The largest wood has
  // size 0.012 * 1.6 ** 1.5, about 0.024, and reaches at most 0.045 degrees north, less than one
  // CELL.
  for (let row = Math.floor(south / CELL) - 1; row <= north / CELL + 1; row++) {
    for (let column = Math.floor(west / CELL / 2) - 1; column <= east / CELL / 2 + 1; column++) {
      found.push(...patchesOf(column, row));
    }
  }
  return found;
}

function patchesOf(column: number, row: number): readonly Patch[] {
  const key = `${column}/${row}`;
  const held = patches.get(key);
  if (held) return held;
  const chance = new Chance(`landscape ${key}`);
  const made: Patch[] = [];
  for (let index = 0; index < 3; index++) {
    const kind = chance.happens(0.22) ? 'lake' : 'wood';
    const center: Position = [(column + chance.next()) * CELL * 2, (row + chance.next()) * CELL];
    const size = (kind === 'lake' ? 0.005 : 0.012) * chance.between(0.4, 1.6) ** 1.5;
    // The cheap draw comes first and spares four in ten the land checks. blob takes further draws,
    // so reordering these calls moves the later patches of the cell.
    if (chance.happens(0.6) && isWellInland(center, size)) {
      made.push({ kind, outline: blob(center, size, chance) });
    }
  }
  patches.set(key, made);
  return made;
}

function isWellInland([longitude, latitude]: Position, size: number) {
  return [
    [0, 0],
    [size * 2, 0],
    [-size * 2, 0],
    [0, size],
    [0, -size],
  ].every(([east = 0, north = 0]) => isOnLand([longitude + east, latitude + north]));
}

function blob([longitude, latitude]: Position, size: number, chance: Chance) {
  const corners = 14;
  const stretch = chance.between(0.6, 1.5);
  return Array.from({ length: corners }, (_, corner) => {
    const angle = (corner / corners) * Math.PI * 2;
    const reach = size * chance.between(0.6, 1.1);
    return toUnitPoint([
      longitude + Math.cos(angle) * reach * 1.8 * stretch,
      latitude + (Math.sin(angle) * reach) / stretch,
    ]);
  });
}
