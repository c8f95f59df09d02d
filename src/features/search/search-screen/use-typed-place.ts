import { type RefObject, useEffect, useRef } from 'react';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { MobileSearchState } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { noArea } from '@/services/mobile-search/no-places';
import { areaFilters } from '@/services/mobile-search/search-area';

/**
 * Whoever types a name and goes on to the filters wants to filter the homes of that place. Gives what puts the text back for
 * those who go no further.
 */
export function useTypedPlace(isFiltering: boolean, selectFirst: RefObject<(() => void) | null>): () => void {
  const before = useRef<MobileSearchState>(undefined);
  useEffect(() => {
    if (!isFiltering) return;
    before.current = mobileSearchStore.value;
    selectFirst.current?.();
  }, [isFiltering, selectFirst]);

  return () => {
    const { query, filters } = mobileSearchStore.value;
    if (!before.current || before.current.query === query) return;
    const area = { ...noArea(), ...areaFilters(before.current.filters) };
    mobileSearchService.returnToSearch({ ...before.current, filters: { ...filters, ...area } });
    mobileSearchService.returnToQuery(before.current);
  };
}
