export type Position = readonly [longitude: number, latitude: number];
export type UnitPoint = readonly [x: number, y: number];

export const TILE_SIZE = 256;

/** The place on a map of the whole world that is one unit wide and high. */
export function toUnitPoint([longitude, latitude]: Position): UnitPoint {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return [longitude / 360 + 0.5, 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)];
}

function toPosition([x, y]: UnitPoint): Position {
  return [(x - 0.5) * 360, (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI];
}

export type TilePlace = { zoom: number; x: number; y: number };

/** West, south, east and north of a tile, with a margin given as a share of its width. */
export function tileBox({ zoom, x, y }: TilePlace, margin = 0): [number, number, number, number] {
  const tiles = 2 ** zoom;
  const [west, north] = toPosition([(x - margin) / tiles, (y - margin) / tiles]);
  const [east, south] = toPosition([(x + 1 + margin) / tiles, (y + 1 + margin) / tiles]);
  return [west, south, east, north];
}

/** Turns places of the unit map into pixels of one tile. */
export function tilePixels({ zoom, x, y }: TilePlace) {
  const scale = TILE_SIZE * 2 ** zoom;
  return ([unitX, unitY]: UnitPoint): UnitPoint => [
    unitX * scale - x * TILE_SIZE,
    unitY * scale - y * TILE_SIZE,
  ];
}
