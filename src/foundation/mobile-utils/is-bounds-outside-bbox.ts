import type { BoundingBox } from '@/domain/search/search-filters';
import type { Position } from '@/platform/location/location';

export type MapBounds = { northEast: Position; southWest: Position };

/** Tells if the map was moved away from the box by more than the box's own size. */
export function isBoundsOutsideBbox(
  { northEast, southWest }: MapBounds,
  [west, south, east, north]: BoundingBox,
): boolean {
  const height = north - south;
  const width = east - west;
  return (
    southWest.latitude - north > height ||
    southWest.longitude - east > width ||
    south - northEast.latitude > height ||
    west - northEast.longitude > width
  );
}
