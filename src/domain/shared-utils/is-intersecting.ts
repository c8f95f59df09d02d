import type { BoundingBox } from '@/domain/search/search-filters';

/** Whether the first box lies within the second, or covers more than the given share of it. */
export function isIntersecting(first: BoundingBox, second: BoundingBox, threshold = 0.25): boolean {
  const [west, south, east, north] = second;
  const isWithin = first[0] >= west && first[1] >= south && first[2] <= east && first[3] <= north;
  if (isWithin) return true;

  const width = Math.min(east, first[2]) - Math.max(west, first[0]);
  const height = Math.min(north, first[3]) - Math.max(south, first[1]);
  const overlap = width > 0 && height > 0 ? width * height : 0;
  return overlap / ((east - west) * (north - south)) > threshold;
}
