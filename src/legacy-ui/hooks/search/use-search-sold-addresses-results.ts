import { useCallback, useEffect, useState } from 'react';
import { catchError, distinctUntilChanged, of, Subject, switchMap, tap } from 'rxjs';
import type { SearchAddressesResult } from '@/data-access/search/search-results';
import { searchService } from '@/data-access/search/search-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { SearchFilters } from '@/domain/search/search-filters';
import { searchFiltersComparator } from '@/domain/shared-utils/search-filters-comparator';

const NOTHING: SearchAddressesResult = { addresses: [], totalHits: 0 };

/** Searches sold homes whenever a screen asks for it. */
export function useSearchSoldAddressesResults(
  initialResults: AddressModel[] = NOTHING.addresses,
  initialTotal?: number,
) {
  const [result, setResult] = useState<SearchAddressesResult>({
    addresses: initialResults,
    totalHits: initialTotal,
  });
  const [isLoading, setIsLoading] = useState(false);
  const [search$] = useState(() => new Subject<Partial<SearchFilters>>());

  useEffect(() => {
    const searching = search$
      .pipe(
        distinctUntilChanged(searchFiltersComparator),
        tap(() => setIsLoading(true)),
        switchMap(searchOrNothing),
      )
      .subscribe((found) => {
        setResult(found);
        setIsLoading(false);
      });
    return () => searching.unsubscribe();
  }, [search$]);

  const onSearch = useCallback((filters: Partial<SearchFilters>) => search$.next(filters), [search$]);

  return { searchResults: result.addresses, totalHits: result.totalHits ?? 0, onSearch, isLoading };
}

function searchOrNothing(filters: Partial<SearchFilters>) {
  return searchService.searchSoldAddresses(filters).pipe(
    catchError((error) => {
      console.warn('Search for sold addresses failed due to:', error);
      return of(NOTHING);
    }),
  );
}
