import type { GisPoint } from '@/api-client/records/gis-point';

type Place = Pick<GisPoint, 'lat' | 'lon'>;

const EARTH_RADIUS_METRES = 6_378_137;

/** As the crow flies, in metres. */
export function distanceBetween(one: Place, other: Place): number {
  const [latitude, otherLatitude] = [toRadians(one.lat), toRadians(other.lat)];
  const halfChord =
    Math.sin((otherLatitude - latitude) / 2) ** 2 +
    Math.cos(latitude) * Math.cos(otherLatitude) * Math.sin(toRadians(other.lon - one.lon) / 2) ** 2;
  return 2 * EARTH_RADIUS_METRES * Math.asin(Math.sqrt(halfChord));
}

function toRadians(degrees: number) {
  return (degrees * Math.PI) / 180;
}
