import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { isIntersecting } from '@/domain/shared-utils/is-intersecting';
import type { MobileSearchState } from './mobile-search-state';

/** People have moved the map away from where homes are looked for: from the whole country where no area was chosen. */
export function isAreaOutOfSight({ area, mapBbox }: MobileSearchState): boolean {
  if (area && !(area.box && area.isReached)) return false;
  return !isIntersecting(mapBbox, area?.box ?? MAP_CONSTANTS.DEFAULT_BOUNDING_BOX, 0);
}
