import type { SearchFilters } from '@/domain/search/search-filters';
import { LOCATION_FIELDS } from './tagged-fields';

type LocationField = (typeof LOCATION_FIELDS)[number];

export function hasLocationFilter(
  filters: Partial<SearchFilters>,
  fields: readonly LocationField[] = LOCATION_FIELDS,
): boolean {
  return fields.some((field) => Boolean(filters[field]?.length));
}
