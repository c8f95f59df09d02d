import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';

/** How many homes the filters lead to. Unknown while the count is still that of other places, or could not be had. */
export function useHitCount(): number | undefined {
  const totalHits = useStored(mobileSearchQuery.totalHits$) ?? 0;
  const isElsewhere = useStored(mobileSearchQuery.isListElsewhere$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  return isElsewhere || hasFailed ? undefined : totalHits;
}
