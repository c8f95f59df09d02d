import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';

export function toCoordinateText(coordinates: readonly number[]): string {
  return coordinates.map((degrees) => degrees.toFixed(MAP_CONSTANTS.DECIMAL_PRECISION)).join(',');
}
