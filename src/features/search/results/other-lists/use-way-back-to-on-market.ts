import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';

/**
 * Whoever came to the homes that come soon from those for sale goes back there, not out of the results. Gives whether they
 * are on that side road, and what "Tilbage" does: it leads out of the results if they began with the homes that come soon.
 */
export function useWayBackToOnMarket(scope: SearchFiltersScope) {
  const { goBack } = useNavigation();
  const [wasOnMarket, setWasOnMarket] = useState(false);
  if (scope === 'on_market' && !wasOnMarket) setWasOnMarket(true);
  const isSideRoad = wasOnMarket && scope === 'preview';
  useClosedByBack(isSideRoad, returnToOnMarket);
  return { isSideRoad, goBack: wasOnMarket ? returnToOnMarket : goBack };
}

function returnToOnMarket() {
  mobileSearchService.returnToOnMarket();
}
