import type { BoundingBox, PolygonFilter } from '@/domain/search/search-filters';
import { ensurePolygonIsClosed } from '@/domain/shared-utils/ensure-polygon-is-closed';
import { recursivelySimplifyPolygon } from '@/domain/shared-utils/recursively-simplify-polygon';
import type { Position } from '@/platform/location/location';

const MAX_POINTS = 500;
const MIN_CORNERS = 3;
/** Of the map's width and height. On phones, that's less than a fingertip. */
const MIN_SHARE = 1 / 40;

/**
 * The area within a line that a finger drew on the part of the map in sight. Nothing for a mere tap, a line there and back
 * or a scribble.
 */
export function drawnArea(line: readonly Position[], inSight: BoundingBox): PolygonFilter | undefined {
  const corners = new Set(line.map(({ latitude, longitude }) => `${latitude}:${longitude}`));
  if (corners.size < MIN_CORNERS || isScribble(line, inSight)) return undefined;
  const ring = ensurePolygonIsClosed(
    line.map(({ latitude, longitude }): [number, number] => [longitude, latitude]),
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

function isScribble(line: readonly Position[], [west, south, east, north]: BoundingBox) {
  const width = extentOf(line.map(({ longitude }) => longitude));
  const height = extentOf(line.map(({ latitude }) => latitude));
  return width < (east - west) * MIN_SHARE || height < (north - south) * MIN_SHARE;
}

function extentOf(degrees: readonly number[]) {
  return Math.max(...degrees) - Math.min(...degrees);
}
