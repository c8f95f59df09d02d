/*
 * Turns the filters of a search into labelled chips, each with what its removal needs to know.
 */
import type { AddressType } from '@/api-client/enums';
import type { SearchFilters } from '@/domain/search/search-filters';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { narrowsAddressTypes } from '@/legacy-ui/hooks/filter-hooks/base-address-types';
import { filterFormatter } from '@/legacy-ui/hooks/filter-hooks/filter-formatter';

/**
 * `addressType` is set only on chips for a kind of home, where the filter's name alone wouldn't
 * tell which one to remove.
 */
type FilterChip = { label: string; filter: keyof SearchFilters; addressType?: AddressType };

/** What narrows a search, in the order in which it was set; each kind of home by itself. */
export function filterChips(filters: Partial<SearchFilters> = {}): FilterChip[] {
  return (Object.keys(filters) as (keyof SearchFilters)[]).flatMap((filter): FilterChip[] => {
    if (filter !== 'addressTypes') {
      // Filters without a label get no chip, such as an `areaMax` of 0.
      const label = filterFormatter(filter, filters[filter]);
      return label ? [{ label, filter }] : [];
    }
    const { addressTypes = [] } = filters;
    // A choice that doesn't narrow the search, such as the full base list, gives no chips.
    if (!narrowsAddressTypes(addressTypes)) return [];
    return addressTypes.map((addressType) => ({
      label: formatAddressType(addressType),
      filter,
      addressType,
    }));
  });
}
