import type { BoundingBox } from '@/domain/search/search-filters';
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

/** What the map itself shows of such a box. */
export function boxInSight(box: BoundingBox): BoundingBox {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = mapBboxToRegion(box);
  return mapRegionToBbox({
    latitude,
    longitude,
    latitudeDelta: latitudeDelta / 4,
    longitudeDelta: longitudeDelta / 4,
  });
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
