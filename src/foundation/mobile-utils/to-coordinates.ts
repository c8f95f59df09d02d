import type { PolygonFilter } from '@/domain/search/search-filters';
import type { Position } from '@/platform/location/location';

/** The corners of a drawn area as the map takes them. */
export function toCoordinates(polygon: PolygonFilter | null | undefined): Position[] | undefined {
  return polygon?.features.map(({ geometry }) => {
    const [longitude, latitude] = geometry.coordinates;
    return { latitude, longitude };
  });
}
