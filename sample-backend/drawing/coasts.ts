import { readFileSync } from 'node:fs';
import { merge } from 'topojson-client';
import { type Position, toUnitPoint, type UnitPoint } from './mercator';

/** A closed outline of land, with the box that holds it. */
export type Coast = { points: readonly UnitPoint[]; box: readonly [number, number, number, number] };

export function readCoasts(): Coast[] {
  return landAroundDenmark()
    .map((outline) => thinOut(outline.map(eastOfDenmark)).map(toUnitPoint))
    .filter((points) => points.length > 2)
    .map((points) => {
      const xs = points.map(([x]) => x);
      const ys = points.map(([, y]) => y);
      return { points, box: [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)] };
    });
}

/** Russia reaches beyond the date line, where the degrees begin anew. */
function eastOfDenmark([longitude, latitude]: Position): Position {
  return [longitude < -90 ? longitude + 360 : longitude, latitude];
}

const DENMARK = { west: 7.4, south: 54, east: 15.6, north: 58 };
/** In degrees. Nobody looks at foreign coasts from near. */
const STEP_ABROAD = 0.04;

function thinOut(outline: readonly Position[]) {
  let [lastX, lastY] = [0, 0];
  return outline.filter(([longitude, latitude]) => {
    const isInDenmark =
      longitude > DENMARK.west &&
      longitude < DENMARK.east &&
      latitude > DENMARK.south &&
      latitude < DENMARK.north;
    if (!isInDenmark && Math.hypot(longitude - lastX, latitude - lastY) < STEP_ABROAD) return false;
    [lastX, lastY] = [longitude, latitude];
    return true;
  });
}

type Country = Extract<Parameters<typeof merge>[1], unknown[]>[number] & { properties: { name: string } };
type Atlas = Parameters<typeof merge>[0] & { objects: { countries: { geometries: Country[] } } };

/** As far as the widest view of the map reaches. */
const AROUND_DENMARK = [
  ...['Denmark', 'Norway', 'Sweden', 'Finland', 'Åland', 'Russia', 'Estonia', 'Latvia', 'Lithuania'],
  ...['Belarus', 'Ukraine', 'Poland', 'Czechia', 'Slovakia', 'Hungary', 'Austria', 'Switzerland', 'Germany'],
  ...['Netherlands', 'Belgium', 'Luxembourg', 'France', 'United Kingdom', 'Ireland', 'Isle of Man'],
];

/** Outlines of Denmark and the land around it, without the borders in between, and without lakes. */
function landAroundDenmark(): Position[][] {
  // Not imported, as the compiler would read its megabytes on every run.
  const atlas: Atlas = JSON.parse(readFileSync(require.resolve('world-atlas/countries-10m.json'), 'utf8'));
  const around = atlas.objects.countries.geometries.filter(({ properties }) =>
    AROUND_DENMARK.includes(properties.name),
  );
  return merge(atlas, around).coordinates.map(([outline = []]) =>
    outline.map(([longitude = 0, latitude = 0]): Position => [longitude, latitude]),
  );
}
