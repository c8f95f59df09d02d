import type { GisPoint } from '@/api-client/records/gis-point';
import type { BoundingBox } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';

const MARGIN_AROUND_ONE = 0.01;
const MARGIN_AROUND_SEVERAL = 0.1;

/** The part of the map that shows all homes, or Denmark when none of them has a place. */
export function boxAround(homes: readonly { coordinates?: GisPoint }[]): BoundingBox {
  const points = homes.flatMap(({ coordinates }) => coordinates ?? []);
  if (points.length === 0) return MAP_CONSTANTS.DEFAULT_BOUNDING_BOX;
  const margin = points.length === 1 ? MARGIN_AROUND_ONE : MARGIN_AROUND_SEVERAL;
  const longitudes = points.map(({ lon }) => lon);
  const latitudes = points.map(({ lat }) => lat);
  return [
    Math.min(...longitudes) - margin,
    Math.min(...latitudes) - margin,
    Math.max(...longitudes) + margin,
    Math.max(...latitudes) + margin,
  ];
}
