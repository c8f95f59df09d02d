import { useState } from 'react';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { isIOS } from '@/foundation/mobile-utils/platform-flags';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { chooseResultsViews } from './choose-results-views';

/** Whoever turned the list into the map goes back to the list. An iPhone's swipe can only leave the whole screen. */
export function useWayBackToList({ list, map }: ReturnType<typeof chooseResultsViews>) {
  const [wasListed, setWasListed] = useState(false);
  if (list && !wasListed) setWasListed(true);
  useClosedByBack(map && !list && wasListed && !isIOS, returnToList);
}

function returnToList() {
  mobileSearchService.updateFilters({ view: 'list' });
}
