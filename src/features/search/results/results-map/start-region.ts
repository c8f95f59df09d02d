import type { Case } from '@/api-client/records/case';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { Region } from '@/platform/map/map-view.types';
import { isAreaOutOfSight } from '@/services/mobile-search/is-area-out-of-sight';
import type { MobileSearchState, PerScope } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { hasMapBesideList } from '@/services/mobile-search/scope-defaults';
import { regionOfArea } from './region-of-area';

/**
 * A map opens on the area of the search. Without one, it opens where it was left unless all homes lie elsewhere, and at first on
 * the whole country.
 */
export function startRegion(): Region {
  const { area, mapBbox } = mobileSearchStore.value;
  const isLeft = isLeftInPlace(mobileSearchStore.value);
  if (area?.box && !isLeft) return regionOfArea(area.box);
  const isAway = !isLeft && isAreaOutOfSight(mobileSearchStore.value);
  const isVain = isAway || areAllElsewhere(mobileSearchStore.value);
  return mapBboxToRegion(isVain ? MAP_CONSTANTS.DEFAULT_BOUNDING_BOX : mapBbox);
}

type Placed = Pick<Case, 'coordinates'>;
const NOWHERE = { lat: 0, lon: 0 };

/** Only where the list has all of them. */
function areAllElsewhere({ filters, listResults, listTotalHits, mapBbox }: MobileSearchState): boolean {
  // Those that come soon have no map.
  const onMap: PerScope<readonly Placed[]> = { ...listResults, preview: undefined };
  const homes = onMap[filters.scope] ?? [];
  const [west, south, east, north] = mapBbox;
  const isInSight = ({ coordinates: { lat, lon } = NOWHERE }: Placed) =>
    lat > south && lat < north && lon > west && lon < east;
  return homes.length > 0 && homes.length === listTotalHits[filters.scope] && !homes.some(isInSight);
}

/** A map beside a list is only gone for a short look at other homes. */
export function isLeftInPlace({ area, filters }: Pick<MobileSearchState, 'area' | 'filters'>): boolean {
  return Boolean(area?.isReached) && hasMapBesideList(filters.scope);
}
