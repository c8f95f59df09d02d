import type { SearchFilters } from '@/domain/search/search-filters';
import { compareSets } from '@/domain/shared-utils/compare-sets';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import {
  type BboxRequest,
  searchFiltersToBboxRequest,
} from '@/domain/shared-utils/search-filters-to-bbox-request';

/** The places that the map is to show. A radius or a drawn area says itself where it lies. */
export function placesToLookUp(filters: SearchFilters): BboxRequest | undefined {
  const isPlaced = !filters.radius && !filters.polygon && hasLocationFilter(filters);
  return isPlaced ? searchFiltersToBboxRequest(filters) : undefined;
}

export function areSamePlaces(first?: BboxRequest, second?: BboxRequest): boolean {
  if (!first || !second) return first === second;
  return (Object.keys(first) as (keyof BboxRequest)[]).every((kind) =>
    compareSets(first[kind], second[kind]),
  );
}
