import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import type { MobileSearchUI } from './mobile-search-state';

const MAX_HITS = 500;

/** Few homes get a pin with a price each; many are a picture that the tile server draws. */
export function chooseMapResultsView(hits: number, groups: number): MobileSearchUI['mapResultsView'] {
  const areFew = hits < MAX_HITS && groups <= MAP_CONSTANTS.MOBILE_MAX_PINS_ON_MAP;
  return areFew && groups > 0 ? 'pins' : 'tiles';
}
