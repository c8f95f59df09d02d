import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { Region } from '@/platform/map/map-view.types';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { regionOfArea } from './region-of-area';

/** A map opens on the area of the search. Without one, where it was left, and at first on the whole country. */
export function startRegion(): Region {
  const { area, mapBbox } = mobileSearchStore.value;
  if (area?.box) return regionOfArea(area.box);

  const region = mapBboxToRegion(mapBbox);
  if (mapBbox === MAP_CONSTANTS.DEFAULT_BOUNDING_BOX) return region;
  // Homes are searched in twice the height and width of what is to see.
  return {
    ...region,
    latitudeDelta: region.latitudeDelta / 2,
    longitudeDelta: region.longitudeDelta / 2,
  };
}
