import type { SearchFilters } from '@/domain/search/search-filters';
import { printSimpleFilterList } from '@/legacy-ui/hooks/filter-hooks/print-simple-filter-list';

/** There is room for the title of a search and for one of its filters. */
export function searchTags(title: string, filters: Partial<SearchFilters>) {
  const [first, ...others] = printSimpleFilterList(filters);
  return { tags: first === undefined ? [title] : [title, first], hiddenCount: others.length };
}
