import { readFileSync } from 'node:fs';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { Point } from './world';

const DENMARK = '208';
const KM_PER_DEGREE = 111.32;

/** Outlines of the mainland and the islands. */
export const coastlines: readonly (readonly Point[])[] = readCoastlines();

/** Tells land from water as far north and south of a latitude. */
export function landAround(latitude: number, radiusKm: number) {
  const south = latitude - radiusKm / KM_PER_DEGREE;
  const north = latitude + radiusKm / KM_PER_DEGREE;
  // A point is on land when a line from it to the east crosses the coast an odd number of times.
  const edges: [Point, Point][] = [];
  for (const coast of coastlines) {
    for (let i = 1; i < coast.length; i++) {
      const [from, to] = [coast[i - 1], coast[i]];
      if (!from || !to) continue;
      if (Math.max(from[1], to[1]) >= south && Math.min(from[1], to[1]) <= north) edges.push([from, to]);
    }
  }
  return ([x, y]: Point) => {
    let isOnLand = false;
    for (const [from, to] of edges) {
      if (from[1] > y === to[1] > y) continue;
      if (x < from[0] + ((y - from[1]) / (to[1] - from[1])) * (to[0] - from[0])) isOnLand = !isOnLand;
    }
    return isOnLand;
  };
}

function readCoastlines() {
  // Not imported, as the compiler would read its megabytes on every run.
  const atlas = readFileSync(require.resolve('world-atlas/countries-10m.json'), 'utf8');
  const topology: Topology<{ countries: GeometryCollection }> = JSON.parse(atlas);
  const denmark = topology.objects.countries.geometries.find(({ id }) => id === DENMARK);
  if (denmark?.type !== 'MultiPolygon') throw new Error('The atlas has no Danish islands');
  const { geometry } = feature(topology, denmark);
  return geometry.coordinates.map(([outline]) =>
    (outline ?? []).map(([longitude = 0, latitude = 0]): Point => [longitude, latitude]),
  );
}
