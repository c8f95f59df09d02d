import type { PolygonFilter } from '@/domain/search/search-filters';
import { toCoordinateText } from './to-coordinate-text';

/** The corners as "longitude,latitude", parted by "|". */
export function polygonToQueryParam(polygon?: PolygonFilter | null): string | undefined {
  return polygon?.features?.map(({ geometry }) => toCoordinateText(geometry.coordinates)).join('|');
}
