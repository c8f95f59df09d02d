import type { Position } from './mercator';

const CELL_DEGREES = 0.02;

/** Finds what lies near a box without looking at everything. */
export function sortIntoCells<Thing>(
  things: readonly Thing[],
  pointsOf: (thing: Thing) => readonly Position[],
) {
  const cellOf = (degrees: number) => Math.floor(degrees / CELL_DEGREES);
  const cells = new Map<string, Set<Thing>>();
  for (const thing of things) {
    for (const [longitude, latitude] of pointsOf(thing)) {
      const key = `${cellOf(longitude)}/${cellOf(latitude)}`;
      const cell = cells.get(key) ?? new Set();
      cells.set(key, cell.add(thing));
    }
  }
  return ([west, south, east, north]: readonly [number, number, number, number]) => {
    const found = new Set<Thing>();
    for (let column = cellOf(west); column <= cellOf(east); column++) {
      for (let row = cellOf(south); row <= cellOf(north); row++) {
        for (const thing of cells.get(`${column}/${row}`) ?? []) found.add(thing);
      }
    }
    return [...found];
  };
}
