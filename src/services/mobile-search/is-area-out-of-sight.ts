import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { MobileSearchState } from './mobile-search-state';

/** Once people have moved the map away from the area. Places are dropped a little later. */
export function isAreaOutOfSight({ area, mapBbox }: MobileSearchState): boolean {
  if (!area?.box || !area.isReached) return false;
  const { latitude, longitude } = mapBboxToRegion(mapBbox);
  const [west, south, east, north] = area.box;
  return latitude < south || latitude > north || longitude < west || longitude > east;
}
