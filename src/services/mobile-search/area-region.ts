import type { PolygonFilter, RadiusFilter } from '@/domain/search/search-filters';
import type { Region } from '@/platform/map/map-view.types';

const EARTH_RADIUS_METERS = 6_371_008.8;
const MARGIN_METERS = 200;
/** Keeps the drawn line off the edges of the map. */
const POLYGON_MARGIN = 1.05;

/** The part of the map that holds the whole circle. */
export function radiusToRegion({ radius, centerPoint }: RadiusFilter): Region {
  const angle = (radius + MARGIN_METERS) / EARTH_RADIUS_METERS;
  const latitude = (centerPoint.latitude * Math.PI) / 180;
  return {
    ...centerPoint,
    latitudeDelta: 2 * toDegrees(angle),
    longitudeDelta: 2 * toDegrees(Math.asin(Math.sin(angle) / Math.cos(latitude))),
  };
}

/** The part of the map that holds the whole drawing. */
export function polygonToRegion({ features }: PolygonFilter): Region {
  const longitudes = features.map(({ geometry }) => geometry.coordinates[0]);
  const latitudes = features.map(({ geometry }) => geometry.coordinates[1]);
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: (north - south) * POLYGON_MARGIN,
    longitudeDelta: (east - west) * POLYGON_MARGIN,
  };
}

function toDegrees(angle: number) {
  return (angle * 180) / Math.PI;
}
