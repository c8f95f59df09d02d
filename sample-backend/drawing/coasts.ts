import { landAroundDenmark } from '../world/land';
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
