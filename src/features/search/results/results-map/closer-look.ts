import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { Coordinate, Region } from '@/platform/map/map-view.types';
import type { MobileSearchState } from '@/services/mobile-search/mobile-search-state';

type Found = Pick<MobileSearchState, 'filters' | 'area' | 'mapResults' | 'mapTotalHits'>;

const CLOSER = 4;

/** Where a press on homes that have no pins yet leads. Nowhere if there can't be any. */
export function closerLook(place: Coordinate, seen: Region, found: Found): Region | undefined {
  const { filters, area, mapResults, mapTotalHits } = found;
  const region = {
    ...place,
    latitudeDelta: seen.latitudeDelta / CLOSER,
    longitudeDelta: seen.longitudeDelta / CLOSER,
  };
  const homes = (mapResults[filters.scope] ?? []).flat();
  const areAllKnown = homes.length >= (mapTotalHits[filters.scope] ?? 0);
  const hasHomes = areAllKnown
    ? homes.some(({ coordinates: { lat, lon } }) => isWithin(region, { latitude: lat, longitude: lon }))
    : !area?.box || isWithin(mapBboxToRegion(area.box), place);
  return hasHomes ? region : undefined;
}

function isWithin(region: Region, { latitude, longitude }: Coordinate) {
  return (
    Math.abs(latitude - region.latitude) <= region.latitudeDelta / 2 &&
    Math.abs(longitude - region.longitude) <= region.longitudeDelta / 2
  );
}
