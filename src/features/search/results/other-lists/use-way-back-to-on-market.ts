import { useState } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { returnToOnMarket } from './return-to-on-market';

/** Whoever came to the homes that come soon from those for sale goes back there, not out of the results. */
export function useWayBackToOnMarket(scope: SearchFiltersScope) {
  const [wasOnMarket, setWasOnMarket] = useState(false);
  if (scope === 'on_market' && !wasOnMarket) setWasOnMarket(true);
  useClosedByBack(wasOnMarket && scope === 'preview', returnToOnMarket);
}
