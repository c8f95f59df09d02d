import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { isPresentSearchSaved$ } from '@/services/user-searches/present-search';
import { useStored } from '@/state/use-stored';

/** The drawn area of a saved search belongs to it, and is not to be deleted from the map. */
export function useIsUnsavedDrawing(): boolean {
  const polygon = useStored(mobileSearchQuery.polygonFilter$);
  const isSaved = useStored(isPresentSearchSaved$);
  return Boolean(polygon) && !isSaved;
}
