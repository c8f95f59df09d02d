import type { Bbox } from '@/api-client/records/location';
import { METRES_PER_DEGREE, metresPerDegreeEast } from '../world/degrees';
import { COASTS } from '../world/land';
import type { Point, Town, World } from '../world/world';
import { findPlaces, type Places } from './find-places';
import { insidePolygon } from './map-areas';
import type { SearchQuery } from './search-query';

const DENMARK: Bbox = [7.780294, 54.501948, 15.330305, 57.896401];
const METRES_AROUND_A_ROAD = 300;
const NOWHERE: Places = { towns: new Set(), roads: new Set() };

/** The box that holds the places of a query; the whole country when it names none that exist. */
export function boxOfPlaces(world: World, query: SearchQuery): Bbox {
  const { towns, roads } = findPlaces(world, query) ?? NOWHERE;
  // The outermost roads of a town lie beyond its radius, and their homes belong to it too.
  const boxes = world.roads
    .filter((road) => towns.has(road.town) || roads.has(road))
    .flatMap(({ line }) => line.map((point) => boxAround(point, METRES_AROUND_A_ROAD)));
  if (boxes.length === 0) return DENMARK;
  return boxAroundAll([...boxes, ...islandsOf(towns, world)]);
}

const ISLANDS = COASTS.map((coast) => ({
  box: boxAroundAll(coast.map(([x, y]) => [x, y, x, y])),
  isThere: insidePolygon(coast),
}));

/** Whoever asks for all towns of an island asks for the island, which reaches far beyond them. */
function islandsOf(asked: ReadonlySet<Town>, world: World): Bbox[] {
  return ISLANDS.filter(({ isThere }) => {
    const towns = world.towns.filter(({ longitude, latitude }) => isThere(longitude, latitude));
    return towns.length > 0 && towns.every((town) => asked.has(town));
  }).map(({ box }) => box);
}

function boxAroundAll(boxes: readonly Bbox[]): Bbox {
  return boxes.reduce(([west, south, east, north], box) => [
    Math.min(west, box[0]),
    Math.min(south, box[1]),
    Math.max(east, box[2]),
    Math.max(north, box[3]),
  ]);
}

function boxAround([longitude, latitude]: Point, metres: number): Bbox {
  const north = metres / METRES_PER_DEGREE;
  const east = metres / metresPerDegreeEast(latitude);
  return [longitude - east, latitude - north, longitude + east, latitude + north];
}
