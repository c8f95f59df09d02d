import type { SearchFilters } from '@/domain/search/search-filters';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchTags } from '@/domain/shared-utils/to-search-tags';

/** In the app, the only way to a search within a radius is the user's own position. */
export function mobileToSearchTags(filters: Partial<SearchFilters>): SearchTag[] {
  return toSearchTags(filters).map((tag) =>
    tag.itemName === 'Radius søgning' ? { ...tag, itemName: 'Din lokation' } : tag,
  );
}
