import type { SearchFilters } from '@/domain/search/search-filters';
import { placeText, toPlacePairs } from '@/domain/shared-utils/place-pairs';
import { roadText, toRoadPairs } from '@/domain/shared-utils/road-pairs';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { mobileToSearchTags } from './mobile-to-search-tags';

/**
 * The tags as people picked them. A road brings its zip code along and a neighbourhood its municipality; a field that
 * named those would speak of a whole town.
 */
export function toPickedTags(filters: Partial<SearchFilters>): SearchTag[] {
  const { pairs: roads, otherZipCodes } = toRoadPairs(filters);
  const { pairs: places, otherMunicipalities } = toPlacePairs(filters);
  return mobileToSearchTags({
    ...filters,
    roads: roads.map(roadText),
    zipCodes: otherZipCodes,
    places: places.map((pair) => ({ name: placeText(pair) })),
    municipalities: otherMunicipalities,
  });
}
