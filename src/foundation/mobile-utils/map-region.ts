import type { BoundingBox } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import type { Region } from '@/platform/map/map-view.types';
import type { PinGroup } from './group-pins';

export function mapBboxToRegion([west, south, east, north]: BoundingBox): Region {
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
}

/** Twice as high and as wide as the map, so that homes are there already when it is moved a little. */
export function mapRegionToBbox({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): BoundingBox {
  return [
    longitude - longitudeDelta,
    latitude - latitudeDelta,
    longitude + longitudeDelta,
    latitude + latitudeDelta,
  ];
}

/** What the map itself shows of such a box. Before any map does, that is the whole country. */
export function boxInSight(box: BoundingBox): BoundingBox {
  if (box === MAP_CONSTANTS.DEFAULT_BOUNDING_BOX) return box;
  const [west, south, east, north] = box;
  const [x, y] = [(east - west) / 4, (north - south) / 4];
  return [west + x, south + y, east - x, north - y];
}

export type PlacedGroup = readonly [Pick<PinGroup[0], 'coordinates'>, ...unknown[]];

/** Near a pressed pin, so that its neighbours come apart. */
export function closeUpOf([{ coordinates }]: PlacedGroup): Region {
  return {
    latitude: coordinates.lat,
    longitude: coordinates.lon,
    latitudeDelta: 0.005,
    longitudeDelta: 0.0012,
  };
}
