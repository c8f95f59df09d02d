import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';

/**
 * Whoever came to the homes that come soon from those for sale goes back there, not out of the results. Gives the way
 * back for whoever presses "Tilbage", which leads out of the results if they began with the homes that come soon.
 */
export function useWayBackToOnMarket(scope: SearchFiltersScope): () => void {
  const { goBack } = useNavigation();
  const [wasOnMarket, setWasOnMarket] = useState(false);
  if (scope === 'on_market' && !wasOnMarket) setWasOnMarket(true);
  useClosedByBack(wasOnMarket && scope === 'preview', returnToOnMarket);
  return wasOnMarket ? returnToOnMarket : goBack;
}

function returnToOnMarket() {
  mobileSearchService.updateFilters({ scope: 'on_market' });
}
