import { readFileSync } from 'node:fs';
import { feature, merge } from 'topojson-client';
import type { Point } from './world';

type Country = Extract<Parameters<typeof merge>[1], unknown[]>[number] & { properties: { name: string } };
type Atlas = Parameters<typeof merge>[0] & { objects: { countries: { geometries: Country[] } } };

// Not imported, as the compiler would read its megabytes on every run.
const atlas: Atlas = JSON.parse(readFileSync(require.resolve('world-atlas/countries-10m.json'), 'utf8'));
const countries = atlas.objects.countries.geometries;

/** As far as the widest view of the map reaches. */
const AROUND_DENMARK = [
  ...['Denmark', 'Norway', 'Sweden', 'Finland', 'Åland', 'Russia', 'Estonia', 'Latvia', 'Lithuania'],
  ...['Belarus', 'Ukraine', 'Poland', 'Czechia', 'Slovakia', 'Hungary', 'Austria', 'Switzerland', 'Germany'],
  ...['Netherlands', 'Belgium', 'Luxembourg', 'France', 'United Kingdom', 'Ireland', 'Isle of Man'],
];

/** Outlines of Denmark and the land around it, without the borders in between. */
export function landAroundDenmark(): Point[][] {
  const around = countries.filter(({ properties }) => AROUND_DENMARK.includes(properties.name));
  return outlinesOf(merge(atlas, around).coordinates);
}

/** In degrees of latitude. */
const BAND = 0.02;
const coast = sortIntoBands(readDenmark());

/**
 * Tells Denmark's land from water and from other countries: a line from the point to the east crosses the coast an
 * odd number of times. Asked a million times at the start, so it only looks at edges in the band of the point.
 */
export function isOnLand([longitude, latitude]: Point) {
  const edges = coast[Math.floor(latitude / BAND)] ?? [];
  let isOdd = false;
  for (const [fromX, fromY, toX, toY] of edges) {
    if (fromY > latitude === toY > latitude) continue;
    if (longitude < fromX + ((latitude - fromY) / (toY - fromY)) * (toX - fromX)) isOdd = !isOdd;
  }
  return isOdd;
}

type Edge = readonly [fromX: number, fromY: number, toX: number, toY: number];

function sortIntoBands(outlines: readonly (readonly Point[])[]) {
  const bands: Edge[][] = [];
  for (const outline of outlines) {
    let from = outline.at(-1) ?? [0, 0];
    for (const to of outline) {
      const last = Math.floor(Math.max(from[1], to[1]) / BAND);
      for (let band = Math.floor(Math.min(from[1], to[1]) / BAND); band <= last; band++) {
        bands[band] ??= [];
        bands[band]?.push([...from, ...to]);
      }
      from = to;
    }
  }
  return bands;
}

function readDenmark() {
  const denmark = countries.find(({ properties }) => properties.name === 'Denmark');
  if (denmark?.type !== 'MultiPolygon') throw new Error('The atlas has no Danish islands');
  return outlinesOf(feature(atlas, denmark).geometry.coordinates);
}

/** Lakes aside. */
function outlinesOf(polygons: readonly number[][][][]) {
  return polygons.map(([outline = []]) =>
    outline.map(([longitude = 0, latitude = 0]): Point => [longitude, latitude]),
  );
}
