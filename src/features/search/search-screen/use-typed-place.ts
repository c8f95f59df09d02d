import { type RefObject, useEffect, useRef } from 'react';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { MobileSearchState } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { noArea } from '@/services/mobile-search/no-places';
import { areaFilters } from '@/services/mobile-search/search-area';
import type { SelectFirst } from '@/ui/ui-molecules/search-suggestions/search-suggestions';

type Filtering = {
  isFocused: boolean;
  isFiltering: boolean;
  selectFirst: RefObject<SelectFirst | null>;
};

/**
 * Whoever types a name and goes on to the filters wants to filter the homes of that place. Gives what puts the text back for
 * those who go no further.
 */
export function useTypedPlace({ isFocused, isFiltering, selectFirst }: Filtering): () => void {
  const before = useRef<MobileSearchState>(undefined);
  useEffect(() => {
    if (!isFiltering) before.current = undefined;
    else if (isFocused) {
      // Another page may have covered the filters for a while.
      before.current ??= mobileSearchStore.value;
      selectFirst.current?.(false);
    }
  }, [isFocused, isFiltering, selectFirst]);

  return () => {
    const { query, filters } = mobileSearchStore.value;
    if (!before.current || before.current.query === query) return;
    const area = { ...noArea(), ...areaFilters(before.current.filters) };
    mobileSearchService.returnToSearch({ ...before.current, filters: { ...filters, ...area } });
    mobileSearchService.returnToQuery(before.current);
  };
}
