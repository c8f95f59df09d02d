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

/** The other way round. */
export function boxOfRegion({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): BoundingBox {
  return [
    longitude - longitudeDelta / 2,
    latitude - latitudeDelta / 2,
    longitude + longitudeDelta / 2,
    latitude + latitudeDelta / 2,
  ];
}

/** Twice as high and as wide as the map: what is close to it, too. */
export function mapRegionToBbox({ latitudeDelta, longitudeDelta, ...middle }: Region): BoundingBox {
  return boxOfRegion({
    ...middle,
    latitudeDelta: 2 * latitudeDelta,
    longitudeDelta: 2 * longitudeDelta,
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
