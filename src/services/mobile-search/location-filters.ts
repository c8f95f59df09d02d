import type { SearchFilters } from '@/domain/search/search-filters';
import {
  addToSearchLocationsFilters,
  type LocationAddition,
} from '@/domain/shared-utils/add-to-search-locations-filters';
import {
  type LocationRemoval,
  removeFromSearchLocationsFilters,
} from '@/domain/shared-utils/remove-from-search-locations-filters';
import { DEFAULT_PER_PAGE } from './mobile-search-state';

export function addLocationsFilters(filters: SearchFilters, tag: LocationAddition): SearchFilters {
  return { ...filters, ...addToSearchLocationsFilters(tag, filters), perPage: DEFAULT_PER_PAGE };
}

export function removeLocationsFilters(filters: SearchFilters, record: LocationRemoval): SearchFilters {
  return { ...filters, ...removeFromSearchLocationsFilters(record, filters), perPage: DEFAULT_PER_PAGE };
}
