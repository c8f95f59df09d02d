import type { UnitPoint } from './mercator';

/** West, north, east and south. */
type Frame = readonly [number, number, number, number];

/** The part of a closed line within the frame, closed along the frame's edges. */
export function clipRing(
  ring: readonly UnitPoint[],
  [west, north, east, south]: Frame,
): readonly UnitPoint[] {
  const pastWest = clipAt(ring, 0, west, 1);
  const pastEast = clipAt(pastWest, 0, east, -1);
  const pastNorth = clipAt(pastEast, 1, north, 1);
  return clipAt(pastNorth, 1, south, -1);
}

/** Keeps what lies beyond the edge, in the direction of the axis or against it. */
function clipAt(ring: readonly UnitPoint[], axis: 0 | 1, edge: number, direction: 1 | -1) {
  const kept: UnitPoint[] = [];
  let before = ring.at(-1);
  if (!before) return kept;
  let wasInside = (before[axis] - edge) * direction >= 0;
  for (const point of ring) {
    const isInside = (point[axis] - edge) * direction >= 0;
    if (isInside !== wasInside) {
      const share = (edge - before[axis]) / (point[axis] - before[axis]);
      kept.push([before[0] + (point[0] - before[0]) * share, before[1] + (point[1] - before[1]) * share]);
    }
    if (isInside) kept.push(point);
    before = point;
    wasInside = isInside;
  }
  return kept;
}
