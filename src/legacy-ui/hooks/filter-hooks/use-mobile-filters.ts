import { useCallback, useState } from 'react';
import type { SearchFilters } from '@/domain/search/search-filters';
import { DEFAULT_PER_PAGE } from '@/services/mobile-search/mobile-search-state';
import { applyFilterUpdate } from './apply-filter-update';
import { baseAddressTypesList, narrowsAddressTypes } from './base-address-types';
import { filterFormatter } from './filter-formatter';

type Filters = Partial<SearchFilters>;

const BASE_FILTERS: Filters = {
  provinces: [],
  municipalities: [],
  cities: [],
  zipCodes: [],
  places: [],
  roads: [],
  customAreas: [],
  addressTypes: [...baseAddressTypesList],
  perPage: DEFAULT_PER_PAGE,
};

/** Filters that belong to one component, apart from those of the app's search. */
export function useMobileFilters(initialFilters?: Filters) {
  const [filters, setFilters] = useState<Filters>({ ...BASE_FILTERS, ...initialFilters });

  const handleFilterUpdate = (update: Filters, onUpdated?: (updated: Filters) => void) => {
    const updated = applyFilterUpdate(filters, update);
    console.log('filters changed:', updated);
    setFilters(updated);
    onUpdated?.(updated);
  };
  const resetFilters = useCallback(() => setFilters(BASE_FILTERS), []);

  return { filters, activeFilterCount: countActive(filters), handleFilterUpdate, resetFilters, setFilters };
}

function countActive(filters: Filters) {
  const { addressTypes = [] } = filters;
  const labelled = Object.entries(filters).filter(([key, value]) => filterFormatter(key, value));
  return labelled.length + (narrowsAddressTypes(addressTypes) ? addressTypes.length : 0);
}
