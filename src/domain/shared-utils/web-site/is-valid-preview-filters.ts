import type { SearchFilters } from '@/domain/search/search-filters';

/** The road of a coming-soon home is not yet told, so none can be found by road. */
export function isValidPreviewFilters({ roads }: Partial<SearchFilters>): boolean {
  return !roads?.length;
}
