import { boxInSight, mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { Region } from '@/platform/map/map-view.types';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { regionOfArea } from './region-of-area';

/**
 * A map opens on the area of the search. Without one, or after a short look at other homes, where it was left, and at first
 * on the whole country.
 */
export function startRegion(): Region {
  const { area, mapBbox } = mobileSearchStore.value;
  return area?.box && !area.isMapLeftThere ? regionOfArea(area.box) : mapBboxToRegion(boxInSight(mapBbox));
}
