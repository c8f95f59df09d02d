import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';

/** How many homes the answers lead to. Unknown while the count is still that of other places, or could not be had. */
export function useHitCount(): number | undefined {
  const [totalHits = 0] = useObservable(mobileSearchQuery.totalHits$);
  const [isElsewhere] = useObservable(mobileSearchQuery.isListElsewhere$, false);
  const [hasFailed] = useObservable(mobileSearchQuery.hasSearchFailed$, false);
  return isElsewhere || hasFailed ? undefined : totalHits;
}
