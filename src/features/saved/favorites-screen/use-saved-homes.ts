import { useMemo } from 'react';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { SavedAddress } from '@/data-access/user/favorite';
import type { SavedCase } from '@/data-access/user/saved-home-lists';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { useObservable } from '@/state/use-observable';
import type { SavedHomes } from './saved-sections';

const NO_CASES: readonly SavedCase[] = [];
const NO_ADDRESSES: readonly SavedAddress[] = [];
const NO_PREVIEWS: readonly CasePreview[] = [];

/** The page of saved homes that is on screen; the same record for as long as they are the same. */
export function useSavedHomes(): SavedHomes {
  const [onMarket] = useObservable(mobileFavoritesQuery.onMarketFavorites$, NO_CASES);
  const [offMarket] = useObservable(mobileFavoritesQuery.offMarketFavorites$, NO_ADDRESSES);
  const [previews] = useObservable(mobileFavoritesQuery.previewFavorites$, NO_PREVIEWS);
  return useMemo(() => ({ onMarket, offMarket, previews }), [onMarket, offMarket, previews]);
}
