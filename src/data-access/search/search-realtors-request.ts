import type { AddressType } from '@/api-client/enums';
import type { SearchSorting } from './search-sorting';

export type SearchRealtorsFilters = {
  locationType: string;
  locationName: string;
  addressType?: AddressType;
} & Partial<SearchSorting>;

/** The backend finds realtors by one zip code: of a district such as "1050-1473 København K" the first one goes out. */
function transformSearchRealtorsFilters(filters: SearchRealtorsFilters): SearchRealtorsFilters {
  const code = filters.locationType === 'zip_code' && /^-?(\d{4})/.exec(filters.locationName)?.[1];
  return code ? { ...filters, locationName: code } : filters;
}

export function toSearchRealtorsRequest(
  filters: SearchRealtorsFilters,
  sorting?: SearchSorting,
): SearchRealtorsFilters {
  return { ...transformSearchRealtorsFilters(filters), ...sorting };
}
