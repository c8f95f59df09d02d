import type { AddressType } from '@/api-client/enums';
import type { SearchFilters } from '@/domain/search/search-filters';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { narrowsAddressTypes } from './base-address-types';
import { filterFormatter } from './filter-formatter';

/** What the active filters are called, in the order in which they were set; places are not among them. */
export function printSimpleFilterList(filters?: Partial<SearchFilters> | null): string[] {
  try {
    return Object.entries(filters ?? {}).flatMap(([key, value]) => {
      return key === 'addressTypes' ? namesOf(filters?.addressTypes) : (filterFormatter(key, value) ?? []);
    });
  } catch (error) {
    // Searches of older versions are still around. A missing summary is better than a missing screen.
    console.warn('Failed to describe the filters due to:', error);
    return [];
  }
}

function namesOf(addressTypes?: readonly AddressType[] | null) {
  if (!addressTypes || !narrowsAddressTypes(addressTypes)) return [];
  return addressTypes.map((addressType) => formatAddressType(addressType));
}
