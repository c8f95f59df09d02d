import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import { searchService } from '@/data-access/search/search-service';

/** Enough to learn how many there are. */
const ONE_RESULT = { perPage: 1, page: 1 };

export function useCasesCount() {
  return useTotalHits(countCases);
}

export function useRentalsCount() {
  return useTotalHits(countRentals);
}

export function useCasePreviewsCount() {
  return useTotalHits(countPreviews);
}

export function useAddressesCount(yearSoldFrom: number) {
  return useTotalHits(countAddresses, yearSoldFrom);
}

const countCases: Count = {
  search: () => searchService.searchCases(ONE_RESULT),
  complaint: 'Error getting cases count due to:',
};
const countRentals: Count = {
  search: () => searchService.searchRentals(ONE_RESULT),
  complaint: 'Error getting rentals count due to:',
};
const countPreviews: Count = {
  search: () => searchService.searchPreviews(ONE_RESULT),
  complaint: 'Error getting case previews count due to:',
};
const countAddresses: Count = {
  search: (yearSoldFrom) => searchService.searchAddresses({ ...ONE_RESULT, yearSoldFrom }),
  complaint: 'Error getting addresses count',
};

type Count = {
  search: (yearSoldFrom?: number) => Observable<{ totalHits?: number }>;
  complaint: string;
};

/** No count before the answer and after a failure. */
function useTotalHits({ search, complaint }: Count, yearSoldFrom?: number) {
  const [count, setCount] = useState<number>();

  useEffect(() => {
    const searching = search(yearSoldFrom).subscribe({
      next: ({ totalHits }) => setCount(totalHits),
      error: (error) => {
        console.warn(complaint, error);
        setCount(undefined);
      },
    });
    return () => searching.unsubscribe();
  }, [search, complaint, yearSoldFrom]);

  return { count };
}
