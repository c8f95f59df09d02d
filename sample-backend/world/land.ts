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
  const edges: number[] = [];
  for (const coast of coastlines) {
    for (let i = 1; i < coast.length; i++) {
      const [from, to] = [coast[i - 1], coast[i]];
      if (!from || !to) continue;
      if (Math.max(from[1], to[1]) >= south && Math.min(from[1], to[1]) <= north) edges.push(...from, ...to);
    }
  }
  return (x: number, y: number) => crossesOdd(edges, x, y);
}

/**
 * A point is on land when a line from it to the east crosses the coast an odd number of times. Asked a million
 * times at the start, so the edges are plain numbers, four for each.
 */
function crossesOdd(edges: readonly number[], x: number, y: number) {
  let isOdd = false;
  for (let i = 0; i < edges.length; i += 4) {
    const fromY = edges[i + 1] as number;
    const toY = edges[i + 3] as number;
    if (fromY > y === toY > y) continue;
    const fromX = edges[i] as number;
    const toX = edges[i + 2] as number;
    if (x < fromX + ((y - fromY) / (toY - fromY)) * (toX - fromX)) isOdd = !isOdd;
  }
  return isOdd;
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
