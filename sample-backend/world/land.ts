import { DENMARK } from './denmark';
import type { Point } from './world';

/** In degrees of latitude. */
const BAND = 0.02;
/** Of the mainland and of each island. */
export const COASTS = readDenmark();
const edgesOfBands = sortIntoBands(COASTS);

/**
 * Tells Denmark's land from water and from other countries: a line from the point to the east crosses the coast an
 * odd number of times. Asked a million times at the start, so it only looks at edges in the band of the point.
 */
export function isOnLand([longitude, latitude]: Point) {
  const edges = edgesOfBands[Math.floor(latitude / BAND)];
  let isOdd = false;
  if (!edges) return isOdd;
  for (let at = 0; at < edges.length; at += 4) {
    const fromY = edges[at + 1] as number;
    const toY = edges[at + 3] as number;
    if (fromY > latitude === toY > latitude) continue;
    const fromX = edges[at] as number;
    const toX = edges[at + 2] as number;
    if (longitude < fromX + ((latitude - fromY) / (toY - fromY)) * (toX - fromX)) isOdd = !isOdd;
  }
  return isOdd;
}

/** Four numbers for every edge: where it begins, and where it ends. */
function sortIntoBands(outlines: readonly (readonly Point[])[]) {
  const bands: number[][] = [];
  for (const outline of outlines) {
    let from = outline.at(-1) ?? [0, 0];
    for (const to of outline) {
      const last = Math.floor(Math.max(from[1], to[1]) / BAND);
      for (let band = Math.floor(Math.min(from[1], to[1]) / BAND); band <= last; band++) {
        bands[band] ??= [];
        bands[band]?.push(...from, ...to);
      }
      from = to;
    }
  }
  return bands.map((edges) => Float64Array.from(edges));
}

function readDenmark(): Point[][] {
  return DENMARK.trim()
    .split('\n')
    .map((outline) =>
      outline.split(' ').map((position): Point => {
        const [longitude = 0, latitude = 0] = position.split(',').map(Number);
        return [longitude, latitude];
      }),
    );
}
