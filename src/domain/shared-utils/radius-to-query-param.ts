import type { RadiusFilter } from '@/domain/search/search-filters';
import { toCoordinateText } from './to-coordinate-text';

/** The metres, "|" and the centre as "longitude,latitude". */
export function radiusToQueryParam(search?: RadiusFilter | null): string | undefined {
  if (!search) return undefined;
  const { longitude, latitude } = search.centerPoint;
  return `${search.radius}|${toCoordinateText([longitude, latitude])}`;
}
