import type { BoundingBox, PolygonFilter } from '@/domain/search/search-filters';
import { ensurePolygonIsClosed } from '@/domain/shared-utils/ensure-polygon-is-closed';
import { recursivelySimplifyPolygon } from '@/domain/shared-utils/recursively-simplify-polygon';
import type { Position } from '@/platform/location/location';

const MAX_POINTS = 500;
const MIN_CORNERS = 3;
/** Of the map. On phones, that's less than a fingertip. */
const MIN_LENGTH = 1 / 40;
/** Of the length. No finger draws a stroke that is wholly straight. */
const MIN_WIDTH = 1 / 20;

/**
 * The area within a line that a finger drew on the part of the map in sight. Nothing for a mere tap, a line there and back
 * or a scribble.
 */
export function drawnArea(line: readonly Position[], inSight: BoundingBox): PolygonFilter | undefined {
  const corners = new Set(line.map(({ latitude, longitude }) => `${latitude}:${longitude}`));
  if (corners.size < MIN_CORNERS || isScribble(line, inSight)) return undefined;
  const ring = ensurePolygonIsClosed(
    largerRound(line).map(({ latitude, longitude }): [number, number] => [longitude, latitude]),
  );
  return {
    type: 'FeatureCollection',
    features: recursivelySimplifyPolygon(ring, { maxPoints: MAX_POINTS }).map((coordinates) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates },
      properties: { de: 'polygon' },
    })),
  };
}

/** Whoever goes round twice would cut out again what lies within both rounds. The larger one is what they came to mean. */
function largerRound(line: readonly Position[]): readonly Position[] {
  const [first, last] = [firstRound(line), firstRound([...line].reverse())];
  return sizeOf(first) < sizeOf(last) ? last : first;
}

function firstRound(line: readonly Position[]): readonly Position[] {
  const middle = (name: keyof Position) => line.reduce((sum, point) => sum + point[name], 0) / line.length;
  const [latitude, longitude] = [middle('latitude'), middle('longitude')];
  const angles = line.map((point) => Math.atan2(point.latitude - latitude, point.longitude - longitude));
  let turned = 0;
  const end = angles.findIndex((angle, index) => {
    const step = angle - (angles[index - 1] ?? angle);
    turned += step - 2 * Math.PI * Math.round(step / (2 * Math.PI));
    return Math.abs(turned) >= 2 * Math.PI;
  });
  return end < 0 ? line : line.slice(0, end + 1);
}

function sizeOf(ring: readonly Position[]): number {
  const parts = ring.map(({ latitude, longitude }, index) => {
    const next = ring[(index + 1) % ring.length] ?? { latitude, longitude };
    return longitude * next.latitude - next.longitude * latitude;
  });
  return Math.abs(parts.reduce((sum, part) => sum + part, 0));
}

/** Too short to hold a home, or a mere stroke. */
function isScribble(line: readonly Position[], [west, south, east, north]: BoundingBox) {
  const points = line.map(({ longitude, latitude }) => ({
    x: (longitude - west) / (east - west),
    y: (latitude - south) / (north - south),
  }));
  const start = points[0] ?? { x: 0, y: 0 };
  const fromStart = (point: typeof start) => Math.hypot(point.x - start.x, point.y - start.y);
  const end = points.reduce((farthest, point) => (fromStart(point) > fromStart(farthest) ? point : farthest));
  const length = fromStart(end);
  if (length < MIN_LENGTH) return true;
  const aside = points.map(
    ({ x, y }) => ((end.x - start.x) * (y - start.y) - (end.y - start.y) * (x - start.x)) / length,
  );
  return Math.max(...aside) - Math.min(...aside) < length * MIN_WIDTH;
}
