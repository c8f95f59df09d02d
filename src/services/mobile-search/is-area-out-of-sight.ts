import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { MobileSearchState } from './mobile-search-state';

/** People have moved the map away from where homes are looked for: from the whole country where no area was chosen. */
export function isAreaOutOfSight({ area, mapBbox }: MobileSearchState): boolean {
  if (area && !(area.box && area.isReached)) return false;
  const { latitude, longitude } = mapBboxToRegion(mapBbox);
  const [west, south, east, north] = area?.box ?? MAP_CONSTANTS.DEFAULT_BOUNDING_BOX;
  return latitude < south || latitude > north || longitude < west || longitude > east;
}
