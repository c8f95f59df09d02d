import { useMemo } from 'react';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { useStored } from '@/state/use-stored';
import type { SavedHomes } from './saved-sections';

/** The page of saved homes that is on screen; the same record for as long as they are the same. */
export function useSavedHomes(): SavedHomes {
  const onMarket = useStored(mobileFavoritesQuery.onMarketFavorites$);
  const offMarket = useStored(mobileFavoritesQuery.offMarketFavorites$);
  const previews = useStored(mobileFavoritesQuery.previewFavorites$);
  return useMemo(() => ({ onMarket, offMarket, previews }), [onMarket, offMarket, previews]);
}
