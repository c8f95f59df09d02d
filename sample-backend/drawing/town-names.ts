import { spokenName } from '../records/place-names';
import type { City, World } from '../world/world';
import { TILE_SIZE, toUnitPoint, type UnitPoint } from './mercator';

export type TownName = { name: string; place: UnitPoint; size: number; isCity: boolean };

/** From here on the parts of a city have names of their own. */
const PARTS_OF_CITIES_ZOOM = 12;

/** Finds the names on the map of a zoom. */
export function createTownNames({ towns, cities }: Pick<World, 'towns' | 'cities'>) {
  const named = new Map<number, readonly TownName[]>();
  return (zoom: number) => {
    const names = named.get(zoom) ?? placeNames(zoom < PARTS_OF_CITIES_ZOOM ? cities : towns, zoom);
    named.set(zoom, names);
    return names;
  };
}

/** Larger towns come first and keep smaller ones at a distance, the same way in every tile. */
function placeNames(towns: readonly City[], zoom: number): readonly TownName[] {
  const scale = TILE_SIZE * 2 ** zoom;
  const taken: Box[] = [];
  const names: TownName[] = [];
  for (const { name, longitude, latitude, population } of towns.toSorted(
    (one, other) => other.population - one.population,
  )) {
    if (zoom < 7 && population < 45_000) break;
    const isCity = population > 40_000;
    const size = (isCity ? 14 : population > 12_000 ? 12 : 10.5) + (zoom > 11 ? 2 : 0);
    const place = toUnitPoint([longitude, latitude]);
    const [x, y] = [place[0] * scale, place[1] * scale];
    const [width, height] = [name.length * size * 0.32 + 8, size * 0.9 + 4];
    const box = { west: x - width, north: y - height, east: x + width, south: y + height };
    if (taken.some((other) => overlap(box, other))) continue;
    taken.push(box);
    names.push({ name: spokenName(name), place, size, isCity });
  }
  return names;
}

type Box = { west: number; north: number; east: number; south: number };

function overlap(one: Box, other: Box) {
  return one.west < other.east && one.east > other.west && one.north < other.south && one.south > other.north;
}
