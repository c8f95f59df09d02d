import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { Region } from '@/platform/map/map-view.types';
import type { MobileSearchState } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { hasMapBesideList } from '@/services/mobile-search/scope-defaults';
import { regionOfArea } from './region-of-area';

/** A map opens on the area of the search. Without one, it opens where it was left, and at first on the whole country. */
export function startRegion(): Region {
  const { area, mapBbox } = mobileSearchStore.value;
  const isLeft = isLeftInPlace(mobileSearchStore.value);
  return area?.box && !isLeft ? regionOfArea(area.box) : mapBboxToRegion(mapBbox);
}

/** A map beside a list is only gone for a short look at other homes. */
export function isLeftInPlace({ area, filters }: Pick<MobileSearchState, 'area' | 'filters'>): boolean {
  return Boolean(area?.isReached) && hasMapBesideList(filters.scope);
}
