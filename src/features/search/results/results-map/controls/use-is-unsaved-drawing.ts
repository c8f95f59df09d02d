import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { isPresentSearchSaved$ } from '@/services/user-searches/present-search';
import { useObservable } from '@/state/use-observable';

/** The drawn area of a saved search belongs to it, and is not to be deleted from the map. */
export function useIsUnsavedDrawing(): boolean {
  const [polygon] = useObservable(mobileSearchQuery.polygonFilter$);
  const [isSaved] = useObservable(isPresentSearchSaved$, false);
  return Boolean(polygon) && !isSaved;
}
