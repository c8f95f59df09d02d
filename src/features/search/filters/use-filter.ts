import { useMemo } from 'react';
import type { SearchFilters } from '@/domain/search/search-filters';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';

/** One filter of the present search. Whoever asks is drawn anew only when this one changes. */
export function useFilter<Field extends keyof SearchFilters>(field: Field): SearchFilters[Field] {
  const filter$ = useMemo(() => mobileSearchQuery.selectFilter(field), [field]);
  return useStored(filter$);
}
