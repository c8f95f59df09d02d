import { useEffect, useState } from 'react';
import { useObservable } from '@/state/use-observable';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';

const WAIT_MS = 650;

/** Whether the search has found nothing. Judged only once the results have come to rest, so that no page flashes by. */
export function useIsEmpty(items: readonly unknown[], hasFailed: boolean) {
  const [isLoading] = useObservable(mobileSearchQuery.loading.results$, true);
  const [isEmpty, setIsEmpty] = useState(false);
  useEffect(() => {
    if (isLoading || hasFailed) return;
    const timer = setTimeout(() => setIsEmpty(items.length === 0), WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading, hasFailed, items]);
  return isEmpty;
}
