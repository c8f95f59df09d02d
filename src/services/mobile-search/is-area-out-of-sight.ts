import { isIntersecting } from '@/domain/shared-utils/is-intersecting';
import type { MobileSearchState } from './mobile-search-state';

/** Once people have moved the map away from a circle or a drawing. Places are dropped then. */
export function isAreaOutOfSight({ filters, area, mapBbox }: MobileSearchState): boolean {
  if (!(filters.radius || filters.polygon) || !area?.box || !area.isReached) return false;
  return !isIntersecting(mapBbox, area.box, 0);
}
