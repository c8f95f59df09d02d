import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import type { Home } from './open-home';

/** Whether the heart of a home is filled. One that is still on its way is not. */
export function useIsSaved(home: Home | undefined): boolean {
  const { addressIDs$, previewIDs$ } = mobileFavoritesQuery;
  const savedIDs = useStored(home && 'previewID' in home ? previewIDs$ : addressIDs$);
  if (!home) return false;
  if ('previewID' in home) return mobileFavoritesService.isCasePreviewFavorite(savedIDs, home);
  if ('caseID' in home) return mobileFavoritesService.isCaseFavorite(savedIDs, home);
  return mobileFavoritesService.isAddressFavorite(savedIDs, home);
}
