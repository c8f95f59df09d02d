import type { PolygonFilter } from '@/domain/search/search-filters';
import { ensurePolygonIsClosed } from '@/domain/shared-utils/ensure-polygon-is-closed';
import { recursivelySimplifyPolygon } from '@/domain/shared-utils/recursively-simplify-polygon';
import type { Position } from '@/platform/location/location';

const MAX_POINTS = 500;
const MIN_CORNERS = 3;

/** The area within a line that a finger drew. Nothing for a mere tap or a line there and back. */
export function drawnArea(line: readonly Position[]): PolygonFilter | undefined {
  const corners = new Set(line.map(({ latitude, longitude }) => `${latitude}:${longitude}`));
  if (corners.size < MIN_CORNERS) return undefined;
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
