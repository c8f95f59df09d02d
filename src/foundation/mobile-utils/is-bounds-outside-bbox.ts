import type { BoundingBox } from '@/domain/search/search-filters';
import type { MapBoundaries } from '@/platform/map/map-view.types';

/** Tells if the map was moved away from the box by more than the box's own size. */
export function isBoundsOutsideBbox(
  { northEast, southWest }: Required<MapBoundaries>,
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
