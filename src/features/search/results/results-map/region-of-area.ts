import type { BoundingBox } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import type { Region } from '@/platform/map/map-view.types';

/** Buttons lie over the upper and lower end of the map, and pins at the sides reach beyond their homes. */
const ROOM = isTablet ? { height: 1.15, width: 1.1 } : { height: 1.35, width: 1.15 };

/** The part of the map in which all homes of the area are free to be seen and pressed. The country has room around them. */
export function regionOfArea(box: BoundingBox): Region {
  if (box === MAP_CONSTANTS.DEFAULT_BOUNDING_BOX) return mapBboxToRegion(box);
  const { latitudeDelta, longitudeDelta, ...middle } = mapBboxToRegion(box);
  return {
    ...middle,
    latitudeDelta: latitudeDelta * ROOM.height,
    longitudeDelta: longitudeDelta * ROOM.width,
  };
}
