import type { BoundingBox } from '@/domain/search/search-filters';

/** What a map shows: its centre and the whole height and width, in degrees. */
export type MapRegion = {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
};

export function mapBboxToRegion([west, south, east, north]: BoundingBox): MapRegion {
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
}

/** Twice as high and as wide as the map, so that homes are there already when it is moved a little. */
export function mapRegionToBbox({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
}: MapRegion): BoundingBox {
  return [
    longitude - longitudeDelta,
    latitude - latitudeDelta,
    longitude + longitudeDelta,
    latitude + latitudeDelta,
  ];
}
