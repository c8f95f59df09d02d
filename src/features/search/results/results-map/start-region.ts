import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { Region } from '@/platform/map/map-view.types';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';
import { mobileSearchStore } from '../../mobile-search/mobile-search-store';
import { polygonToRegion, radiusToRegion } from './search-area';

/** A map opens on the area of the search. Without one, where it was left, and at first on the whole country. */
export function startRegion(): Region {
  const { filters, filtersBbox, mapBbox } = mobileSearchStore.value;
  if (filters.polygon) return polygonToRegion(filters.polygon);
  if (filters.radius) return radiusToRegion(filters.radius);
  if (mobileSearchService.hasFoundPlaces()) return mapBboxToRegion(filtersBbox);

  const region = mapBboxToRegion(mapBbox);
  if (mapBbox === MAP_CONSTANTS.DEFAULT_BOUNDING_BOX) return region;
  // Homes are searched in twice the height and width of what is to see.
  return {
    ...region,
    latitudeDelta: region.latitudeDelta / 2,
    longitudeDelta: region.longitudeDelta / 2,
  };
}
